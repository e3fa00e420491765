import { FROM_THE_SIDE, type Pages } from '../../app/routes/pages';
import { ScreenName, type ShopPageTabName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SHOP_PAGE]: { tab: ShopPageTabName } | undefined;
      [ScreenName.GOLD_PURCHASE_PAGE]: { isDiscountMode: boolean };
    }
  }
}

export const pages: Pages = {
  [ScreenName.SHOP_PAGE]: { title: 'sp1402.buy', options: FROM_THE_SIDE },
  [ScreenName.GOLD_PURCHASE_PAGE]: { title: 'sp1001.title' },
};
