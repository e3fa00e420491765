import { branch } from './branch';

export const TrunkStackNavigator = branch(
  async () => (await import('./TrunkStackNavigator')).TrunkStackNavigator,
);
export const UserActivatePage = branch(
  async () => (await import('../../features/accounts/UserActivatePage')).UserActivatePage,
);

const later = () => import('./laterPages');

export const CoupleConnectPage = branch(async () => (await later()).CoupleConnectPage);
export const CoupleWelcomePage = branch(async () => (await later()).CoupleWelcomePage);
export const InvitationPage = branch(async () => (await later()).InvitationPage);
export const InvitationQnaPage = branch(async () => (await later()).InvitationQnaPage);
export const InviteAcceptPage = branch(async () => (await later()).InviteAcceptPage);
export const InvitePage = branch(async () => (await later()).InvitePage);
export const PairloTimePage = branch(async () => (await later()).PairloTimePage);
export const QnaStackNavigator = branch(async () => (await later()).QnaStackNavigator);
