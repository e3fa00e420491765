/*
 * Shows one wardrobe as a grid of outfits with a draw button beneath it. The route's bundleId goes
 * to the loader, which hands the bundle and the couple to Wardrobe as fragment keys. From there
 * two pieces of local state drive two popups: a pressed card opens the preview, and the draw
 * button opens the offer. The offer leads to the draw itself, to the mineral shop, or back to the
 * grid.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { PetSkinBundleShopFragment$key } from '#/__generated__/PetSkinBundleShopFragment.graphql';
import type { PetSkinInfoFragment$key } from '#/__generated__/PetSkinInfoFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { usePageParams } from '#/app/routes/params';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { PetSkinGachaPopup } from '#/features/petSkins/draw/PetSkinGachaPopup';
import { PetSkinPreviewPopup } from '#/features/petSkins/PetSkinPreviewPopup';
import { WardrobeLoader } from '#/features/petSkins/WardrobeLoader';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { petSkinBundleShopFragment } from '#/operations/petSkinBundle/PetSkinBundle';
import { LongList } from '#/ui/lists/LongList';
import { Typography } from '#/ui/text/Typography';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { plainIdOf } from '#/utils/plainIdOf';
import { BundleBlock } from './BundleBlock';
import { BundleItemBox } from './BundleItemBox';
import { GachaButton } from './GachaButton';
import { PetSkinShopHeader } from './PetSkinShopHeader';
import { PetSkinShopPageSkeleton } from './PetSkinShopPageSkeleton';

/** One wardrobe, and what a draw from it can bring. */
export function PetSkinShopPage() {
  const { bundleId } = usePageParams(ScreenName.PET_SKIN_SHOP_PAGE);
  return (
    <BackgroundImageView>
      <SuspenseOrganizer fallback={<PetSkinShopPageSkeleton />} isWholePage>
        <PetSkinShopHeader />
        <WardrobeLoader bundleId={bundleId}>
          {(bundle, couple) => <Wardrobe bundleKey={bundle} coupleKey={couple} />}
        </WardrobeLoader>
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

type Props = {
  bundleKey: PetSkinBundleShopFragment$key;
  coupleKey: CoupleInfoFragment$key;
};

/**
 * Reads the bundle and the balance and owns the state of both popups. It must stay inside the
 * loader, which provides the two keys.
 */
function Wardrobe({ bundleKey, coupleKey }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The id is kept as the route gave it, because the draw page receives the same one; only
  // tracking uses the plain form.
  const { bundleId } = usePageParams(ScreenName.PET_SKIN_SHOP_PAGE);
  const bundle = useFragment(petSkinBundleShopFragment, bundleKey);
  const { pebble } = useFragment(coupleInfoFragment, coupleKey);
  // The chosen outfit doubles as the preview's visibility: null means closed, so the two can't
  // disagree.
  const [chosen, setChosen] = useState<PetSkinInfoFragment$key | null>(null);
  const [isOffered, setIsOffered] = useState(false);

  // State keeps the first value, so the effect below reports one entry per mount even if the
  // route's id changes later.
  const [firstId] = useState(plainIdOf(bundleId));
  useEffect(() => {
    track(EventKey.PETSKIN_SHOP_ENTER, { bundle_id: firstId });
  }, [firstId]);

  // The view of the popup is tracked here, where it is opened, and so once for each press of the
  // button rather than on each render.
  const offer = () => {
    setIsOffered(true);
    track(EventKey.PETSKIN_PURCHASE_POPUP_PAGEVIEW, {
      bundle_id: plainIdOf(bundle.id),
      current_screen: 'PetSkinShopPage',
    });
  };

  // Cards are keyed by position, which stays unique even if an outfit occurs twice. With all
  // outfits owned, the bar explains it and the draw button is disabled. The popup's check is
  // strict: a balance of 240 is enough for a cost of 240, while 239 asks for more minerals.
  return (
    <>
      <LongList
        data={bundle.items}
        numColumns={4}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyExtractor={(_, index) => `${index}`}
        ListHeaderComponent={<BundleBlock bundle={bundle} />}
        renderItem={({ item }) => <BundleItemBox fragmentKey={item} onPress={setChosen} />}
      />
      <View style={styles.bar}>
        {bundle.hasAllSkins && (
          <Typography variant="body2Regular">{t('petSkin.hasAllBundleItemDesc')}</Typography>
        )}
        <GachaButton
          cost={bundle.pebbleCost}
          originalCost={bundle.originalPebbleCost}
          disabled={bundle.hasAllSkins}
          onPress={offer}
        />
      </View>
      <PetSkinPreviewPopup
        fragmentKey={chosen}
        isVisible={chosen !== null}
        onPressConfirm={() => setChosen(null)}
      />
      <PetSkinGachaPopup
        title={bundle.title}
        isVisible={isOffered}
        gachaCost={bundle.pebbleCost}
        isMoreMineralNeeded={pebble < bundle.pebbleCost}
        onPressCancel={() => setIsOffered(false)}
        onPressConfirm={() => {
          // Closed before leaving, since this page can stay mounted beneath the next one and would
          // otherwise still show the popup on return.
          setIsOffered(false);
          navigation.navigate(ScreenName.PET_SKIN_GACHA_PAGE, { bundleId });
        }}
        onPressMoreMineral={() => {
          // The same applies on the way to the shop: coming back with more pebbles, one finds the
          // grid and can open the offer anew.
          setIsOffered(false);
          navigation.dispatch(
            push(ScreenName.SHOP_PAGE, {
              prevPage: 'pet_skin_shop_page',
              tab: ShopPageTabName.MINERAL,
            }),
          );
        }}
      />
    </>
  );
}

const styles = { bar: { gap: 8, marginHorizontal: 50, marginTop: 8, marginBottom: 38 } } as const;
