/*
 * Connects one recommended piece with its tile and its two popups. A press opens the offer or, for
 * an owned piece, the popup that says so. From the offer the user goes on to the purchase page or,
 * when short of pebbles, to the mineral tab of the shop. Nothing is bought here. Piece and couple
 * are read as Relay fragments, so a change of ownership or balance in the store renders the tile
 * anew.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { OwnedObjet } from '#/features/petRoom/offer/OwnedObjet';
import { trackObjet } from '#/features/petRoom/trackObjet';
import { useCommonPicture } from '#/features/petRoom/useCommonPicture';
import { ResourcesLink } from '#/features/purse/ResourcesLink';
import { useTurnShop } from '#/features/shop/useShopTab';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { objetItemFragment } from '#/operations/objet/Objet';
import { PopupModal } from '#/ui/popups/PopupModal';
import { ObjetPurchasePopupBoxForTest } from './ObjetPurchasePopupBoxForTest';
import { RecommendedObjetBox } from './RecommendedObjetBox';

/**
 * Names this page both to analytics and to the screens opened from here.
 */
const SCREEN = 'ShopPage';

/** A piece to buy. Once bought it stays and says where it is. */
export function RecommendedObjetItemOrganizer({
  objetFragmentKey,
}: {
  objetFragmentKey: ObjetItemFragment$key;
}) {
  const navigation = useNavigation();
  const turnShop = useTurnShop();
  const { pebble } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const objet = useFragment(objetItemFragment, objetFragmentKey);
  const { hasOwned, price, position, title, description, theme } = objet;
  const source = useCommonPicture(objet.image);
  // An unknown balance counts as too little. With a price of 30, a balance of 30 is enough and 29
  // is not.
  const isPebblesLacked = pebble == null || pebble < price;

  // One value for both popups, so they can't be open together; undefined means that neither is.
  const [popup, setPopup] = useState<'offer' | 'owned'>();
  const close = () => setPopup(undefined);
  const open = () => {
    setPopup(hasOwned ? 'owned' : 'offer');
    // Only the offer counts as a view of the purchase popup; looking at an owned piece isn't
    // tracked here.
    if (!hasOwned)
      trackObjet(EventKey.OBJET_PURCHASE_POPUP_PAGEVIEW, objet, { current_screen: SCREEN });
  };

  return (
    <>
      <RecommendedObjetBox
        title={title}
        source={source}
        price={price}
        hasOwned={hasOwned}
        onPress={open}
      />
      <PopupModal visible={popup === 'offer'} label={title} onBack={close}>
        <ObjetPurchasePopupBoxForTest
          mainTitle={title}
          themeTitle={theme.title}
          objetPosition={position}
          source={source}
          description={description}
          amount={price}
          isPebblesLacked={isPebblesLacked}
          onClose={close}
          onConfirm={() => {
            // The popup hangs on this component's state, not on the route, so navigating alone
            // wouldn't close it.
            close();
            // Hands over the fragment key, not the fields read here, so the next page can read the
            // piece from the Relay store itself.
            navigation.navigate(ScreenName.OBJET_PURCHASE_PAGE, {
              objetItemFragmentKey: objetFragmentKey,
              previousScreen: SCREEN,
            });
          }}
          renderExternalNavigationLink={() =>
            isPebblesLacked && (
              <ResourcesLink
                onPress={() => {
                  // Turning the tab doesn't reset the popup's state either, so it is closed first.
                  close();
                  turnShop(ShopPageTabName.MINERAL);
                }}
              />
            )
          }
        />
      </PopupModal>
      <OwnedObjet
        isVisible={popup === 'owned'}
        mainTitle={theme.title}
        title={title}
        source={source}
        description={description}
        previousScreen={SCREEN}
        onClose={close}
      />
    </>
  );
}
