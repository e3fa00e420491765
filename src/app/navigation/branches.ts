/*
 * Wraps pages and one navigator in branches, each around a dynamic import, so that importing this
 * module doesn't load the pages themselves.
 */
import { branch } from './branch';

/**
 * The path is written out in each loader, because the bundler has to find it at build time; one
 * put together at run time couldn't be split off.
 */
export const UserActivatePage = branch(
  async () => (await import('../../features/accounts/UserActivatePage')).UserActivatePage,
);
export const CoupleConnectPage = branch(
  async () => (await import('../../features/accounts/CoupleConnectPage')).CoupleConnectPage,
);
export const InvitePage = branch(
  async () => (await import('../../features/accounts/InvitePage')).InvitePage,
);
export const InvitationPage = branch(
  async () => (await import('../../features/accounts/InvitationPage')).InvitationPage,
);
export const InviteAcceptPage = branch(
  async () => (await import('../../features/accounts/InviteAcceptPage')).InviteAcceptPage,
);
export const InvitationQnaPage = branch(
  async () => (await import('../../features/accounts/InvitationQnaPage')).InvitationQnaPage,
);
export const CoupleWelcomePage = branch(
  async () => (await import('../../features/accounts/CoupleWelcomePage')).CoupleWelcomePage,
);
/**
 * The loader picks a named export from the module, so renaming the page there needs the same
 * change here.
 */
export const PairloTimePage = branch(
  async () => (await import('../../features/pairloTime/PairloTimePage')).PairloTimePage,
);
export const PetEvolvePage = branch(
  async () => (await import('../../features/pet/PetEvolvePage')).PetEvolvePage,
);
/**
 * A whole navigator is loaded the same way as a single page.
 */
export const QnaStackNavigator = branch(
  async () => (await import('../../features/questions/QnaStackNavigator')).QnaStackNavigator,
);
