import { act, renderHook, waitFor } from '@testing-library/react';
import { crashReporter } from '#/platform/crashReporter';
import { olderStorage } from '#/platform/olderStorage';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { useMigration } from './useMigration';

const earlierVersion = (values: Record<string, string>) => {
  for (const [key, value] of Object.entries(values))
    localStorage.setItem(`olderStorage\\${key}`, value);
};
const session = { 'Parse/currentUser': '{"sessionToken":"old"}' };

const report = jest.spyOn(crashReporter, 'captureException');
const request = jest.fn();
beforeEach(() => {
  localStorage.clear();
  report.mockReset();
  globalThis.fetch = request.mockReset();
});

const start = async () => {
  const { result } = renderHook(useMigration);
  const hasWaited = result.current;
  await waitFor(() => expect(result.current).toBe(false));
  await waitFor(() => expect(keyValueStorage.getBoolean('isMigrated')).toBe(true));
  return hasWaited;
};

test('a new phone starts at once', async () => {
  expect(await start()).toBe(false);
  expect(request).not.toHaveBeenCalled();
});

test('whoever was signed in stays so, with the settings of then unless there are newer ones', async () => {
  earlierVersion({ ...session, review: 'true', latestLogin: 'google', photos: '[]' });
  keyValueStorage.set('latestLogin', 'apple');
  request.mockResolvedValue({ json: async () => ({ accessToken: 'new' }) });

  expect(await start()).toBe(true);
  expect(request.mock.calls[0]?.[0]).toMatch(/\/v1\/auth\/token\/migrate$/);
  expect(request.mock.calls[0]?.[1].headers).toMatchObject({ 'X-Parse-Session-Token': 'old' });
  expect(keyValueStorage.getString('sessionToken')).toBe('Bearer new');
  expect(keyValueStorage.getBoolean('review')).toBe(true);
  expect(keyValueStorage.getString('latestLogin')).toBe('apple');
  expect((await olderStorage.getAllKeys()).sort()).toEqual(['latestLogin', 'review']);
});

test('an exchange that takes too long leaves the user signed out, whatever comes later', async () => {
  jest.useFakeTimers();
  earlierVersion(session);
  let answer = (_: unknown) => {};
  request.mockImplementation(
    (_, { signal }) =>
      new Promise((resolve, reject) => {
        answer = resolve;
        signal.addEventListener('abort', () => reject(signal.reason));
      }),
  );
  const { result } = renderHook(useMigration);
  await waitFor(() => expect(request).toHaveBeenCalled());
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  await waitFor(() => expect(result.current).toBe(false));

  answer({ json: async () => ({ accessToken: 'late' }) });
  await new Promise((resolve) => setTimeout(resolve));
  expect(keyValueStorage.getString('sessionToken')).toBeUndefined();
});

test.each([
  ['a refusal', session, { message: 'unknown session' }],
  ['a broken record', { currentUser: '{' }, undefined],
])('%s is reported once, without the session', async (_, values, reply) => {
  earlierVersion(values);
  request.mockResolvedValue({ json: async () => reply });
  await start();
  expect(report).toHaveBeenCalledTimes(1);
  const told = JSON.stringify(report.mock.calls);
  expect(told).toContain('migration api error');
  expect(told).not.toContain('"old"');
  expect(keyValueStorage.getString('sessionToken')).toBeUndefined();
});
