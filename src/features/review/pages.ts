import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.REVIEW_PAGE]: undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.REVIEW_PAGE]: {
    page: branch(async () => (await import('./ReviewPage')).ReviewPage),
    options: { presentation: 'transparentModal', animation: 'none' },
    openedFrom: [ScreenName.QNA_SWIPE_LIST_PAGE, ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE],
  },
};
