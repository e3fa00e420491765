/*
 * Runs the token check against a mock Relay environment and counts the mutations that it sends.
 */
import { createMockEnvironment } from 'relay-test-utils';
import { push } from '#/platform/push';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { pushPermission } from './pushPermission';

// Only the first row has a session and a token that differs from the previous one. The last
// returns before the token is even asked for.
test.each([
  ['is sent', { prevToken: 'old', token: 'new', session: 'Bearer mina' }, 1],
  ['is no news', { prevToken: 'new', token: 'new', session: 'Bearer mina' }, 0],
  ['is missing', { prevToken: '', token: '', session: 'Bearer mina' }, 0],
  ['belongs to nobody', { prevToken: '', token: 'new', session: '' }, 0],
])('a token that %s', async (_, { prevToken, token, session }, count) => {
  keyValueStorage.set(STORAGE.SESSION_TOKEN, session);
  jest.spyOn(push, 'getToken').mockResolvedValue(token);
  const environment = createMockEnvironment();
  await pushPermission.validateFcmToken({ prevToken, environment });
  // The mock environment answers nothing by itself, so a mutation that was sent is still listed
  // here.
  expect(environment.mock.getAllOperations()).toHaveLength(count);
});
