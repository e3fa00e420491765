/*
 * Checks which push messages get through: those with a known shape, for the loaded couple, while a
 * session is stored.
 */
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { messageValidator } from './messageValidator';

const answered = { fcmUpdateEventType: 'SAVE_QNA_ANSWER', coupleId: 'ours', qnaId: 'q1' };
const accept = (data: Record<string, string>, coupleId?: string) =>
  messageValidator({ remoteMessage: { id: 'm1', data }, coupleId });

beforeEach(() => keyValueStorage.set(STORAGE.SESSION_TOKEN, 'Bearer token'));

test('gives what it knows of a message for the couple that is signed in', () => {
  // The schema doesn't know `colour`, which is cut off without costing the message its place.
  expect(accept({ ...answered, title: 'A new answer', colour: 'red' }, 'ours')).toEqual({
    ...answered,
    title: 'A new answer',
  });
});

// Each row spoils one condition alone. With no couple loaded, 'ours' is compared with undefined
// and doesn't match.
test.each([
  ['another couple', answered, 'theirs'],
  ['no couple loaded yet', answered, undefined],
  ['a missing field', { fcmUpdateEventType: 'SAVE_QNA_ANSWER', coupleId: 'ours' }, 'ours'],
  ['an unknown event', { ...answered, fcmUpdateEventType: 'SING' }, 'ours'],
])('drops a message: %s', (_, data, coupleId) => {
  expect(accept(data, coupleId)).toBeUndefined();
});

// Message and couple would pass here, so the session alone decides.
test('drops every message while nobody is signed in', () => {
  keyValueStorage.set(STORAGE.SESSION_TOKEN, '');
  expect(accept(answered, 'ours')).toBeUndefined();
});
