import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.HISTORY_LIST_PAGE]: {
        hasNewHistory?: boolean;
        hasNewOperationEventItem?: boolean;
      };
    }
  }
}

/** Above the home page, below its tab bar. */
export const pages: Pages = {
  [ScreenName.HISTORY_LIST_PAGE]: {
    page: branch(async () => (await import('./HistoryListPage')).HistoryListPage),
    openedFrom: [ScreenName.HOME_PAGE],
  },
};
