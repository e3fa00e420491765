import type { Mail } from './mail';
import { settingsRead } from './settings';
import { showLayer } from './standIn/layers';

export const NOT_AVAILABLE = 'not_available';

export const mail = {
  async compose(content: Mail): Promise<void> {
    const [settings, { MailSheet }] = await Promise.all([
      settingsRead,
      import('./standIn/MailSheet'),
    ]);
    if (settings.mail === 'unavailable') throw new Error(NOT_AVAILABLE);
    await new Promise<void>((resolve) =>
      showLayer((close) => (
        <MailSheet
          {...content}
          onClose={() => {
            close();
            resolve();
          }}
        />
      )),
    );
  },
};
