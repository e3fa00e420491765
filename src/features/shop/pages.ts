import { branch } from '#/app/routes/branch';
import { FROM_THE_SIDE, type Pages } from '#/app/routes/pages';
import { ScreenName, type ShopPageTabName } from '#/app/routes/routeNames';
import type { StorePurchase } from '#/platform/purchases';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SHOP_PAGE]: {
        /** The one that is shown. The shop changes it with each turn. */
        tab: ShopPageTabName;
        prevPage?: string;
        /** Paid elsewhere and still to be finished. */
        pendingPurchase?: StorePurchase;
      };
      [ScreenName.GOLD_PURCHASE_PAGE]: {
        isDiscountMode: boolean;
        prevPage?: string;
        pendingPurchase?: StorePurchase;
      };
    }
  }
}

export const pages: Pages = {
  [ScreenName.SHOP_PAGE]: {
    page: branch(async () => (await import('./ShopPage')).ShopPage),
    options: FROM_THE_SIDE,
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.COUPLE_PROFILE_PAGE, ScreenName.PET_EVOLVE_PAGE],
  },
  [ScreenName.GOLD_PURCHASE_PAGE]: {
    page: branch(async () => (await import('./gold/GoldPurchasePage')).GoldPurchasePage),
    openedFrom: [ScreenName.SHOP_PAGE, ScreenName.COUPLE_PROFILE_PAGE, ScreenName.OBJET_SHOP_PAGE],
  },
};
