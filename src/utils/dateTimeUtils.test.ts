/*
 * Checks day counts, date parsing and relative times against a clock that stands still, since the
 * functions read the current time themselves.
 */
import { dateTimeUtils, normalizeRelativeLocalTime } from './dateTimeUtils';

/**
 * Months count from zero, so this is 10 March, at half past twelve local time.
 */
const now = new Date(2024, 2, 10, 12, 30);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * Negative minutes give a moment ahead of `now`.
 */
const minutesAgo = (minutes: number) => new Date(now.getTime() - minutes * 60_000);

// Whole days are cut towards zero: tomorrow's midnight is 11.5 hours off, which is 0 days and
// counts as 1. The day after is 35.5 hours off, so -1 + 1 gives 0.
test.each([
  ['today', { startDateString: '20240310' }, 1],
  ['yesterday', { startDateString: '20240309' }, 2],
  ['today, counted from zero', { startDateString: '20240310', startFromZero: true }, 0],
  ['tomorrow', { startDateString: '20240311' }, 1],
  ['the day after', { startDateString: '20240312' }, 0],
  [
    'another day to compare with',
    { startDateString: '20240229', compareDate: new Date(2024, 2, 1) },
    2,
  ],
  ['a text of another form', { startDateString: '2024-03-10' }, 0],
  ['no start date', { startDateString: null }, 0],
])('counts the days of a couple since %s', (_, input, days) => {
  expect(dateTimeUtils.getDaysDifferenceFromDDay(input)).toBe(days);
});

test.each([
  ['20240229', new Date(2024, 1, 29)],
  ['20230229', undefined],
  ['', undefined],
])('reads the plain date "%s"', (text, date) => {
  expect(dateTimeUtils.convertToDateFromPlainDateString(text)).toEqual(date);
});

// A minute short of a week is still 6 days; the full week turns into a date, with the year only if
// it differs from the current one.
test.each([
  [minutesAgo(-5), 'Now'],
  [minutesAgo(0.99), 'Now'],
  [minutesAgo(59), '59m'],
  [minutesAgo(60), '1h'],
  [minutesAgo(1_439), '23h'],
  [minutesAgo(10_079), '6d'],
  [minutesAgo(10_080), '3.03'],
  [new Date(2023, 2, 5), '23.3.5'],
])('tells how long ago %s was', (date, text) => {
  expect(normalizeRelativeLocalTime(date)).toBe(text);
});

// The offset added here cancels the one the function takes off, which leaves 36 hours, or one
// whole day.
test('counts the days left until an end whose UTC mark stands for local time', () => {
  const end = new Date(now.getTime() + (36 * 60 + now.getTimezoneOffset()) * 60_000);
  expect(dateTimeUtils.getLeftDaysUntilGivenDateString(end.toISOString())).toBe(1);
  expect(dateTimeUtils.getLeftDaysUntilGivenDateString('soon')).toBeUndefined();
});
