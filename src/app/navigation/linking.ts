import {
  findFocusedRoute,
  getPathFromState,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { INTERNAL_LINK_DOMAIN, INTERNAL_LINK_PATHS as PATHS } from '#/app/routes/internalLinks';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { getInitialLink, onLink } from '#/platform/links';

type Routes = ReactNavigation.RootParamList;

/** The pages that an address opens, as a tree that mirrors the navigators. */
export const LINKING_CONFIG = {
  screens: {
    [NavigatorName.TRUNK_STACK]: {
      // Below whatever an address opens, so that "back" leads home.
      initialRouteName: NavigatorName.MAIN_TAB,
      screens: {
        [NavigatorName.MAIN_TAB]: {
          screens: {
            [NavigatorName.HOME_STACK]: { screens: { [ScreenName.HOME_PAGE]: PATHS.HOME } },
            // Nothing links to these tabs, but a browser that reloads comes back to them.
            [NavigatorName.QNA_TAB]: { screens: { [ScreenName.QNA_LIST_PAGE]: 'questions' } },
            [ScreenName.DIARY_LIST_PAGE]: 'diary-tab',
            [NavigatorName.CALENDAR_STACK]: {
              screens: {
                [ScreenName.CALENDAR_MONTH_PAGE]: PATHS.CALENDAR,
                [ScreenName.KINLOG_TIMELINE_PAGE]: PATHS.KINLOG_TIMELINE,
                [ScreenName.KINLOG_CALENDAR_PAGE]: PATHS.KINLOG_CALENDAR,
              },
            },
            [NavigatorName.SETTING_STACK]: {
              initialRouteName: ScreenName.COUPLE_PROFILE_PAGE,
              screens: {
                [ScreenName.COUPLE_PROFILE_PAGE]: 'couple-profile',
                [ScreenName.COUPLE_INFO_PAGE]: PATHS.COUPLE,
                [ScreenName.DATA_REFRESH_PAGE]: PATHS.REFRESH,
                [ScreenName.ITEM_STORAGE_PAGE]: PATHS.ITEM,
              },
            },
          },
        },
        [ScreenName.DIARY_LIST_PAGE]: 'diary',
        [ScreenName.PET_SPACE_CUSTOM_PAGE]: PATHS.SPACE_CUSTOM,
        [ScreenName.SHOP_PAGE]: PATHS.SHOP,
        [ScreenName.COUPLE_MEMO_LIST_PAGE]: PATHS.MEMO,
        [ScreenName.INVITATION_PAGE]: PATHS.INVITATION,
        [ScreenName.PET_SKIN_CUSTOM_PAGE]: PATHS.SKIN_CUSTOM,
      },
    },
  } as PathConfigMap<Routes>,
};

type Screens = { [name: string]: string | { screens: Screens } };
const namesIn = (screens: Screens): string[] =>
  Object.entries(screens).flatMap(([name, page]) =>
    typeof page === 'string' ? name : namesIn(page.screens),
  );
const LINKED_PAGES = namesIn(LINKING_CONFIG.screens as Screens);

/** Without an active user no address opens anything. */
export const linkingFor = (isActiveUser: boolean): LinkingOptions<Routes> => ({
  prefixes: [INTERNAL_LINK_DOMAIN, EXTERNAL_LINK.HOMEPAGE],
  getInitialURL: getInitialLink,
  subscribe: onLink,
  config: isActiveUser ? LINKING_CONFIG : { screens: {} },
  // Other pages show a name in the browser's address bar, not their parameters.
  getPathFromState(state, options) {
    const { name = '' } = findFocusedRoute(state) ?? {};
    // An address says where one is, not how one came there.
    if (LINKED_PAGES.includes(name)) return getPathFromState(state, options).split('?')[0] ?? '';
    return `/${name
      .replace(/_(PAGE|STACK|TAB)$/, '')
      .toLowerCase()
      .replaceAll('_', '-')}`;
  },
});
