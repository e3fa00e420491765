/*
 * Checks a language against the list of those with calendar notifications, and clears
 * notifications when it isn't on it.
 */
import type { LanguageCode } from '#/locales/i18n';
import { localNotifications } from '#/platform/localNotifications';
import { CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES } from './reminders/reminderValues';

const checkTriggerNotificationAvailable = (language: LanguageCode) =>
  CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES.includes(language);

export const kinlogNotificationService = {
  checkTriggerNotificationAvailable,

  async clearTriggerNotificationsByLanguage(language: LanguageCode) {
    // cancelAll is given no filter, so it isn't limited to the calendar's. A listed language
    // leaves everything in place.
    if (!checkTriggerNotificationAvailable(language)) await localNotifications.cancelAll();
  },
};
