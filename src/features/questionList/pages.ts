/*
 * Registers the two bookmark pages and declares the parameters of this feature's routes. The
 * global declaration is what lets navigate calls be type-checked, and the dynamic imports keep the
 * pages' code from being loaded along with this table.
 */
import { branch } from '#/app/routes/branch';
import { FROM_THE_SIDE, type Pages } from '#/app/routes/pages';
import type { Inside } from '#/app/routes/params';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.QNA_BOOKMARK_LIST_PAGE]: undefined;
      /**
       * Both the object and its id are optional, so the page has to cope with either missing.
       */
      [ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE]: { startQnaId?: string } | undefined;
      [ScreenName.QNA_LIST_PAGE]: undefined;
      [NavigatorName.QNA_TAB]: Inside<typeof ScreenName.QNA_LIST_PAGE>;
    }
  }
}

export const pages: Pages = {
  [ScreenName.QNA_BOOKMARK_LIST_PAGE]: {
    page: branch(async () => (await import('./bookmarks/BookmarkListPage')).BookmarkListPage),
    options: FROM_THE_SIDE,
    openedFrom: [ScreenName.QNA_LIST_PAGE, ScreenName.QNA_SWIPE_LIST_PAGE],
  },
  [ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE]: {
    page: branch(
      async () => (await import('./bookmarks/BookmarkSwipableListPage')).BookmarkSwipableListPage,
    ),
    openedFrom: [ScreenName.QNA_BOOKMARK_LIST_PAGE],
  },
};
