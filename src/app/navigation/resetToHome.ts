import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { NavigatorName, ScreenName } from './routeNames';

type Page = { name: ScreenName; params?: object };

/** Replaces every page by the home page, which then draws the couple anew, and `above` it another one. */
export const resetToHome = (above?: Page) => {
  const trunk = navigationRef.getRootState()?.routes[0];
  // Somebody who has signed out meanwhile has no home.
  if (trunk?.name !== NavigatorName.TRUNK_STACK || !trunk.state?.key) return;

  const params = { screen: NavigatorName.HOME_STACK, params: { screen: ScreenName.HOME_PAGE } };
  const home = { name: NavigatorName.MAIN_TAB, params };
  const routes = above ? [home, above] : [home];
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
