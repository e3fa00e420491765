import { composeAsync, isAvailableAsync } from 'expo-mail-composer';

export type Mail = { recipient: string; subject: string; html: string };

/** The phone has no mail account. */
export const NOT_AVAILABLE = 'not_available';

export const mail = {
  /** Opens the phone's mail composer, and completes when it has closed. */
  async compose({ recipient, subject, html }: Mail): Promise<void> {
    if (!(await isAvailableAsync())) throw new Error(NOT_AVAILABLE);
    await composeAsync({ recipients: [recipient], subject, body: html, isHtml: true });
  },
};
