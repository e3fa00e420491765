import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type Params, usePageParams } from '#/app/routes/params';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';

type ShopNavigation = NavigationProp<Params, typeof ScreenName.SHOP_PAGE>;

/** The shop's tab, to read and to turn from anywhere inside the shop. A link may name one that there isn't. */
export const useShopTab = () => {
  const navigation = useNavigation<ShopNavigation>();
  const { tab } = usePageParams(ScreenName.SHOP_PAGE);
  return {
    tab: Object.hasOwn(ShopPageTabName, tab) ? tab : ShopPageTabName.STYLE,
    turnTo: (next: ShopPageTabName) => navigation.setParams({ tab: next }),
  };
};
