/*
 * Runs the drawing of an outfit from loading the wardrobe to showing the result. useDraw holds the
 * course of a draw, and Draw picks a view by its state: pending, proceeding or finished. From the
 * result the couple can open an offer for another draw, which leads to a new draw or to the shop
 * if pebbles are short. The completion and failure popups hang on flags of useDraw and can lie
 * over whichever view is showing.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment, useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate } from 'relay-runtime';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import type { PetSkinBundleInfoFragment$key } from '#/__generated__/PetSkinBundleInfoFragment.graphql';
import type { PetSkinInfoFragment$key } from '#/__generated__/PetSkinInfoFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { resetToHome } from '#/app/routes/openPages';
import { usePageParams } from '#/app/routes/params';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { replace } from '#/app/routes/stackActions';
import { usePrefetchedSheet } from '#/features/petSkins/usePrefetchedSheet';
import { WardrobeLoader } from '#/features/petSkins/WardrobeLoader';
import { MineralSubHeader } from '#/features/purse/MineralSubHeader';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { petInfoFragment } from '#/operations/pet/Pet';
import { petskinInfoFragment } from '#/operations/petSkin/PetSkin';
import { petSkinBundleInfoFragment } from '#/operations/petSkinBundle/PetSkinBundle';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupView } from '#/ui/popups/PopupView';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { plainIdOf } from '#/utils/plainIdOf';
import { stringUtil } from '#/utils/stringUtil';
import { GachaPendingTemplate } from './GachaPendingTemplate';
import { GachaProceedingTemplate } from './GachaProceedingTemplate';
import { GachaResultTemplate } from './GachaResultTemplate';
import { PetSkinBundleCompletionPopup } from './PetSkinBundleCompletionPopup';
import { PetSkinGachaPopup } from './PetSkinGachaPopup';
import { useDraw } from './useDraw';

/**
 * Fades in the result together with its header. The popups are outside the faded view and are not
 * slowed by it.
 */
const RESULT_FADE_MS = 2_000;

/** The couple draws an outfit from a wardrobe. */
export function PetSkinGachaPage() {
  const { bundleId } = usePageParams(ScreenName.PET_SKIN_GACHA_PAGE);
  return (
    <BackgroundImageView>
      <SuspenseOrganizer isWholePage>
        <WardrobeLoader bundleId={bundleId}>
          {(bundle, couple) => <Draw bundleKey={bundle} couple={couple} />}
        </WardrobeLoader>
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

type Props = {
  bundleKey: PetSkinBundleInfoFragment$key;
  couple: NonNullable<CoupleQuery['response']['couple']>;
};

/**
 * Mounted once both records are there, so the cost, the balance and the pet's name can be read
 * without waiting. Through their fragments they also follow later changes in the store.
 */
function Draw({ bundleKey, couple }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const environment = useRelayEnvironment();
  const { bundleId } = usePageParams(ScreenName.PET_SKIN_GACHA_PAGE);
  const { title, pebbleCost } = useFragment(petSkinBundleInfoFragment, bundleKey);
  const { pebble } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { petName } = useFragment<PetInfoFragment$key>(petInfoFragment, couple.activePet.pet);
  const [isOffered, setIsOffered] = useState(false);
  const draw = useDraw(bundleId);
  // Null until a draw has brought an outfit. The sheet fetched ahead is status1, the same one the
  // result view draws, so the two must be changed together.
  const drawn = useFragment<PetSkinInfoFragment$key>(petskinInfoFragment, draw.outfit);
  // It steps out as soon as the wardrobe stands open.
  usePrefetchedSheet(drawn?.spriteDetailStatus.status1);
  // Analytics gets the plain id, while useDraw and the loader work with the id from the route.
  const rawBundleId = plainIdOf(bundleId);

  // Opens the popup and draws nothing yet. The result stays behind it, so cancelling returns
  // there.
  const offer = () => {
    setIsOffered(true);
    track(EventKey.PETSKIN_PURCHASE_POPUP_PAGEVIEW, {
      bundle_id: rawBundleId,
      current_screen: 'PetSkinResultPage',
    });
  };
  // Closes the offer before the next draw begins, so that it does not cover the wardrobe.
  const startAgain = () => {
    setIsOffered(false);
    draw.startAgain();
    track(EventKey.PETSKIN_SHOP_PAGE_GACHA_REQUEST);
  };
  // Marks the stored wardrobe list as stale before going home, so that a later query for it does
  // not settle for the old data. If the list was not loaded, the optional call does nothing.
  const leaveAfterFailure = () => {
    // The wardrobe may be sold no more.
    commitLocalUpdate(environment, (store) =>
      store.getRoot().getLinkedRecord('petSkinBundles')?.invalidateRecord(),
    );
    resetToHome();
  };

  // While proceeding, the header has no button to leave. A finished draw also needs its outfit
  // before the result is shown. More pebbles are needed just when the balance is below the cost:
  // with a cost of 50, 49 asks for more and 50 is enough. An empty pet name falls back to the
  // placeholder just as a missing one does, because of ||.
  return (
    <>
      {draw.state === 'pending' && (
        <>
          <SubHeader
            title={LOGOTYPES.PAIRLO_LOGO}
            rightIcon={ICONS.LEAVE}
            onPressRight={() => navigation.goBack()}
          />
          <GachaPendingTemplate disabled={draw.isInFlight} onPressImage={draw.draw} />
        </>
      )}
      {draw.state === 'proceeding' && (
        <>
          <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
          <GachaProceedingTemplate data={draw.outfit} />
        </>
      )}
      {draw.state === 'finished' && draw.outfit && (
        <OpacityAnimatedView duration={RESULT_FADE_MS}>
          <MineralSubHeader couple={couple} />
          <GachaResultTemplate
            petSkinBundleId={rawBundleId}
            fragmentKey={draw.outfit}
            hasAllSkins={draw.isComplete}
            petSkinBundleCost={pebbleCost}
            onClose={() => navigation.goBack()}
            onRetry={offer}
          />
        </OpacityAnimatedView>
      )}
      <PetSkinGachaPopup
        title={title}
        isVisible={isOffered}
        gachaCost={pebbleCost}
        isMoreMineralNeeded={pebble < pebbleCost}
        onPressCancel={() => setIsOffered(false)}
        onPressConfirm={startAgain}
        onPressMoreMineral={() => {
          // The offer is closed before the page is exchanged.
          setIsOffered(false);
          // Replacing puts the shop in this page's place in the stack, so going back from it does
          // not lead to the old result.
          navigation.dispatch(
            replace(ScreenName.SHOP_PAGE, {
              prevPage: 'pet_skin_gacha_page',
              tab: ShopPageTabName.MINERAL,
            }),
          );
        }}
      />
      <PetSkinBundleCompletionPopup
        bundleTitle={stringUtil.sanitize(title)}
        petName={petName || t('sp0309.placeholder')}
        isVisible={draw.isCompletionShown}
        onPressConfirm={draw.endCompletion}
      />
      <PopupView label={t('petSkin.gachaErrorTitle')} visible={draw.hasFailed}>
        <ConfirmPopupBox
          title={t('petSkin.gachaErrorTitle')}
          description={t('petSkin.gachaErrorDesc')}
          onPressConfirm={leaveAfterFailure}
        />
      </PopupView>
    </>
  );
}
