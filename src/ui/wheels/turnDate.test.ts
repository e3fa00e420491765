/*
 * Checks that turning one wheel gives a day that exists and is not after `today`, and that the
 * wheels offer no more than that.
 */
import { datePartsBeside, turnDate } from './turnDate';

/**
 * With a time the text is read as local; a bare date would be read as UTC and could fall on the
 * day before.
 */
const day = (text: string) => new Date(`${text}T00:00`);
const today = new Date('2026-03-15T18:30');

// In the third case 2026-11-20 would lie ahead, so `today` itself is the result.
test.each([
  { from: '2024-01-31', part: 'month', value: 2, to: '2024-02-29' },
  { from: '2024-02-29', part: 'year', value: 2023, to: '2023-02-28' },
  { from: '2025-11-20', part: 'year', value: 2026, to: '2026-03-15' },
  { from: '2026-02-20', part: 'month', value: 3, to: '2026-03-15' },
  { from: '2026-03-01', part: 'day', value: 14, to: '2026-03-14' },
] as const)('$from with its $part at $value is $to', ({ from, part, value, to }) => {
  expect(turnDate(day(from), part, value, today).toDateString()).toBe(day(to).toDateString());
});

test.each([
  { date: '2026-03-02', months: 3, days: 15 },
  { date: '2026-02-02', months: 3, days: 28 },
  { date: '2024-02-02', months: 12, days: 29 },
])('beside $date stand $months months and $days days', ({ date, months, days }) => {
  const parts = datePartsBeside(day(date), today);
  expect(parts.year.at(-1)).toBe(2026);
  expect([parts.month.at(-1), parts.day.at(-1)]).toEqual([months, days]);
});
