/*
 * Shows the couple's balance above the wardrobe, with a way back and a shortcut to the outfits
 * page. The outer component supplies its own Suspense boundary, so while the header's data loads,
 * only the header falls back and the page around it is left alone.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import type { UserNotiDataQuery } from '#/__generated__/UserNotiDataQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { MineralSubHeader } from '#/features/purse/MineralSubHeader';
import { userNotiDataQuery } from '#/operations/user/User';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';

/** What the couple can spend, and the way to what it owns. */
export function PetSkinShopHeader() {
  const navigation = useNavigation();
  // Shared by the fallback and the loaded header, so one can go back before the balance has
  // arrived.
  const back = { backIcon: ICONS.BACK, onPressBackIcon: () => navigation.goBack() };
  return (
    <Suspense fallback={<SubHeader title="" pebbleAmount={0} rubyAmount={0} {...back} />}>
      <LoadedHeader {...back} />
    </Suspense>
  );
}

type Back = Pick<ComponentProps<typeof SubHeader>, 'backIcon' | 'onPressBackIcon'>;

function LoadedHeader(back: Back) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const couple = useCouple();
  // Only decides the icon: a missing userStatus counts as nothing new and gives the plain one.
  const { userStatus } = useLazyLoadQuery<UserNotiDataQuery>(userNotiDataQuery, {});
  return (
    <MineralSubHeader
      couple={couple}
      {...back}
      rightIcon={userStatus?.isNewPetSkin ? ICONS.CLOTH_NEW : ICONS.CLOTH}
      rightLabel={t('home.outfits')}
      onPressRight={() =>
        navigation.navigate(ScreenName.PET_SKIN_CUSTOM_PAGE, {
          prevPage: ScreenName.PET_SKIN_SHOP_PAGE,
        })
      }
    />
  );
}
