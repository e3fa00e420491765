import { FeatureType, getInternalDeepLink } from '#/app/routes/internalLinks';
import { openLink } from '#/platform/links';
import type { NotificationEvent } from '#/platform/localNotifications';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { dormantTriggerService } from './dormantTriggerService';
import {
  NotificationEventType,
  notificationService,
  TriggerNotificationType,
} from './notificationService';

type Detail = NotificationEvent['detail'];

const typeOf = ({ notification }: Detail) => notification?.data?.notificationType;

/** That day's schedules are not told once more. */
const rememberDelivery = () =>
  keyValueStorage.set(STORAGE.LAST_TRIGGER_NOTIFICATION_DELIVERED, String(new Date()));

const handleEvent = async ({ type, detail }: NotificationEvent, isBackground: boolean) => {
  // Those of push messages are handled where these are.
  if (!detail.notification || 'remote' in detail.notification) return;
  if (type === NotificationEventType.PRESS || type === NotificationEventType.ACTION_PRESS)
    await triggerNotificationService.triggerNotificationPressHandler({
      isBackground,
      triggerData: detail,
    });
  if (type === NotificationEventType.DELIVERED)
    triggerNotificationService.triggerNotificationDeliveredHandler(detail);
};

/** What a press on one of the app's own reminders opens, and what its arrival leaves behind. */
export const triggerNotificationService = {
  async triggerNotificationPressHandler({
    isBackground,
    triggerData,
  }: {
    isBackground: boolean;
    triggerData: Detail;
  }) {
    const type = typeOf(triggerData);
    if (type !== TriggerNotificationType.CALENDAR && type !== TriggerNotificationType.TIME_CAPSULE)
      return;
    if (isBackground) {
      await notificationService.cancelTriggerNotification(triggerData.notification?.id ?? '');
    } else if (type === TriggerNotificationType.CALENDAR) {
      rememberDelivery();
      await openLink(getInternalDeepLink(FeatureType.CALENDAR, new Date().toISOString()));
    } else await openLink(getInternalDeepLink(FeatureType.MEMO));
  },

  triggerNotificationDeliveredHandler(detail: Detail) {
    const type = typeOf(detail);
    if (type === TriggerNotificationType.CALENDAR) rememberDelivery();
    if (type === TriggerNotificationType.DORMANT && detail.notification)
      dormantTriggerService.updateDormantTrigger(detail.notification);
  },

  handleForegroundTriggerNotification: (event: NotificationEvent) => handleEvent(event, false),
  handleBackgroundTriggerNotification: (event: NotificationEvent) => handleEvent(event, true),

  async handleInitialTriggerNotification() {
    const launch = await notificationService.retrieveInitialNotification();
    if (launch) await handleEvent({ type: NotificationEventType.PRESS, detail: launch }, false);
  },
};
