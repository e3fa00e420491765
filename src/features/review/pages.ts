import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.REVIEW_PAGE]: object | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.REVIEW_PAGE]: { title: 'home.tabQuestions' },
};
