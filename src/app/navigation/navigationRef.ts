import { createNavigationContainerRef } from '@react-navigation/native';
import type { NavigatorName, ScreenName } from './routeNames';

type NestedRoute = { screen?: ScreenName | NavigatorName; params?: object; initial?: boolean };
type RouteParams = Record<ScreenName, object | undefined> &
  Record<NavigatorName, NestedRoute | undefined>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}

/** Reaches whichever navigation tree is mounted; for code outside the screens. */
export const navigationRef = createNavigationContainerRef();
