import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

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
  [ScreenName.HISTORY_LIST_PAGE]: { title: 'sp0801.notice' },
};
