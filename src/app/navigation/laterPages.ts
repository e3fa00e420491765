// One chunk for all that nobody sees first. With several, whatever two of them share (the motion library above
// all) would come with the first screen.
export { CoupleConnectPage } from '../../features/accounts/CoupleConnectPage';
export { CoupleWelcomePage } from '../../features/accounts/CoupleWelcomePage';
export { InvitationPage } from '../../features/accounts/InvitationPage';
export { InvitationQnaPage } from '../../features/accounts/InvitationQnaPage';
export { InviteAcceptPage } from '../../features/accounts/InviteAcceptPage';
export { InvitePage } from '../../features/accounts/InvitePage';
export { HomeExtras } from '../../features/home/HomeExtras';
export { PairloTimePage } from '../../features/pairloTime/PairloTimePage';
export { QnaStackNavigator } from '../../features/questions/QnaStackNavigator';
