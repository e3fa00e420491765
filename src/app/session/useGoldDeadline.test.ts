import { act, renderHook } from '@testing-library/react';
import { useGlobalStore } from './useGlobalStore';
import { useGoldDeadline } from './useGoldDeadline';

const DAY = 24 * 60 * 60 * 1000;

test('gold ends on time, also after weeks', () => {
  jest.useFakeTimers();
  useGlobalStore.setState({ isPremiumCouple: true });
  renderHook(() => useGoldDeadline(new Date(Date.now() + 30 * DAY).toISOString()));
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  pass(30 * DAY);
  expect(useGlobalStore.getState().isPremiumCouple).toBe(true);
  pass(1);
  expect(useGlobalStore.getState().isPremiumCouple).toBe(false);
  jest.useRealTimers();
});
