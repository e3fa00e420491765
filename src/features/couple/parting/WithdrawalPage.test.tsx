import { act, screen } from '@testing-library/react';
import { NoAnswerError } from '#/app/errors/failures';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { draftStorage } from '#/storage/draftStorage';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { WithdrawalPage } from './WithdrawalPage';

const openPage = async () => {
  keyValueStorage.set(STORAGE.SESSION_TOKEN, 'Bearer mina');
  draftStorage.set('TEMP_ANSWER_1', 'Dear diary');
  const server = await showPage({ [ScreenName.WITHDRAWAL_PAGE]: WithdrawalPage });
  await press('button', 'Delete account');
  return server;
};
/** In the alert, which lies above the page. */
const answer = (name: string) =>
  act(async () => screen.getAllByRole('button', { name }).at(-1)?.click());
const sessionToken = () => keyValueStorage.getString(STORAGE.SESSION_TOKEN);

test('nothing is deleted until the alert is answered', async () => {
  const server = await openPage();
  await answer('Cancel');
  expect(server.getAllOperations()).toEqual([]);
});

test('a deletion that fails keeps the session, and can be tried again', async () => {
  const server = await openPage();
  await answer('Delete account');
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  expect(screen.getByText(/Check your connection/)).toBeTruthy();
  await answer('OK');
  expect(sessionToken()).toBe('Bearer mina');
});

test('once deleted, nothing stays on the phone, even if the server can’t be told of the sign-out', async () => {
  const server = await openPage();
  await answer('Delete account');
  await act(async () => server.resolveMostRecentOperation({ data: { resetUser: true } }));
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  expect(sessionToken()).toBeUndefined();
  expect(draftStorage.getAllKeys()).toEqual([]);
});
