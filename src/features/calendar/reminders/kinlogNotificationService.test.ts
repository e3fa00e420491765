/*
 * Runs the reminder service against the app's own storage, store and local notifications, with the
 * clock held at 8:10 on 8 May 2026. Schedules go in through plan and messages through send; what
 * counts is what getPlanned then finds. That hour lies within the reminder window, so today's
 * reminder is still possible, and the tests lean on it.
 */
import type { FcmData } from '#/app/notifications/fcmDataType';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { localNotifications } from '#/platform/localNotifications';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { kinlogNotificationService } from './kinlogNotificationService';

/**
 * Months count from 0, so 4 is May. All entries share one creation time unless change overrides
 * it, which leaves the choice of a day's entry to the fields a test sets.
 */
const schedule = (day: number, title: string, change: object = {}) => ({
  title,
  isRepresented: false,
  createdAt: '2026-05-01T10:00:00.000Z',
  startAt: new Date(2026, 4, day).toISOString(),
  ...change,
});

const plan = async (schedules: ReturnType<typeof schedule>[], language = 'en') => {
  await kinlogNotificationService.clearAndOrganizeIncomingScheduleNotifications({
    schedules,
    language,
  });
  return getPlanned();
};
/**
 * Reads back what is really planned, with the trigger's timestamp as a date so that its local hour
 * and minute can be checked.
 */
const getPlanned = async () =>
  (await localNotifications.getPlanned()).map(({ notification, trigger }) => ({
    id: notification.id,
    body: notification.body,
    at: new Date(trigger.timestamp),
  }));

beforeEach(() => {
  // The clock must stand before anything is planned, as both the minute drawn for today and the
  // days already gone depend on it.
  jest.useFakeTimers({ now: new Date(2026, 4, 8, 8, 10) });
  keyValueStorage.set(STORAGE.LAST_TRIGGER_NOTIFICATION_DELIVERED, '');
  useGlobalStore.getState().setCoupleLocale('en');
});
afterEach(async () => {
  await localNotifications.cancelAll();
  jest.useRealTimers();
});

test('each day is told once, shortly after eight, by its pinned schedule or its latest', async () => {
  const late = { createdAt: '2026-05-02T10:00:00.000Z' };
  const [today, tomorrow] = await plan([
    schedule(8, 'Old'),
    schedule(8, 'Late', late),
    schedule(8, 'Older'),
    schedule(9, 'Pinned', { isRepresented: true }),
    schedule(9, 'Late', late),
  ]);
  // Three entries share 8 May, so the latest is named and 3 - 1 = 2 others are counted. The 4 in
  // the id is May.
  expect(today).toMatchObject({ id: '2026-4-8', body: expect.stringMatching(/\[Late\] and 2/) });
  expect(tomorrow).toMatchObject({
    id: '2026-4-9',
    body: expect.stringMatching(/\[Pinned\] and 1/),
  });
  expect(today?.at.getHours()).toBe(8);
  // At 8:10 the minutes before 10 have passed, so today's draw starts at 10, while tomorrow's may
  // start at 0.
  expect(today?.at.getMinutes()).toBeGreaterThanOrEqual(10);
  expect(tomorrow?.at.getMinutes()).toBeLessThan(30);
});

test('the next thirty days are planned, without the one already told', async () => {
  keyValueStorage.set(STORAGE.LAST_TRIGGER_NOTIFICATION_DELIVERED, String(new Date()));
  // Days 40 down to 8 of May, where day 40 runs over into 9 June. They come latest first, so the
  // service has to sort them. Without 8 May, told already, 32 remain, and the first 30 of these
  // are kept.
  const days = Array.from({ length: 33 }, (_, index) => schedule(40 - index, 'Walk'));
  const planned = await plan(days);
  expect(planned).toHaveLength(30);
  expect(planned.map(({ id }) => id)).not.toContain('2026-4-8');
  expect(planned[0]?.id).toBe('2026-4-9');
  // German has no reminders, yet the 30 planned before must go as well.
  expect(await plan(days, 'de')).toEqual([]);
});

type DayMessage = Parameters<typeof kinlogNotificationService.processRemoteNotification>[0];

/**
 * Without a body the message carries no words for the reminder, as when the last entry of a day is
 * deleted.
 */
const send = (fcmUpdateEventType: FcmData['fcmUpdateEventType'], day: string, body?: string) =>
  kinlogNotificationService.processRemoteNotification({
    fcmUpdateEventType,
    coupleId: '1',
    extra: JSON.stringify({ startAt: `${day}T00:00:00.000Z` }),
    triggerNotificationData:
      body && JSON.stringify({ title: 'Soon', body, date: `${day}T00:00:00.000Z` }),
  } as DayMessage);

test('messages of the partner plan, reword and cancel the reminder of their own day', async () => {
  keyValueStorage.set(STORAGE.LAST_TRIGGER_NOTIFICATION_DELIVERED, String(new Date()));
  // None of these three may plan anything: an update finds no reminder to reword, 7 May is over,
  // and 8 May was told this morning although 8:30 is still to come.
  await send('UPDATE_KINLOG_DIARY', '2026-05-20', 'Nothing to reword');
  await send('CREATE_KINLOG_DIARY', '2026-05-07', 'Gone by');
  await send('CREATE_KINLOG_DIARY', '2026-05-08', 'Told already');
  expect(await getPlanned()).toEqual([]);

  await send('CREATE_KINLOG_DIARY', '2026-05-20', 'Picnic');
  // The second message finds the reminder under the same day key and changes its words, so there
  // is still one.
  await send('UPDATE_KINLOG_DIARY', '2026-05-20', 'Swim');
  const [reminder] = await getPlanned();
  expect(reminder).toMatchObject({ id: '2026-4-20', body: 'Swim' });
  expect([reminder?.at.getDate(), reminder?.at.getHours()]).toEqual([20, 8]);

  await send('DELETE_KINLOG_DIARY', '2026-05-20');
  expect(await getPlanned()).toEqual([]);

  // The couple's language is read at each message, so the change takes effect at once.
  useGlobalStore.getState().setCoupleLocale('fr');
  await send('CREATE_KINLOG_DIARY', '2026-05-20', 'Picnic');
  expect(await getPlanned()).toEqual([]);
});
