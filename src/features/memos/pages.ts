import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.MEMO_WRITE_PAGE]: undefined;
      [ScreenName.MEMO_CONFIRM_PAGE]: { id: string; author: string; text: string };
      [ScreenName.COUPLE_MEMO_LIST_PAGE]: undefined;
      [ScreenName.COUPLE_MEMO_DETAIL_PAGE]: { startMemoId?: string } | undefined;
      [ScreenName.TIME_CAPSULE_DETAIL_PAGE]: { id: string; shouldRefresh?: boolean };
    }
  }
}

export const pages: Pages = {
  [ScreenName.MEMO_WRITE_PAGE]: {
    page: branch(async () => (await import('./write/MemoWritePage')).MemoWritePage),
    openedFrom: [ScreenName.SHOP_PAGE],
  },
  [ScreenName.MEMO_CONFIRM_PAGE]: {
    page: branch(async () => (await import('./write/MemoConfirmPage')).MemoConfirmPage),
    openedFrom: [ScreenName.MEMO_WRITE_PAGE],
  },
  [ScreenName.COUPLE_MEMO_LIST_PAGE]: {
    page: branch(async () => (await import('./list/CoupleMemoListPage')).CoupleMemoListPage),
    openedFrom: [ScreenName.COUPLE_PROFILE_PAGE],
  },
  [ScreenName.COUPLE_MEMO_DETAIL_PAGE]: {
    page: branch(async () => (await import('./pager/CoupleMemoDetailPage')).CoupleMemoDetailPage),
    openedFrom: [ScreenName.COUPLE_MEMO_LIST_PAGE],
  },
  [ScreenName.TIME_CAPSULE_DETAIL_PAGE]: {
    page: branch(
      async () => (await import('./letters/TimeCapsuleDetailPage')).TimeCapsuleDetailPage,
    ),
    openedFrom: [ScreenName.COUPLE_MEMO_LIST_PAGE],
  },
};
