import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { NavigatorName, ScreenName } from './routeNames';

type Page = { name: string; params?: object };

/** Changes which pages of the signed-in stack are open. Those that `choose` keeps stay as they are. */
const rearrange = (choose: (open: readonly Page[]) => Page[]) => {
  const trunk = navigationRef.getRootState()?.routes[0];
  // Somebody who has signed out meanwhile has no home.
  if (trunk?.name !== NavigatorName.TRUNK_STACK || !trunk.state?.key) return;

  const routes = choose(trunk.state.routes);
  // The stack itself stays: so the browser's history, too, forgets the pages that led here.
  navigationRef.dispatch({
    ...CommonActions.reset({
      ...trunk.state,
      index: routes.length - 1,
      routes,
    } as typeof trunk.state),
    target: trunk.state.key,
  });
};

/** Replaces every page by the home page, which then draws the couple anew, and `above` it another one. */
export const resetToHome = (above?: Page) => {
  const params = { screen: NavigatorName.HOME_STACK, params: { screen: ScreenName.HOME_PAGE } };
  const home = { name: NavigatorName.MAIN_TAB, params };
  rearrange(() => (above ? [home, above] : [home]));
};

const CONNECTING_PAGES: readonly string[] = [
  ScreenName.COUPLE_CONNECT_PAGE,
  ScreenName.INVITE_PAGE,
  ScreenName.INVITATION_PAGE,
  ScreenName.INVITE_ACCEPT_PAGE,
  ScreenName.INVITATION_QNA_PAGE,
];

/** Closes what only somebody without a partner needs. Pages in which they read or write stay open. */
export const closeConnectingPages = () =>
  rearrange((open) => open.filter(({ name }) => !CONNECTING_PAGES.includes(name)));
