/*
 * Plays the dormant reminder against a fake clock: a reminder is scheduled for noon, time moves
 * past it, and the foreground listener plans the next one, which the tests then read back. The
 * later tests check the two stored flags that link a delivered reminder with the partner's new
 * question. Storage, plans and clock are shared by the cases, so they are set up before each and
 * cleared after it.
 */
import { appState } from '#/platform/appState';
import { type LocalNotification, localNotifications } from '#/platform/localNotifications';
import { push } from '#/platform/push';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { DORMANT_LOCAL_NOTIFICATION, dormantTriggerService } from './dormantTriggerService';
import { NotificationRepeatFrequency } from './notificationService';
import { triggerNotificationService } from './triggerNotificationService';

const DAY = 86_400_000;
/**
 * Months count from zero, so this is 20 May 2030, 12:07 in local time.
 */
const NOON = new Date(2030, 4, 20, 12, 7);

/**
 * The title is none of the service's own, so a reminder that was left alone can be told from one
 * that was planned anew.
 */
const reminder = (lastQuestionDate: string): LocalNotification => ({
  ...DORMANT_LOCAL_NOTIFICATION,
  title: 'Yesterday',
  data: { notificationType: 'DORMANT', lastQuestionDate },
});
/**
 * Counts back from NOON: 14 gives 6 May, and -1 gives 21 May, a date still to come.
 */
const daysAgo = (days: number) =>
  dateTimeUtils.formatDateToPlainDateString(new Date(NOON.getTime() - days * DAY));

/** The phone delivers a reminder that repeats every day; gives what it has planned then. */
const deliver = async (notification: LocalNotification) => {
  // The clock starts a minute before NOON, so advancing by 60,000 ms just reaches this time. The
  // async advance also lets promises run between timers, which the handler needs to plan the next
  // reminder before getPlanned is asked.
  const date = NOON.getTime();
  const repeatFrequency = NotificationRepeatFrequency.DAILY;
  await localNotifications.schedule(notification, { timestamp: date, repeatFrequency });
  await jest.advanceTimersByTimeAsync(60_000);
  return localNotifications.getPlanned();
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOON.getTime() - 60_000 });
  jest.spyOn(push, 'getPermission').mockResolvedValue('granted');
  jest.spyOn(appState, 'current', 'get').mockReturnValue('active');
  // A delivery sets the first flag and a partner's question the second, so both go back to false
  // lest one case decide the next.
  keyValueStorage.set(STORAGE.IS_DORMANT_SILENT_ENABLED, false);
  keyValueStorage.set(STORAGE.IS_DORMANT_UNLOCK_PARTNER_PRESS, false);
});
afterEach(async () => {
  await localNotifications.cancelAll();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

let unsubscribe: () => void;
// Without this listener a delivery would reach no handler, and nothing would plan the next
// reminder.
beforeAll(() => {
  unsubscribe = localNotifications.onForegroundEvent(
    triggerNotificationService.handleForegroundTriggerNotification,
  );
});
afterAll(() => unsubscribe());

// The rows stand on both sides of each threshold: below 14 days the first text, from 14 to 26 the
// second, at 27 the last, and from 28 on no reminder at all. A negative count falls under the
// first text, too.
test.each([
  [-1, 'Nubbit has hardened like a rock 🪨'],
  [13, 'Nubbit has hardened like a rock 🪨'],
  [14, 'Nubbit is hard 🪨'],
  [26, 'Nubbit is hard 🪨'],
  [27, 'Did you two forget about me..? 🥺'],
  [28, undefined],
])('%i days after the last question, the next reminder says: %s', async (days, title) => {
  const planned = await deliver(reminder(daysAgo(days)));
  expect(planned.map(({ notification }) => notification.title)).toEqual(title ? [title] : []);
  for (const { notification, trigger } of planned) {
    expect(notification.data).toEqual(reminder(daysAgo(days)).data);
    expect(trigger.repeatFrequency).toBe('DAILY');
    // The minute is drawn at random from 0 to 59, so just the day, the hour and the zero seconds
    // are fixed.
    expect(new Date(trigger.timestamp).toString()).toMatch(/May 21 2030 12:[0-5]\d:00/);
  }
});

test('a reminder without a date stays as it is', async () => {
  // There is no 30 February, so the date can't be read and the service returns before it sets the
  // flag or plans anything.
  const [planned] = await deliver(reminder('20300230'));
  expect(planned?.notification.title).toBe('Yesterday');
  expect(keyValueStorage.getBoolean(STORAGE.IS_DORMANT_SILENT_ENABLED)).toBe(false);
});

// In the first row the silent flag is still false, so the service stops before it touches
// anything. The second sets the unlock flag but shows no notice, as the app is in front.
test.each([
  { isReminded: false, isMessageForeground: false, mayWake: false, notices: 0 },
  { isReminded: true, isMessageForeground: true, mayWake: true, notices: 0 },
  { isReminded: true, isMessageForeground: false, mayWake: true, notices: 1 },
])(
  'of a new question hears who was reminded: $isReminded, in the foreground: $isMessageForeground',
  async ({ isReminded, isMessageForeground, mayWake, notices }) => {
    const display = jest.spyOn(localNotifications, 'display');
    if (isReminded) await deliver(reminder(daysAgo(5)));
    dormantTriggerService.handleRemoteNextQnA({ isMessageForeground });
    expect(keyValueStorage.getBoolean(STORAGE.IS_DORMANT_UNLOCK_PARTNER_PRESS)).toBe(mayWake);
    expect(display).toHaveBeenCalledTimes(notices);
  },
);
