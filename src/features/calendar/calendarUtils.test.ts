import { calendarUtils } from './calendarUtils';
import { dayOfSchedule } from './dayOfSchedule';
import { CalendarData } from './grid/CalendarData';

const {
  checkDayOutOfRange,
  filterFutureCalendars,
  getDayKey,
  getMonthEnds,
  getRestoreSealsActions,
  getSelectSingleDayActions,
} = calendarUtils;

const day = new Date(2026, 4, 8);
const now = new Date(2026, 4, 8, 12);

const schedule = (change: object = {}) => ({
  startAt: day.toISOString(),
  createdAt: new Date(2026, 4, 1).toISOString(),
  isRepresented: false,
  seal: { themeType: 0, sealType: 1 },
  ...change,
});

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2025, 0, 5), '2025-0-5'],
  [new Date(2024, 11, 31), '2024-11-31'],
])('names %s %s', (date, key) => expect(getDayKey(date)).toBe(key));

test('asks for a month from the midnight of UTC on', () => {
  expect(getMonthEnds(2024, 4).map((end) => end.toISOString())).toEqual([
    '2024-05-01T00:00:00.000Z',
    '2024-05-31T00:00:00.000Z',
  ]);
});

test.each([
  [new Date(2015, 4, 1), false],
  [new Date(2035, 4, 31), false],
  [new Date(2015, 3, 30), true],
  [new Date(2035, 5, 1), true],
])('the calendar ends by months: %s', (curDate, isOutside) => {
  const range = { startDate: new Date(2015, 4, 10), endDate: new Date(2035, 4, 10) };
  expect(checkDayOutOfRange({ curDate, ...range })).toBe(isOutside);
});

test.each([
  [new Date(2026, 4, 8, 8, 29, 59), 1],
  [new Date(2026, 4, 8, 8, 30), 0],
])('today is still ahead until half past eight: %s', (time, count) => {
  jest.setSystemTime(time);
  expect(filterFutureCalendars([schedule(), null])).toHaveLength(count);
});

describe('a day with several schedules', () => {
  const old = schedule({ createdAt: new Date(2026, 4, 2).toISOString() });
  const late = schedule({
    createdAt: new Date(2026, 4, 8, 11).toISOString(),
    seal: { themeType: 1, sealType: 7 },
  });
  const pinned = schedule({ isRepresented: true, seal: { themeType: 0, sealType: 3 } });

  test.each([
    ['the latest', [old, late], late.seal, true],
    ['the pinned one, listed first', [pinned, late], pinned.seal, false],
    ['the pinned one, listed last', [late, pinned], pinned.seal, false],
  ])('shows %s', (_, events, sealInfo, hasNewEvent) => {
    const data = new CalendarData();
    const { actions, markedDays } = getRestoreSealsActions({ markedDays: new Map(), events });
    data.apply(actions);
    expect(data.getDay(day)).toEqual({ sealInfo, hasNewEvent, hasOverTwoEvents: true });

    const shown = data.getDay(day);
    data.apply(getRestoreSealsActions({ markedDays, events }).actions);
    expect(data.getDay(day)).toBe(shown);

    data.apply(getRestoreSealsActions({ markedDays, events: [] }).actions);
    expect(data.getDay(day)).toEqual({});
  });
});

test('a chosen day colours its own month of the week', () => {
  const data = new CalendarData();
  const [may, june] = [new Date(2026, 4, 31), new Date(2026, 5, 1)];
  data.apply(getSelectSingleDayActions({ newDate: may }).actions);
  expect(data.getWeek(may)?.selectedMonth).toBe(4);
  data.apply(getSelectSingleDayActions({ newDate: june, selectedDay: may }).actions);
  expect(data.getWeek(june)?.selectedMonth).toBe(5);
  expect([data.getDay(may)?.isSelected, data.getDay(june)?.isSelected]).toEqual([false, true]);
});

test('a schedule lies on the day that the phone has made of its start', () => {
  const localizedCalendarDate = '2026-05-06T10:00:00.000Z';
  const schedule = { startAt: '2026-05-08T00:00:00.000Z', localizedCalendarDate };
  expect(dayOfSchedule(schedule)).toEqual(new Date(localizedCalendarDate));
});
