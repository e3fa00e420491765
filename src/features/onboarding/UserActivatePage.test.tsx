import { act, fireEvent, screen, within } from '@testing-library/react';
import { MockPayloadGenerator } from 'relay-test-utils';
import { NoAnswerError } from '#/app/errors/failures';
import { press, showPage } from '#/app/showPage.testing';
import { invitationLinks } from '#/platform/links';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { UserActivatePage } from './UserActivatePage';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T23:30') }));
afterEach(() => jest.useRealTimers());

test('a lost connection keeps every answer, and a second press sends them', async () => {
  const link = 'http://localhost/invite?couplecode=MJ47KQ23&opponent=Jun&dday=20240229';
  jest.spyOn(invitationLinks, 'getWaiting').mockReturnValue(link);
  const server = await showPage({ page: UserActivatePage });
  await act(() => jest.advanceTimersByTimeAsync(1_000));

  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Mina ' } });
  await press('button', 'Next');
  await press('radio', '2004');
  await press('button', 'Next');
  await press('button', 'Next');
  await press('radio', '한국어');
  await press('checkbox', /Terms/);
  await press('checkbox', /Privacy/);

  const input = { nickname: 'Mina', birth: '20040504', locale: 'KO', startDate: '20240229' };
  await press('button', 'OK');
  expect(server.getMostRecentOperation().request.variables).toEqual({ input });
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  expect(keyValueStorage.getBoolean(STORAGE.IS_FRESH_COUPLE)).toBeUndefined();
  const alert = screen.getByRole('alertdialog');
  expect(alert.textContent).toContain('Check your connection');
  await act(async () => fireEvent.click(within(alert).getByRole('button')));

  await press('button', 'OK');
  expect(server.getMostRecentOperation().request.variables).toEqual({ input });
  await act(async () =>
    server.resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
  );
  expect(keyValueStorage.getBoolean(STORAGE.IS_FRESH_COUPLE)).toBe(true);
});
