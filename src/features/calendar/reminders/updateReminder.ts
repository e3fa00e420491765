import type { DayMessage } from './kinlogNotificationService';

/** Keeps a day's reminder in step with a message. Its code is no part of the app's start. */
export const updateReminder = async (data: DayMessage) => {
  const { kinlogNotificationService } = await import('./kinlogNotificationService');
  await kinlogNotificationService.processRemoteNotification(data);
};
