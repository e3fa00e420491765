/*
 * Holds the clock shortly before a local new year and checks that the day moves on both by the
 * timer and by the page's return to view.
 */
import { act, renderHook } from '@testing-library/react';
import { useToday } from './useToday';

const EVENING = new Date(2030, 11, 31, 23, 59, 30);

beforeEach(() => jest.useFakeTimers({ now: EVENING }));
afterEach(() => jest.useRealTimers());

test.each([
  ['as it begins', () => jest.advanceTimersByTime(30_000), new Date(2031, 0, 1)],
  [
    'once the app has slept over it',
    () => {
      // Moves the clock without running timers, so only the event below can bring the new day.
      jest.setSystemTime(new Date(2031, 0, 4, 8));
      document.dispatchEvent(new Event('visibilitychange'));
    },
    new Date(2031, 0, 4),
  ],
])('a new day shows %s', (_, pass, day) => {
  const { result } = renderHook(useToday);
  expect(result.current).toEqual(new Date(2030, 11, 31));
  act(pass);
  expect(result.current).toEqual(day);
});
