/*
 * Registers the pages for connecting a couple: which parameters each takes, how it is loaded and
 * from where it is opened. The imports sit inside functions, so a page's module is requested only
 * when its function is called.
 */
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

/**
 * Merges with React Navigation's global list, which lets useNavigation check page names and
 * parameters; undefined marks a page that takes none.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.COUPLE_CONNECT_PAGE]: undefined;
      [ScreenName.INVITE_PAGE]: undefined;
      [ScreenName.INVITATION_PAGE]: undefined;
      [ScreenName.INVITE_ACCEPT_PAGE]: { coupleCode: string };
      [ScreenName.INVITATION_QNA_PAGE]: undefined;
      [ScreenName.COUPLE_WELCOME_PAGE]: { myNickname: string; partnerNickname: string };
    }
  }
}

/**
 * openedFrom follows the navigate calls and should change with them: the accept page lists the
 * invitation page, whose accept button opens it.
 */
export const pages: Pages = {
  [ScreenName.COUPLE_CONNECT_PAGE]: {
    page: branch(async () => (await import('./CoupleConnectPage')).CoupleConnectPage),
    openedFrom: [
      ScreenName.HOME_PAGE,
      ScreenName.USER_ACTIVATE_PAGE,
      ScreenName.INVITATION_QNA_PAGE,
    ],
  },
  [ScreenName.INVITE_PAGE]: {
    page: branch(async () => (await import('./InvitePage')).InvitePage),
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.COUPLE_CONNECT_PAGE],
  },
  [ScreenName.INVITATION_PAGE]: {
    page: branch(async () => (await import('./InvitationPage')).InvitationPage),
    openedFrom: [ScreenName.HOME_PAGE],
  },
  [ScreenName.INVITE_ACCEPT_PAGE]: {
    page: branch(async () => (await import('./InviteAcceptPage')).InviteAcceptPage),
    openedFrom: [ScreenName.INVITATION_PAGE],
  },
  [ScreenName.INVITATION_QNA_PAGE]: {
    page: branch(async () => (await import('./InvitationQnaPage')).InvitationQnaPage),
    openedFrom: [ScreenName.HOME_PAGE],
  },
  [ScreenName.COUPLE_WELCOME_PAGE]: {
    page: branch(async () => (await import('./CoupleWelcomePage')).CoupleWelcomePage),
    openedFrom: [ScreenName.INVITE_ACCEPT_PAGE],
  },
};
