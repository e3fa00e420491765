/** The local hour of every reminder, and the minutes of it among which they spread. */
export const CALENDAR_NOTIFICATION_HOUR = 8;
export const MAX_CALENDAR_NOTIFICATION_MINUTES = 30;

/** Days planned at once. */
export const SYSTEM_MAX_TRIGGER_COUNT = 30;

/** Couples of other languages get no reminders of their days. */
export const CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES: readonly string[] = ['ko', 'ja', 'en'];

/** Whether a day's reminder may still come. */
export const isReminderAhead = (day: Date) =>
  new Date(day).setHours(CALENDAR_NOTIFICATION_HOUR, MAX_CALENDAR_NOTIFICATION_MINUTES, 0) >
  Date.now();
