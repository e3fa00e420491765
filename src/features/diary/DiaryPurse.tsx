import { useNavigation } from '@react-navigation/native';
import type { CoupleMineralFragment$key } from '#/__generated__/CoupleMineralFragment.graphql';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { MineralMainHeader } from '#/features/purse/MineralMainHeader';
import type { MainHeaderProps } from '#/ui/headers/MainHeader';

type Props = Pick<MainHeaderProps, 'rightThirdIcon'> & { couple: CoupleMineralFragment$key };

/** What the couple owns, with the ways to the shop. */
export function DiaryPurse(props: Props) {
  const navigation = useNavigation();
  const openShop = (tab: ShopPageTabName) =>
    navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab }));
  return (
    <MineralMainHeader
      {...props}
      onPressPebbleBox={() => openShop(ShopPageTabName.ITEM)}
      onPressRubyBox={() => openShop(ShopPageTabName.MINERAL)}
    />
  );
}
