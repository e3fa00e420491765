/*
 * Plays through a stored invitation as its receiver would: declining it, opening the page without
 * one, and accepting it up to the connecting request. openInvitation fills the storage before any
 * page is shown, and pending reads what is left there afterwards.
 */
import { act, screen } from '@testing-library/react';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { InvitationPage } from './InvitationPage';
import { InviteAcceptPage } from './InviteAcceptPage';

const openInvitation = async () => {
  // The code is stored with a blank on either side, while the last test expects the request to
  // carry it without them.
  InvitationLinkUtil.setInvitationInfoToStorage({
    coupleCode: ' MJ47KQ23 ',
    opponentNickname: 'Mina',
    dDay: '20240229',
  });
  const server = await showPage({
    [NavigatorName.MAIN_TAB]: () => 'home',
    [ScreenName.INVITATION_PAGE]: InvitationPage,
    [ScreenName.INVITE_ACCEPT_PAGE]: InviteAcceptPage,
  });
  // Opened by navigating, so that a home page lies below and popToTop has somewhere to go.
  await act(async () => navigationRef.navigate(ScreenName.INVITATION_PAGE));
  return server;
};
const pending = () => InvitationLinkUtil.getInvitationInfo().coupleCode;

test('a declined invitation is forgotten', async () => {
  await openInvitation();
  await press('button', 'Decline');
  expect(pending()).toBeUndefined();
  expect(screen.queryByText('You have an invitation')).toBeNull();
});

test('without an invitation there is nothing to accept', async () => {
  await showPage({ page: InvitationPage });
  expect(screen.getByRole('button', { name: 'Accept' }).getAttribute('aria-disabled')).toBe('true');
});

test('an accepted one is asked about once more, also after a step back', async () => {
  const server = await openInvitation();
  await press('button', 'Accept');
  // The invitation page stayed mounted below, so its cleanup hasn't run and the invitation can be
  // accepted again.
  await act(async () => navigationRef.goBack());
  await press('button', 'Accept');
  expect(screen.getByText('Would you like to connect with Mina?')).toBeTruthy();

  await press('button', 'Connect');
  expect(server.getMostRecentOperation().request.variables).toEqual({
    input: { uniqueCode: 'MJ47KQ23', route: 'INVITATION' },
  });
  await press('button', 'Close');
  expect(pending()).toBeUndefined();
});
