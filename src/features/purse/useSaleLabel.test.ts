/*
 * Checks which label a sale gets on both sides of the countdown's limits, and for ends that are
 * past, missing or unreadable.
 */
import { renderHook } from '@testing-library/react';
import { useSaleLabel } from './useSaleLabel';

const DAY = 24 * 60 * 60 * 1000;
/**
 * Fractions such as 14.9 keep a case clear of a day's edge, so the moments between building the
 * table and running a test don't change the count.
 */
const inDays = (days: number) => {
  const end = new Date(Date.now() + days * DAY);
  // The day is counted in local time.
  return new Date(end.getTime() + end.getTimezoneOffset() * 60_000).toISOString();
};

test.each([
  { endsAt: inDays(15.1), label: { type: 'limited' } },
  { endsAt: inDays(14.9), label: { type: 'dDay', count: 14 } },
  { endsAt: inDays(0.1), label: { type: 'dDay', count: 0 } },
  { endsAt: inDays(-1.1), label: { type: 'limited' } },
  { endsAt: null, label: { type: 'limited' } },
  { endsAt: 'soon', label: { type: 'limited' } },
  { endsAt: inDays(3.5), isLimited: false, label: { type: 'dDay', count: 3 } },
  { endsAt: inDays(20), isLimited: false, label: undefined },
])('a sale until $endsAt is marked $label', ({ endsAt, isLimited = true, label }) =>
  expect(renderHook(() => useSaleLabel({ endsAt, isLimited })).result.current).toEqual(label),
);
