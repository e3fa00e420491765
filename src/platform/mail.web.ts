import { createElement } from 'react';
import type { Mail } from './mail';
import { settingsRead, useSettings } from './settings';
import { showLayer } from './standIn/layers';

export const NOT_AVAILABLE = 'not_available';

export const mail = {
  async compose(content: Mail): Promise<void> {
    const [{ MailSheet }] = await Promise.all([import('./standIn/MailSheet'), settingsRead]);
    if (useSettings.getState().mail === 'unavailable') throw new Error(NOT_AVAILABLE);
    await new Promise<void>((resolve) =>
      showLayer((close) => {
        const onClose = () => {
          close();
          resolve();
        };
        return createElement(MailSheet, { ...content, onClose });
      }),
    );
  },
};
