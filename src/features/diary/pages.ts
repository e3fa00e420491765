import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DIARY_LIST_PAGE]: object | undefined;
      [ScreenName.DIARY_DRAW_PAGE]: object | undefined;
      [ScreenName.DIARY_DETAIL_PAGE]: object | undefined;
      [ScreenName.DIARY_DELIVERY_PAGE]: object | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.DIARY_LIST_PAGE]: { title: 'sp1101.diaryItem' },
  [ScreenName.DIARY_DRAW_PAGE]: { title: 'sp1101.diaryItem' },
  [ScreenName.DIARY_DETAIL_PAGE]: { title: 'sp1101.diaryItem' },
  [ScreenName.DIARY_DELIVERY_PAGE]: { title: 'sp1101.diaryItem' },
};
