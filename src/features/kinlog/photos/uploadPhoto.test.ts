/*
 * Runs `uploadPhoto` through its real steps with only `fetch` replaced. One mock plays the local
 * photo, the form endpoint and the storage, and tells them apart by address. `answer` sets what
 * they reply, and single tests lay their own behaviour over it. Before each test the mock is
 * emptied and a session stored.
 */
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { uploadPhoto } from './uploadPhoto';

const photo = { uri: 'blob:photo', mimeType: 'image/jpeg' };
const form = {
  objectId: 'object',
  path: '/photos/secret',
  preSignedPost: { url: 'https://storage.example/', fields: { key: 'a', policy: 'b' } },
};

type Request = { method?: string; headers?: Record<string, string>; body?: FormData };
const send = jest.fn<Promise<unknown>, [string, Request?]>();

/**
 * `asked` is unknown on purpose, so that tests can hand in malformed forms.
 */
const answer = ({ asked = form as unknown, status = 204 }) =>
  send.mockImplementation(async (address) => {
    // The photo itself is read through `fetch` as well, so the mock has to serve its five bytes.
    if (address === photo.uri) return { blob: async () => new Blob(['photo']) };
    return address.endsWith('/s3-presigned-post') ? { json: async () => asked } : { status };
  });

beforeEach(() => {
  send.mockReset();
  globalThis.fetch = send as unknown as typeof fetch;
  keyValueStorage.set(STORAGE.SESSION_TOKEN, 'Bearer mina');
});
// Only the last test fakes the timers, but a test that fails halfway must not leave them faked for
// others.
afterEach(() => jest.useRealTimers());

test('a photo goes where the form says, after its fields and without the session', async () => {
  answer({});
  expect(await uploadPhoto(photo)).toEqual({ objectId: 'object', path: '/photos/secret' });
  // If nothing was posted to the storage, the empty array leaves `request` undefined, and the
  // expectations below fail instead of the destructuring.
  const [, request] = send.mock.calls.find(([address]) => address === form.preSignedPost.url) ?? [];
  // FormData keeps the order of appending, so this also proves that the file comes last.
  expect([...(request?.body?.keys() ?? [])]).toEqual(['key', 'policy', 'file']);
  const file = request?.body?.get('file') as File;
  // A UUID is 36 characters long, 32 digits and 4 hyphens, and 'photo' is 5 bytes.
  expect([file.type, file.name.length, file.size]).toEqual(['image/jpeg', 36, 5]);
  // Without headers of its own, the request to the storage can't carry the session token.
  expect(request?.headers).toBeUndefined();
});

// A status from 200 to 399 counts as arrived, so 302 passes and 403 doesn't. The malformed forms
// fail in the schema, before any post.
test.each([
  ['a redirect', { status: 302 }, 'arrives'],
  ['a refusal', { status: 403 }, 'FaultyAnswerError'],
  ['no form', { asked: { code: 'CF0001' } }, 'FaultyAnswerError'],
  [
    'a form without a real address',
    { asked: { ...form, preSignedPost: { url: 'storage', fields: {} } } },
    'FaultyAnswerError',
  ],
  [
    'a form with other things than text',
    { asked: { ...form, preSignedPost: { ...form.preSignedPost, fields: { key: 1 } } } },
    'FaultyAnswerError',
  ],
])('%s: %j', async (_, answers, outcome) => {
  answer(answers);
  // Turns both endings into a word, so that one table can hold successes and failures.
  const result = uploadPhoto(photo).then(
    () => 'arrives',
    ({ name }) => name,
  );
  expect(await result).toBe(outcome);
});

test('a photo whose answer got lost goes once more, with another form', async () => {
  answer({});
  const forms = [form, { ...form, objectId: 'another' }];
  let answers = 0;
  // Kept before the mock is replaced, so that the new one can pass on whatever it doesn't handle
  // itself.
  const reply = send.getMockImplementation();
  send.mockImplementation(async (address, request) => {
    if (address.endsWith('/s3-presigned-post')) return { json: async () => forms.shift() };
    // `answers` is 0 at the first post, which throws, and 1 at the second, which gets the usual
    // 204. By then `shift` has handed out the second form, hence the id 'another'.
    if (address === form.preSignedPost.url && !answers++) throw new TypeError('Failed to fetch');
    return reply?.(address, request);
  });
  expect(await uploadPhoto(photo)).toMatchObject({ objectId: 'another' });
});

test('nothing is asked for without a session', async () => {
  keyValueStorage.delete(STORAGE.SESSION_TOKEN);
  await expect(uploadPhoto(photo)).rejects.toThrow(
    expect.objectContaining({ name: 'SessionEndedError' }),
  );
  expect(send).not.toHaveBeenCalled();
});

test('an upload that hangs has failed after a minute', async () => {
  jest.useFakeTimers();
  // Settles only when the signal aborts, so the test would hang if the time limit didn't reach
  // `fetch`.
  send.mockImplementation(
    (_, request) =>
      new Promise((_resolve, reject) => {
        const { signal } = request as { signal?: AbortSignal };
        signal?.addEventListener('abort', () => reject(signal.reason));
      }),
  );
  // The expectation is attached before the clock moves. Otherwise the promise would reject with
  // nobody listening.
  const failure = expect(uploadPhoto(photo)).rejects.toThrow(
    expect.objectContaining({ name: 'NoAnswerError' }),
  );
  // The async variant lets promise callbacks run between timers. The 60 seconds match the limit in
  // `uploadPhoto`.
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
});
