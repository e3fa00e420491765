import { type RouteProp, useRoute } from '@react-navigation/native';
import type { NavigatorName, ScreenName } from './routeNames';

declare global {
  namespace ReactNavigation {
    /** What each page is opened with. Every feature adds its own, beside its table of pages. */
    interface RootParamList {
      [NavigatorName.TRUNK_STACK]: Inside<
        Exclude<keyof ReactNavigation.RootParamList, typeof NavigatorName.TRUNK_STACK>
      >;
      [NavigatorName.MAIN_TAB]: Inside<
        | typeof NavigatorName.HOME_STACK
        | typeof NavigatorName.QNA_TAB
        | typeof NavigatorName.CALENDAR_STACK
        | typeof NavigatorName.SETTING_STACK
        | typeof ScreenName.DIARY_LIST_PAGE
      >;
      [NavigatorName.HOME_STACK]: Inside<
        typeof ScreenName.HOME_PAGE | typeof ScreenName.HISTORY_LIST_PAGE
      >;
      [NavigatorName.CALENDAR_STACK]: Inside<
        | typeof ScreenName.CALENDAR_MONTH_PAGE
        | typeof ScreenName.CALENDAR_WEEK_PAGE
        | typeof ScreenName.KINLOG_TIMELINE_PAGE
        | typeof ScreenName.KINLOG_CALENDAR_PAGE
      >;
      [ScreenName.HOME_PAGE]: undefined;
      [ScreenName.CALENDAR_MONTH_PAGE]: { notiDate?: string; notiId?: string } | undefined;
      [ScreenName.AUTH_LANDING_PAGE]: undefined;
      [ScreenName.USER_ACTIVATE_PAGE]: undefined;
    }
  }
}

export type Params = ReactNavigation.RootParamList;
export type PageName = keyof Params;

/** Opens a stack of its own on one of these pages, or on its first one. */
export type Inside<Name extends PageName> =
  | undefined
  | {
      [Page in Name]: {
        screen: Page;
        /** Whether it stands alone there; otherwise the stack's first page lies below. */
        initial?: boolean;
        /** Whether it closes what lies above it. */
        pop?: boolean;
      } & (undefined extends Params[Page] ? { params?: Params[Page] } : { params: Params[Page] });
    }[Name];

/** What the page `name` was opened with. */
export const usePageParams = <Name extends PageName>(_name: Name) =>
  useRoute<RouteProp<Record<Name, Params[Name]>, Name>>().params as Params[Name];
