import { createElement } from 'react';
import type { Mail } from './mail';
import { triedSettings } from './settings';
import { showLayer } from './standIn/layers';

export const NOT_AVAILABLE = 'not_available';

export const mail = {
  async compose(content: Mail): Promise<void> {
    const [{ MailSheet }, settings] = await Promise.all([
      import('./standIn/MailSheet'),
      triedSettings(),
    ]);
    if (settings.mail === 'unavailable') throw new Error(NOT_AVAILABLE);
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
