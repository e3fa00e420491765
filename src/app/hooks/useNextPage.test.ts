import { act, renderHook } from '@testing-library/react';
import { NoAnswerError } from '#/app/errors/failures';
import { useNextPage } from './useNextPage';

test('a page that a lost connection has cut off comes once that is back, however often', async () => {
  jest.useFakeTimers();
  global.fetch = jest.fn(async () => ({ ok: true }) as Response);
  const outcomes = [new NoAnswerError(), new NoAnswerError(), null];
  const loadNext = jest.fn((_count, { onComplete }) => onComplete(outcomes.shift()));
  const { result } = renderHook(() =>
    useNextPage({ hasNext: true, isLoadingNext: false, loadNext }, 20),
  );

  act(() => result.current());
  expect(loadNext).toHaveBeenCalledTimes(1);
  for (let pause = 0; pause < 5; pause += 1) await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(loadNext).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
