import {
  findFocusedRoute,
  getPathFromState,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { NavigatorName, ScreenName } from './routeNames';

type Routes = ReactNavigation.RootParamList;

/** The pages that an address opens, as a tree that mirrors the navigators. */
export const LINKING_CONFIG = {
  screens: {
    [NavigatorName.TRUNK_STACK]: {
      // Whatever page an address opens lies above the tabs.
      initialRouteName: NavigatorName.MAIN_TAB,
      screens: {
        [NavigatorName.MAIN_TAB]: {
          screens: {
            [NavigatorName.HOME_STACK]: { screens: { [ScreenName.HOME_PAGE]: 'home' } },
          },
        },
        [ScreenName.INVITATION_PAGE]: 'invitation',
      },
    },
  } as PathConfigMap<Routes>,
};

const LINKED_PAGES: string[] = [ScreenName.HOME_PAGE];

/** Without an active user no address opens anything. */
export const linkingFor = (isActiveUser: boolean): LinkingOptions<Routes> => ({
  prefixes: ['pairlo://'],
  config: isActiveUser ? LINKING_CONFIG : { screens: {} },
  // Other pages show a name in the browser's address bar, not their parameters.
  getPathFromState(state, options) {
    const { name = '' } = findFocusedRoute(state) ?? {};
    if (LINKED_PAGES.includes(name)) return getPathFromState(state, options);
    return `/${name
      .replace(/_PAGE$/, '')
      .toLowerCase()
      .replaceAll('_', '-')}`;
  },
});
