/*
 * Registers the diary's four screens, with the parameters that each takes and the screens from
 * which it is opened. The page modules are imported inside functions, so this table can be read
 * without loading them. List, detail and delivery also pass through withStory, which holds the
 * component back until the story texts have been asked for; the draw page goes without.
 */
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import { withStory } from './withStory';

/**
 * Merges into React Navigation's own parameter list, so that navigate calls are type-checked
 * against these shapes; undefined stands for a screen without parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DIARY_LIST_PAGE]: undefined;
      [ScreenName.DIARY_DETAIL_PAGE]: {
        selectedChapterNumber: number;
        selectedOrderNumber: number;
      };
      [ScreenName.DIARY_DRAW_PAGE]: { drawType: string };
      [ScreenName.DIARY_DELIVERY_PAGE]: {
        diaryId: string;
        chapterNumber: number;
        orderNumber: number;
        level: number;
        openedNewChapterNumber: number | null;
      };
    }
  }
}

/** Also a main tab, as long as there is none for Kinlog. */
export const DiaryListPage = branch(
  withStory(async () => (await import('./list/DiaryListPage')).DiaryListPage),
);

export const pages: Pages = {
  [ScreenName.DIARY_LIST_PAGE]: {
    page: DiaryListPage,
    openedFrom: [ScreenName.COUPLE_PROFILE_PAGE],
  },
  [ScreenName.DIARY_DETAIL_PAGE]: {
    page: branch(withStory(async () => (await import('./pager/DiaryDetailPage')).DiaryDetailPage)),
    openedFrom: [ScreenName.DIARY_LIST_PAGE],
  },
  [ScreenName.DIARY_DRAW_PAGE]: {
    page: branch(async () => (await import('./draw/DiaryDrawPage')).DiaryDrawPage),
    openedFrom: [ScreenName.SHOP_PAGE],
  },
  [ScreenName.DIARY_DELIVERY_PAGE]: {
    page: branch(
      withStory(async () => (await import('./draw/DiaryDeliveryPage')).DiaryDeliveryPage),
    ),
    openedFrom: [ScreenName.DIARY_DRAW_PAGE],
  },
};
