/*
 * Runs the hook against a made-up list whose loadNext answers at once from a script, and counts
 * the calls. The count must equal the number of scripted pages, so a page that isn't asked for
 * again fails the test, and so does one asked for too often.
 */
import { act, renderHook } from '@testing-library/react';
import { NoAnswerError } from '#/app/errors/failures';
import { useNextPage } from './useNextPage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each next page ends with one of these, and the list is then so long. */
const reachEnd = async (pages: { error?: Error; length: number }[]) => {
  global.fetch = jest.fn(async () => ({ ok: true }) as Response);
  const left = [...pages];
  let length = 20;
  const loadNext = jest.fn((_count, { onComplete }) => {
    const page = left.shift();
    // Set before onComplete, so that the drawing it brings about already has the new length.
    length = page?.length ?? length;
    onComplete(page?.error ?? null);
  });
  const list = { hasNext: true, isLoadingNext: false, loadNext };
  const { result } = renderHook(() => useNextPage(list, { count: 20, length }));

  act(() => result.current());
  // Each pause is an act of its own, which lets the effects of one answer run before time goes on.
  for (let pause = 0; pause < 5; pause += 1) await act(() => jest.advanceTimersByTimeAsync(2_000));
  return loadNext.mock.calls.length;
};

test.each([
  {
    what: 'that a lost connection has cut off comes once that is back, however often',
    pages: [
      { error: new NoAnswerError(), length: 20 },
      { error: new NoAnswerError(), length: 20 },
      { length: 40 },
    ],
  },
  {
    what: 'that was dropped, as the list has come anew meanwhile, is loaded again',
    pages: [{ length: 20 }, { length: 40 }],
  },
])('a page $what', async ({ pages }) => {
  expect(await reachEnd(pages)).toBe(pages.length);
});
