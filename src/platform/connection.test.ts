import { onConnectionReturn } from './connection';

test('a request that the network has swallowed doesn’t end the search for the server', async () => {
  jest.useFakeTimers();
  const swallowed = (_: unknown, { signal }: RequestInit) =>
    new Promise((_, reject) => {
      signal?.addEventListener('abort', () => reject(signal.reason));
    });
  globalThis.fetch = jest
    .fn(async () => ({ ok: true }))
    .mockImplementationOnce(swallowed as never) as never;

  const onReturn = jest.fn();
  onConnectionReturn(onReturn);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(onReturn).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
