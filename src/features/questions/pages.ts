import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import type { Inside } from '#/app/routes/params';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [NavigatorName.QNA_STACK]: Inside<
        | typeof ScreenName.QNA_SWIPE_LIST_PAGE
        | typeof ScreenName.QNA_ANSWER_PAGE
        | typeof ScreenName.QNA_COMMENT_PAGE
      >;
      /** A question that `isLoaded` stands in the list as far as that has been loaded. */
      [ScreenName.QNA_SWIPE_LIST_PAGE]: { startQnaId?: string; isLoaded?: boolean } | undefined;
      [ScreenName.QNA_ANSWER_PAGE]: { qnaId: string };
      [ScreenName.QNA_COMMENT_PAGE]: { qnaId: string; shouldRefresh?: boolean };
    }
  }
}

/** Its own pages stand in `QnaStackNavigator`. */
export const pages: Pages = {
  [NavigatorName.QNA_STACK]: {
    page: branch(async () => (await import('./QnaStackNavigator')).QnaStackNavigator),
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.QNA_LIST_PAGE, ScreenName.HISTORY_LIST_PAGE],
  },
};
