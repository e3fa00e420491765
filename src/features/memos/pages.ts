import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.MEMO_WRITE_PAGE]: object | undefined;
      [ScreenName.MEMO_CONFIRM_PAGE]: object | undefined;
      [ScreenName.COUPLE_MEMO_LIST_PAGE]: object | undefined;
      [ScreenName.COUPLE_MEMO_DETAIL_PAGE]: object | undefined;
      [ScreenName.TIME_CAPSULE_DETAIL_PAGE]: object | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.MEMO_WRITE_PAGE]: { title: 'sp0801.memo' },
  [ScreenName.MEMO_CONFIRM_PAGE]: { title: 'sp0801.memo' },
  [ScreenName.COUPLE_MEMO_LIST_PAGE]: { title: 'sp0801.memo' },
  [ScreenName.COUPLE_MEMO_DETAIL_PAGE]: { title: 'sp0801.memo' },
  [ScreenName.TIME_CAPSULE_DETAIL_PAGE]: { title: 'sp0801.memo' },
};
