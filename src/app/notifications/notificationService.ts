/*
 * Passes the app's notification calls on to the platform layer, under names and constants of its
 * own. Showing and scheduling hand over a shallow copy of the given details. Changing a planned
 * reminder means reading the plan, merging the new texts into it and scheduling the result under
 * the same id. The one piece of state is whether the launch notification has been told.
 */
import {
  type ChannelImportance,
  type LocalNotification,
  localNotifications,
  RepeatFrequency,
} from '#/platform/localNotifications';

export {
  ChannelImportance as AndroidChannelLevel,
  NotificationEventType,
  RepeatFrequency as NotificationRepeatFrequency,
} from '#/platform/localNotifications';

/** What a reminder is about, in its `data` as `notificationType`. */
export const TriggerNotificationType = {
  CALENDAR: 'CALENDAR',
  TIME_CAPSULE: 'TIME_CAPSULE',
  DORMANT: 'DORMANT',
  DEFAULT: 'DEFAULT',
} as const;

type ValueOf<Table> = Table[keyof Table];
/**
 * Left out, the repeat becomes NONE, also in an update: a daily reminder that is updated without
 * it fires just once.
 */
type Time = { date: Date; repeatFrequency?: ValueOf<typeof RepeatFrequency> };

/**
 * Lives as long as the JavaScript runtime, so a fresh start of the app tells its launch again.
 */
let hasToldLaunch = false;

/** The app's one door to the phone's reminders. There is never more than one with the same id. */
export const notificationService = {
  initializeAndroidChannel: (channel: {
    channelId: string;
    channelName: string;
    importance: ValueOf<typeof ChannelImportance>;
  }) =>
    localNotifications.createChannel({
      id: channel.channelId,
      name: channel.channelName,
      importance: channel.importance,
    }),

  displayNotification: ({ notificationDetail }: { notificationDetail: LocalNotification }) =>
    localNotifications.display({ ...notificationDetail }),

  addTriggerNotification: ({
    notificationDetail,
    date,
    repeatFrequency = RepeatFrequency.NONE,
  }: Time & { notificationDetail: LocalNotification }) =>
    localNotifications.schedule(
      { ...notificationDetail },
      { timestamp: date.getTime(), repeatFrequency },
    ),

  /** An empty text leaves what was there. */
  async updateTriggerNotification({
    newNotificationDetail: { title, body },
    notificationId,
    ...time
  }: Time & {
    newNotificationDetail: { title?: string; body?: string };
    notificationId: string;
  }) {
    // The plan is the only source of the old details, so an id that isn't planned rejects instead
    // of scheduling half a reminder.
    const planned = await notificationService.retrieveTriggerNotificationById(notificationId);
    if (!planned) throw new Error(`No notification found. (${notificationId})`);
    // Spreading an empty or undefined text adds no key: with { body: 'New' } the planned title
    // stays. The id comes along from the planned notification, as do its data and channel.
    const notificationDetail = {
      ...planned.notification,
      ...(title && { title }),
      ...(body && { body }),
    };
    // Time comes from the caller alone; the planned trigger is not consulted.
    return notificationService.addTriggerNotification({ notificationDetail, ...time });
  },

  retrieveAllTriggerNotifications: localNotifications.getPlanned,

  // Gives undefined when nothing with this id is planned.
  async retrieveTriggerNotificationById(id: string) {
    const planned = await localNotifications.getPlanned();
    return planned.find(({ notification }) => notification.id === id);
  },

  /** Told once: the next sign-in is no other press. */
  async retrieveInitialNotification() {
    if (hasToldLaunch) return null;
    // Set before the platform answers, so a second call gets null even while the first still
    // waits, or after it has failed.
    hasToldLaunch = true;
    return localNotifications.getInitial();
  },

  cancelTriggerNotification: localNotifications.cancel,
  cancelAllTriggerNotifications: localNotifications.cancelAll,
  onForegroundEvent: localNotifications.onForegroundEvent,
  onBackgroundEvent: localNotifications.onBackgroundEvent,
};
