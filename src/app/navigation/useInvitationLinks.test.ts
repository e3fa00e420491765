/*
 * Runs the hook for an active user whose first link is an invitation, then checks which couple
 * code is stored as pending.
 */
import { act, renderHook } from '@testing-library/react';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { invitationLinks } from '#/platform/links';
import { useInvitationLinks } from './useInvitationLinks';

test.each([
  { ownCode: 'AAAA2222', pending: 'MJ47KQ23' },
  { ownCode: 'MJ47KQ23', pending: undefined },
])('a link into MJ47KQ23 invites the couple $ownCode to $pending', async ({ ownCode, pending }) => {
  const link = 'http://localhost/invite?couplecode=MJ47KQ23&opponent=Mina&dday=20240229';
  jest.spyOn(invitationLinks, 'getInitial').mockResolvedValue(link);
  // Otherwise the code that the first row stores could still be there when the second expects
  // none.
  InvitationLinkUtil.clearInvitationInfoFromStorage();
  await act(async () => renderHook(() => useInvitationLinks(true, ownCode)));
  expect(InvitationLinkUtil.getInvitationInfo().coupleCode).toBe(pending);
});
