/*
 * Checks the day count across two midnights under a fake clock.
 */
import { act, renderHook } from '@testing-library/react';
import { useDDay } from './useDDay';

// Months count from zero, so 11 is December.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 11, 30, 23, 30) }));
afterEach(() => jest.useRealTimers());

test('the first day is day 1, also where its date has yet to come', () => {
  const { result } = renderHook(() => useDDay('20301231'));
  // The hours add up from 23:30 on the 30th: 00:30 and 23:30 on the 31st, then 00:30 on 1 January,
  // which is day 2.
  const days = [0, 1, 23, 1].map((hours) => {
    act(() => jest.advanceTimersByTime(hours * 60 * 60_000));
    return result.current;
  });
  expect(days).toEqual([1, 1, 1, 2]);
});
