import { i18n } from '#/locales/i18n';
import type { LocalNotification } from '#/platform/localNotifications';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { NotificationRepeatFrequency, notificationService } from './notificationService';

export const DORMANT_TRIGGER_ID = 'dormant';

/** Days since the last question: from the first on the reminder asks, on the last it says goodbye. */
export const FIRST_TRIGGER_THRESHOLD = 14;
export const SECOND_TRIGGER_THRESHOLD = 26;
export const CANCEL_TRIGGER_THRESHOLD = 27;

export const DORMANT_LOCAL_NOTIFICATION = {
  id: DORMANT_TRIGGER_ID,
  title: '',
  body: '',
  android: { channelId: 'dormant', pressAction: { id: 'default' } },
  ios: { badgeCount: 1, interruptionLevel: 'active', sound: 'default' },
} satisfies LocalNotification;

const textsOf = (days: number) => {
  if (days < FIRST_TRIGGER_THRESHOLD)
    return {
      title: i18n.t('dormant.dormantTriggerStartTitle'),
      body: i18n.t('dormant.dormantTriggerStartDesc'),
    };
  if (days <= SECOND_TRIGGER_THRESHOLD)
    return {
      title: i18n.t('dormant.dormantTriggerReminderTitle'),
      body: i18n.t('dormant.dormantTriggerReminderDesc'),
    };
  return {
    title: i18n.t('dormant.dormantTriggerLastTitle'),
    body: i18n.t('dormant.dormantTriggerLastDesc'),
  };
};

/** Shortly after noon, so that not all couples are called in the same minute. */
const tomorrowNoon = () => {
  const date = new Date();
  date.setDate(date.getDate() + 1);
  date.setHours(12, dateTimeUtils.getRandomMinute({ start: 0, end: 59 }), 0, 0);
  return date;
};

/** The daily reminder of a pet that sleeps as a stone. */
export const dormantTriggerService = {
  /** After each delivery: plans the next one, whose words grow more pressing with the days. */
  async updateDormantTrigger(delivered: LocalNotification) {
    const lastQuestionDate = dateTimeUtils.convertToDateFromPlainDateString(
      delivered.data?.lastQuestionDate ?? '',
    );
    if (!delivered.id || !lastQuestionDate) return;
    keyValueStorage.set(STORAGE.IS_DORMANT_SILENT_ENABLED, true);

    const days = dateTimeUtils.getCalendarDaysDifference(new Date(), lastQuestionDate);
    if (days > CANCEL_TRIGGER_THRESHOLD) await dormantTriggerService.removeDormantTrigger();
    else
      await notificationService.addTriggerNotification({
        notificationDetail: { ...delivered, ...textsOf(days) },
        date: tomorrowNoon(),
        repeatFrequency: NotificationRepeatFrequency.DAILY,
      });
  },

  removeDormantTrigger: () => notificationService.cancelTriggerNotification(DORMANT_TRIGGER_ID),

  /** The partner has got a new question: a user who was reminded may wake the pet, too. */
  handleRemoteNextQnA({ isMessageForeground }: { isMessageForeground: boolean }) {
    if (!keyValueStorage.getBoolean(STORAGE.IS_DORMANT_SILENT_ENABLED)) return;
    keyValueStorage.set(STORAGE.IS_DORMANT_UNLOCK_PARTNER_PRESS, true);
    if (isMessageForeground) return;
    notificationService.displayNotification({
      notificationDetail: {
        ...DORMANT_LOCAL_NOTIFICATION,
        title: i18n.t('dormant.unlockAvailableTitle'),
        body: i18n.t('dormant.unlockAvailableDesc'),
      },
    });
  },
};
