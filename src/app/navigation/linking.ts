import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type InitialState,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { INTERNAL_LINK_DOMAIN, INTERNAL_LINK_PATHS as PATHS } from '#/app/routes/internalLinks';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { getInitialLink, onLink } from '#/platform/links';

type Routes = ReactNavigation.RootParamList;

/** Doesn't begin with the address of its tab. */
const own = (path: string) => ({ path, exact: true });

/** The pages that an address opens, as a tree that mirrors the navigators. */
export const LINKING_CONFIG = {
  screens: {
    [NavigatorName.TRUNK_STACK]: {
      // Below whatever an address opens, so that "back" leads home.
      initialRouteName: NavigatorName.MAIN_TAB,
      screens: {
        [NavigatorName.MAIN_TAB]: {
          screens: {
            [NavigatorName.HOME_STACK]: {
              path: PATHS.HOME,
              initialRouteName: ScreenName.HOME_PAGE,
              screens: { [ScreenName.HOME_PAGE]: '', [ScreenName.HISTORY_LIST_PAGE]: 'alarm' },
            },
            [NavigatorName.QNA_TAB]: {
              path: 'questions',
              screens: { [ScreenName.QNA_LIST_PAGE]: '' },
            },
            [ScreenName.DIARY_LIST_PAGE]: 'diary-tab',
            [NavigatorName.CALENDAR_STACK]: {
              path: 'kinlog',
              screens: {
                [ScreenName.CALENDAR_MONTH_PAGE]: own(PATHS.CALENDAR),
                [ScreenName.KINLOG_TIMELINE_PAGE]: own(PATHS.KINLOG_TIMELINE),
                [ScreenName.KINLOG_CALENDAR_PAGE]: own(PATHS.KINLOG_CALENDAR),
              },
            },
            [NavigatorName.SETTING_STACK]: {
              path: 'couple-profile',
              initialRouteName: ScreenName.COUPLE_PROFILE_PAGE,
              screens: {
                [ScreenName.COUPLE_PROFILE_PAGE]: '',
                [ScreenName.COUPLE_INFO_PAGE]: own(PATHS.COUPLE),
                [ScreenName.COUPLE_CONNECTION_INFO_PAGE]: 'connection',
                [ScreenName.SETTING_PAGE]: 'settings',
                [ScreenName.SYSTEM_INFO_PAGE]: 'about',
                [ScreenName.LANGUAGE_PAGE]: 'language',
                [ScreenName.NOTIFICATION_SETTING_PAGE]: 'notifications',
                [ScreenName.CS_CATEGORY_PAGE]: 'support',
                [ScreenName.DATA_REFRESH_PAGE]: own(PATHS.REFRESH),
                [ScreenName.ITEM_STORAGE_PAGE]: own(PATHS.ITEM),
              },
            },
          },
        },
        [ScreenName.QNA_BOOKMARK_LIST_PAGE]: 'bookmarks',
        [ScreenName.DIARY_LIST_PAGE]: 'diary',
        [ScreenName.PET_SPACE_CUSTOM_PAGE]: PATHS.SPACE_CUSTOM,
        [ScreenName.SHOP_PAGE]: PATHS.SHOP,
        [ScreenName.COUPLE_MEMO_LIST_PAGE]: PATHS.MEMO,
        [ScreenName.INVITATION_PAGE]: PATHS.INVITATION,
        [ScreenName.PET_SKIN_CUSTOM_PAGE]: PATHS.SKIN_CUSTOM,
        [ScreenName.ITEM_STORAGE_PAGE]: 'bag',
      },
    },
  } as PathConfigMap<Routes>,
};

type Screens = { [name: string]: string | { screens?: Screens } };

/** Of what is open, the topmost page that an address can open. */
const findLinked = (
  state: InitialState | undefined,
  screens: Screens = {},
): InitialState | undefined => {
  const open = state?.routes.slice(0, (state.index ?? state.routes.length) + 1);
  const route = open?.findLast(({ name }) => name in screens);
  if (!route) return undefined;
  const page = screens[route.name];
  const inner = typeof page === 'object' ? findLinked(route.state, page.screens) : undefined;
  return { routes: [{ name: route.name, params: route.params, state: inner }] };
};

/** Parts the address of a page from the name of what lies above it, which no address opens. */
const ABOVE = '/-/';

/** After a reload, the page is there whose address it is. */
export const readAddress: typeof getStateFromPath = (path, options) =>
  getStateFromPath(path.split(ABOVE)[0] || '/', options);

/** An address says where one is, not how one came there. */
export const writeAddress: typeof getPathFromState = (state, options) => {
  const { name = '' } = findFocusedRoute(state) ?? {};
  const shortName = name.replace(/_(PAGE|STACK|TAB)$/, '');
  const above = shortName.toLowerCase().replaceAll('_', '-');
  const linked = findLinked(state, options?.screens as Screens);
  if (!linked) return `/${above}`;
  const address = getPathFromState(linked, options).split('?')[0] ?? '';
  return findFocusedRoute(linked)?.name === name ? address : address + ABOVE + above;
};

/** Without an active user no address opens anything. */
export const linkingFor = (isActiveUser: boolean): LinkingOptions<Routes> => ({
  prefixes: [INTERNAL_LINK_DOMAIN, EXTERNAL_LINK.HOMEPAGE],
  getInitialURL: getInitialLink,
  subscribe: onLink,
  config: isActiveUser ? LINKING_CONFIG : { screens: {} },
  getStateFromPath: readAddress,
  getPathFromState: writeAddress,
});
