import { useEffect } from 'react';
import { EventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { invitationLinks } from '#/platform/links';

const OPEN_AFTER_MS = 300;

const openInvitation = () => {
  // The home page may have shown it sooner, and a quick guest may have answered it.
  if (!InvitationLinkUtil.getInvitationInfo().coupleCode) return;
  navigationRef.navigate(NavigatorName.TRUNK_STACK, {
    screen: ScreenName.INVITATION_PAGE,
    // Above the home page, also when that one is still on its way.
    initial: false,
  });
};

const receive = (url: string, ownCode?: string | null) => {
  const invitation = InvitationLinkUtil.readInviteLink(url);
  // Once it has brought the two together, the link in their chat only opens the app.
  if (!invitation || invitation.coupleCode === ownCode) return;
  InvitationLinkUtil.setInvitationInfoToStorage(invitation);
  setTimeout(openInvitation, OPEN_AFTER_MS);
  trackAttribution(EventKey.COUPLE_INVITE_CLICK);
};

/** Shows an active user the invitation whose link they open, or opened before they signed up. */
export const useInvitationLinks = (isActiveUser: boolean, ownCode?: string | null) => {
  useEffect(() => {
    if (!isActiveUser) return;
    invitationLinks.getInitial().then(
      (url) => {
        if (url) receive(url, ownCode);
      },
      (error) => errorUtils.capture({ error, message: 'dynamicLinks error' }),
    );
    return invitationLinks.subscribe((url) => receive(url, ownCode));
  }, [isActiveUser, ownCode]);
};
