import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type Params, usePageParams } from '#/app/routes/params';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';

type ShopNavigation = NavigationProp<Params, typeof ScreenName.SHOP_PAGE>;

/** Turns the shop to another tab, from anywhere inside it. */
export const useTurnShop = () => {
  const navigation = useNavigation<ShopNavigation>();
  return (tab: ShopPageTabName) => navigation.setParams({ tab });
};

/** The shop's tab. A link may name one that there isn't. */
export const useShopTab = () => {
  const { tab } = usePageParams(ScreenName.SHOP_PAGE);
  return {
    tab: Object.hasOwn(ShopPageTabName, tab) ? tab : ShopPageTabName.STYLE,
    turnTo: useTurnShop(),
  };
};
