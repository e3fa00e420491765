import { useNavigation } from '@react-navigation/native';
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { useCouple } from '#/app/session/useCouple';
import { MineralMainHeader } from '#/features/purse/MineralMainHeader';
import { MainHeader } from '#/ui/headers/MainHeader';
import { ICONS } from '#/ui/pictures/icons';

/** What the couple owns, and the way out. */
export function ItemStorageHeaderOrganizer() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const rightThirdIcon = {
    source: ICONS.LEAVE,
    label: t('common.close'),
    onPress: () => navigation.goBack(),
  };
  return (
    <Suspense
      fallback={<MainHeader pebbleAmount={0} rubyAmount={0} rightThirdIcon={rightThirdIcon} />}
    >
      <LoadedHeader rightThirdIcon={rightThirdIcon} />
    </Suspense>
  );
}

type Props = Pick<Parameters<typeof MainHeader>[0], 'rightThirdIcon'>;

function LoadedHeader(props: Props) {
  const navigation = useNavigation();
  const couple = useCouple();
  const openShop = (tab: ShopPageTabName) =>
    navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab }));
  return (
    <MineralMainHeader
      {...props}
      couple={couple}
      onPressPebbleBox={() => openShop(ShopPageTabName.STYLE)}
      onPressRubyBox={() => openShop(ShopPageTabName.MINERAL)}
    />
  );
}
