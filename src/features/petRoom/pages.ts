/*
 * Declares the room's four screens twice: as parameter types merged into React Navigation's global
 * list, and as entries that name the component, the screens it is opened from and the options.
 * Each component sits behind a dynamic import, so its module is loaded only when that import runs.
 */
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import { branch } from '#/app/routes/branch';
import { FROM_THE_SIDE, type Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * The params may be left out altogether here, so a reader has to cope with undefined; the
       * other three screens demand theirs.
       */
      [ScreenName.PET_SPACE_CUSTOM_PAGE]: { previousScreen: string } | undefined;
      /** A theme's global id. */
      [ScreenName.OBJET_SHOP_PAGE]: { id: string; prevPage?: string };
      [ScreenName.OBJET_PREVIEW_PAGE]: { objetThemeId: string };
      [ScreenName.OBJET_PURCHASE_PAGE]: {
        /**
         * A reference into the Relay store, not an id: the purchase page reads the item through it
         * without a query of its own.
         */
        objetItemFragmentKey: ObjetItemFragment$key;
        previousScreen: string;
      };
    }
  }
}
export const pages: Pages = {
  [ScreenName.PET_SPACE_CUSTOM_PAGE]: {
    page: branch(async () => (await import('./editor/PetSpaceCustomPage')).PetSpaceCustomPage),
    openedFrom: [
      ScreenName.HOME_PAGE,
      ScreenName.HISTORY_LIST_PAGE,
      ScreenName.OBJET_SHOP_PAGE,
      ScreenName.OBJET_PURCHASE_PAGE,
      ScreenName.SHOP_PAGE,
    ],
    options: FROM_THE_SIDE,
  },
  [ScreenName.OBJET_SHOP_PAGE]: {
    page: branch(async () => (await import('./theme/ObjetShopPage')).ObjetShopPage),
    openedFrom: [ScreenName.SHOP_PAGE],
    options: FROM_THE_SIDE,
  },
  [ScreenName.OBJET_PREVIEW_PAGE]: {
    page: branch(async () => (await import('./theme/ObjetPreviewPage')).ObjetPreviewPage),
    openedFrom: [ScreenName.OBJET_SHOP_PAGE],
    options: { gestureEnabled: true },
  },
  [ScreenName.OBJET_PURCHASE_PAGE]: {
    page: branch(async () => (await import('./purchase/ObjetPurchasePage')).ObjetPurchasePage),
    openedFrom: [
      ScreenName.OBJET_SHOP_PAGE,
      ScreenName.SHOP_PAGE,
      ScreenName.PET_SPACE_CUSTOM_PAGE,
    ],
  },
};
