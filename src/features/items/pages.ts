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
  [ScreenName.ITEM_STORAGE_PAGE]: { title: 'sp0801.storage' },
};
