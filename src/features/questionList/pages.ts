import { FROM_THE_SIDE, type Pages } from '../../app/routes/pages';
import type { Inside } from '../../app/routes/params';
import { NavigatorName, ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.QNA_BOOKMARK_LIST_PAGE]: object | undefined;
      [ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE]: object | undefined;
      [ScreenName.QNA_LIST_PAGE]: undefined;
      [NavigatorName.QNA_TAB]: Inside<typeof ScreenName.QNA_LIST_PAGE>;
    }
  }
}

export const pages: Pages = {
  [ScreenName.QNA_BOOKMARK_LIST_PAGE]: { title: 'home.tabQuestions', options: FROM_THE_SIDE },
  [ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE]: { title: 'home.tabQuestions' },
};

/** The second tab. */
export const questionListPages: Pages = {
  [ScreenName.QNA_LIST_PAGE]: { title: 'home.tabQuestions' },
};
