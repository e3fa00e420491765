import type { LanguageCode } from '#/locales/i18n';
import { localNotifications } from '#/platform/localNotifications';

/** Couples of other languages get no reminders of their days. */
const CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES: readonly LanguageCode[] = ['ko', 'ja', 'en'];

const checkTriggerNotificationAvailable = (language: LanguageCode) =>
  CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES.includes(language);

export const kinlogNotificationService = {
  checkTriggerNotificationAvailable,

  async clearTriggerNotificationsByLanguage(language: LanguageCode) {
    if (!checkTriggerNotificationAvailable(language)) await localNotifications.cancelAll();
  },
};
