import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ITEM_STORAGE_PAGE]: undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.ITEM_STORAGE_PAGE]: {
    page: branch(async () => (await import('./ItemStoragePage')).ItemStoragePage),
    openedFrom: [ScreenName.COUPLE_PROFILE_PAGE, ScreenName.HISTORY_LIST_PAGE],
  },
};
