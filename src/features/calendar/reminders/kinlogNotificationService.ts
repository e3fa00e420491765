/*
 * Plans at most one local notification per day, in the morning, naming one entry and counting the
 * others. There are two ways in: a full list of schedules is boiled down to one head per day and
 * replaces all that was planned, while a single message touches just the reminder of its day. Both
 * use the day key as the notification's id, which is how a later message finds what an earlier
 * plan has made. Both also depend on the language and on the stored time of the last delivery.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { type Infer, optional, string, type } from 'superstruct';
import type { FcmData } from '#/app/notifications/fcmDataType';
import {
  notificationService,
  TriggerNotificationType,
} from '#/app/notifications/notificationService';
import { readExtra } from '#/app/notifications/readExtra';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { dayOfSchedule } from '#/features/calendar/dayOfSchedule';
import { getDayKey } from '#/features/calendar/getDayKey';
import { i18n } from '#/locales/i18n';
import type { LocalNotification } from '#/platform/localNotifications';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import {
  CALENDAR_NOTIFICATION_HOUR,
  CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES,
  isReminderAhead,
  MAX_CALENDAR_NOTIFICATION_MINUTES,
  SYSTEM_MAX_TRIGGER_COUNT,
} from './reminderValues';

export const KINLOG_LOCAL_NOTIFICATION = {
  android: { channelId: 'kinlog', pressAction: { id: 'default' } },
  ios: { badgeCount: 1, interruptionLevel: 'active', sound: 'default' },
} satisfies Omit<LocalNotification, 'id'>;

/** A day to remind of, with the entry that stands for it. */
export type DayHead = { date: Date; scheduleTitle: string; schedulesCount: number };

type Schedule = {
  title: string;
  isRepresented: boolean;
  createdAt: string;
  startAt: string;
  localizedCalendarDate?: string | null;
};

const checkTriggerNotificationAvailable = (language: string) =>
  CALENDAR_NOTIFICATIONS_AVAILABLE_LANGUAGES.includes(language);

/**
 * Read from storage at each call, so a delivery noted in the meantime counts. With nothing stored,
 * no day is held to be told.
 */
const retrieveLastTriggerNotificationDeliveryDate = () => {
  const stored = keyValueStorage.getString(STORAGE.LAST_TRIGGER_NOTIFICATION_DELIVERED);
  return stored ? new Date(stored) : undefined;
};

/** Nobody is called twice on one morning. */
const isTold = (date: Date) => {
  // Compares local calendar days, not times: a delivery at 8:05 rules out the whole of that day.
  const last = retrieveLastTriggerNotificationDeliveryDate();
  return last !== undefined && isSameDay(date, last);
};

/**
 * The count given includes the named entry and the text wants the others: 3 entries give 2, a
 * single one gives 0.
 */
const generateNotificationContent = ({
  scheduleTitle,
  scheduleCount,
}: {
  scheduleTitle: string;
  scheduleCount: number;
}) => ({
  title: i18n.t('kinlog.triggerNotificationTitle'),
  body: i18n.t('kinlog.triggerNotificationBody', {
    title: scheduleTitle,
    count: scheduleCount - 1,
  }),
});

/** Moves the given date to a random minute of the hour, so that not all couples are called at once. */
const createTriggerDateForSchedule = ({ date, hours }: { date: Date; hours: number }) => {
  // The date is changed in place and returned, so a caller that still needs the old time must pass
  // a copy. During the reminder hour of the same day the draw starts at the present minute: at
  // 8:10 from 10, on other days from 0. Otherwise the trigger could lie in the past.
  const now = new Date();
  date.setHours(hours, 0, 0);
  const isUnderWay = isSameDay(date, now) && now.getHours() === hours;
  date.setMinutes(
    dateTimeUtils.getRandomMinute({
      start: isUnderWay ? now.getMinutes() : 0,
      end: MAX_CALENDAR_NOTIFICATION_MINUTES,
    }),
  );
  return date;
};

/**
 * The day key as id ties the reminder to its day. The date is copied first, because choosing the
 * minute would otherwise alter the caller's object.
 */
const remindOf = (date: Date, words: { title: string; body: string }) =>
  notificationService.addTriggerNotification({
    notificationDetail: {
      ...KINLOG_LOCAL_NOTIFICATION,
      ...words,
      id: getDayKey(date),
      data: { notificationType: TriggerNotificationType.CALENDAR },
    },
    date: createTriggerDateForSchedule({ date: new Date(date), hours: CALENDAR_NOTIFICATION_HOUR }),
  });

/** Replaces all reminders of the phone by those of the next days given. */
const planReminders = async (heads: readonly DayHead[], language: string) => {
  // Comes before the language check, so that a change to a language without reminders also clears
  // those planned earlier.
  await notificationService.cancelAllTriggerNotifications();
  if (!checkTriggerNotificationAvailable(language)) return;
  // The order of steps matters. Told days go first, so they take up none of the places; sorting
  // comes before the cut, so the nearest days are kept. Of 33 days with one told, 32 remain and
  // the earliest 30 are planned.
  await Promise.all(
    heads
      .filter(({ date }) => !isTold(date))
      .toSorted((one, other) => one.date.getTime() - other.date.getTime())
      .slice(0, SYSTEM_MAX_TRIGGER_COUNT)
      .map(({ date, scheduleTitle, schedulesCount }) =>
        remindOf(
          date,
          generateNotificationContent({ scheduleTitle, scheduleCount: schedulesCount }),
        ),
      ),
  );
};

/** Each day by its pinned schedule, else by the latest. */
const generateTopScheduleListByDate = (schedules: readonly Schedule[]): DayHead[] => {
  // One entry per day key, holding the best schedule so far and the number seen.
  const days = new Map<string, { top: Schedule; schedulesCount: number }>();
  for (const schedule of schedules) {
    const day = getDayKey(dayOfSchedule(schedule));
    // The first schedule of a day is compared with itself and stays on top with a count of 1.
    const { top = schedule, schedulesCount = 0 } = days.get(day) ?? {};
    // A pinned schedule takes the top whatever its age, and an unpinned one can't displace it. Of
    // several pinned ones the last in the list wins; of unpinned ones created at the same time,
    // the first. Entries created on 1, 2 and 1 May leave that of 2 May on top, with a count of 3.
    const isTop =
      schedule.isRepresented ||
      (!top.isRepresented && new Date(schedule.createdAt) > new Date(top.createdAt));
    days.set(day, { top: isTop ? schedule : top, schedulesCount: schedulesCount + 1 });
  }
  return [...days.values()].map(({ top, schedulesCount }) => ({
    date: dayOfSchedule(top),
    scheduleTitle: top.title,
    schedulesCount,
  }));
};

/** Of a message, the words of its day's reminder after the change. */
const TriggerData = type({
  title: optional(string()),
  body: optional(string()),
  date: optional(string()),
});

/** Messages name days by 00:00 UTC, which is still the day before in America. */
const readDay = (text?: string) =>
  dateTimeUtils.convertToDateFromPlainDateString((text ?? '').slice(0, 10).replaceAll('-', ''));

/**
 * Picks out of all messages those whose type has a field for the reminder's words.
 */
export type DayMessage = Extract<FcmData, { triggerNotificationData?: string | undefined }>;

/**
 * Calendar and diary messages come under different names but are treated alike.
 */
const isCreated = ({ fcmUpdateEventType }: DayMessage) =>
  fcmUpdateEventType === 'CREATE_CALENDAR' || fcmUpdateEventType === 'CREATE_KINLOG_DIARY';
const isDeleted = ({ fcmUpdateEventType }: DayMessage) =>
  fcmUpdateEventType === 'DELETE_CALENDAR' || fcmUpdateEventType === 'DELETE_KINLOG_DIARY';

/** Keeps one day's reminder up to date with what the partner has changed. */
const updateDay = async (data: DayMessage) => {
  if (!checkTriggerNotificationAvailable(useGlobalStore.getState().coupleLocale)) return;
  const day = readDay(readExtra(data, type({ startAt: string() }))?.startAt);
  if (!day) return;
  // Without words there is nothing to show for the day: a deletion takes its reminder away, and
  // other messages change nothing.
  if (!data.triggerNotificationData) {
    if (isDeleted(data)) await notificationService.cancelTriggerNotification(getDayKey(day));
    return;
  }
  const words: Infer<typeof TriggerData> | undefined = readExtra(
    { extra: data.triggerNotificationData },
    TriggerData,
  );
  // From here on the day named with the words counts, not the one in extra.
  const date = readDay(words?.date);
  // A reminder whose window has passed, or a day told already, must not be planned again.
  if (!date || !isReminderAhead(date) || isTold(date)) return;
  const { title = '', body = '' } = words ?? {};
  const planned = await notificationService.retrieveTriggerNotificationById(getDayKey(date));
  // An existing reminder is reworded whatever the kind of message, and its minute is drawn anew. A
  // missing one is made just for a creation, so an update or a deletion can't bring a reminder
  // into being.
  if (planned)
    await notificationService.updateTriggerNotification({
      newNotificationDetail: { title, body },
      notificationId: getDayKey(date),
      date: createTriggerDateForSchedule({ date, hours: CALENDAR_NOTIFICATION_HOUR }),
    });
  else if (isCreated(data)) await remindOf(date, { title, body });
};

/** One reminder for the morning of each day that holds something. */
export const kinlogNotificationService = {
  checkTriggerNotificationAvailable,
  retrieveLastTriggerNotificationDeliveryDate,
  generateNotificationContent,
  createTriggerDateForSchedule,
  planReminders,

  clearAndOrganizeIncomingScheduleNotifications: ({
    schedules,
    language,
  }: {
    schedules: readonly Schedule[];
    language: string;
  }) => planReminders(generateTopScheduleListByDate(schedules), language),

  // Takes all reminders away if the language has none; for the others it leaves the plan as it is
  // and plans nothing itself.
  async clearTriggerNotificationsByLanguage(language: string) {
    if (!checkTriggerNotificationAvailable(language))
      await notificationService.cancelAllTriggerNotifications();
  },

  processRemoteNotification: updateDay,
};
