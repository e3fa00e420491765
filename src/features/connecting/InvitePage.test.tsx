/*
 * Runs the code page against a mocked Relay server, from the typed code to the home page. The
 * first test fails twice before it connects; the second connects but can't load the couple, and
 * follows the restart that waits for the network. Requests are answered by hand, so each answer
 * has to come after the press or answer that causes its request.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { OperationDescriptor } from 'relay-runtime';
import { MockPayloadGenerator } from 'relay-test-utils';
import { NoAnswerError } from '#/app/errors/failures';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { updates } from '#/platform/updates';
import { InvitePage } from './InvitePage';

/**
 * The id is made from the name, so the two partners get different ones and Relay's store doesn't
 * merge them into one record.
 */
const named = (nickname: string) => ({
  id: btoa(`UserNode:${nickname}`),
  subset: { __typename: 'ActiveUserSubset', nickname },
});

test('a code survives every failure; the right one, pressed twice, connects once and leads home', async () => {
  const server = await showPage({
    [ScreenName.INVITE_PAGE]: InvitePage,
    [NavigatorName.MAIN_TAB]: () => 'home',
  });
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, { target: { value: '  MJ47KQ2 ' } });
  for (const [failure, message] of [
    [new Error('{"errorCode":"CP0001"}'), /Invalid Couple Code/],
    [new NoAnswerError('offline'), /Check your connection/],
  ] as const) {
    // Each round settles its request and closes the message, which leaves nothing pending when the
    // next failure is tried.
    await press('button', 'Connect');
    await act(async () => server.rejectMostRecentOperation(failure));
    expect(screen.getByText(message)).toBeTruthy();
    await press('button', 'OK');
    // Blanks before the code were cut while typing and the one after it stays: '  MJ47KQ2 ' has
    // become 'MJ47KQ2 '.
    expect(field.value).toBe('MJ47KQ2 ');
  }

  fireEvent.change(field, { target: { value: 'MJ47KQ23 ' } });
  await press('button', 'Connect');
  await press('button', 'Connect');
  // Two presses have led to one request, and its code lacks the trailing blank that the field
  // still holds.
  expect(server.getAllOperations().map(({ request }) => request.variables)).toEqual([
    { input: { uniqueCode: 'MJ47KQ23', route: 'COUPLE_CODE' } },
  ]);
  const answer = (operation: OperationDescriptor) =>
    MockPayloadGenerator.generate(operation, {
      // Only the names are given; the generator fills the other fields with mock values.
      CoupleNode: () => ({ me: named('Jun'), partner: named('Mina') }),
    });
  // The connected couple, then whatever the app loads anew before it shows them.
  while (server.getAllOperations().length > 0)
    await act(async () => server.resolveMostRecentOperation(answer));
  expect(await screen.findByText('home')).toBeTruthy();
  expect(screen.queryByRole('textbox')).toBeNull();
});

test('a couple that can’t be loaded waits for the server, and is there after a restart', async () => {
  // Stubbed, so the restart can be counted without taking place.
  const restart = jest.spyOn(updates, 'restart').mockImplementation(() => {});
  globalThis.fetch = jest.fn().mockRejectedValue(new TypeError('offline'));
  const server = await showPage({ [ScreenName.INVITE_PAGE]: InvitePage });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'MJ47KQ23' } });
  await press('button', 'Connect');
  await act(async () =>
    server.resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
  );
  // The answer before this one connected the couple; what is refused here is the loading that
  // follows.
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  await press('button', 'OK');
  expect(restart).not.toHaveBeenCalled();

  // fetch has to succeed before the event is sent, so that whatever the event sets off finds the
  // server within reach.
  globalThis.fetch = jest.fn().mockResolvedValue({ ok: true });
  await act(async () => globalThis.dispatchEvent(new Event('online')));
  expect(restart).toHaveBeenCalledTimes(1);
});
