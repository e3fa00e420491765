import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { NavigatorName, ScreenName } from './routeNames';

/** Replaces the whole history by the home page, which then draws the couple anew. */
export const resetToHome = () => {
  // Somebody who has signed out meanwhile has no home.
  if (navigationRef.getRootState()?.routes[0]?.name !== NavigatorName.TRUNK_STACK) return;
  const params = {
    screen: NavigatorName.MAIN_TAB,
    params: { screen: NavigatorName.HOME_STACK, params: { screen: ScreenName.HOME_PAGE } },
  };
  navigationRef.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: NavigatorName.TRUNK_STACK, params }] }),
  );
};
