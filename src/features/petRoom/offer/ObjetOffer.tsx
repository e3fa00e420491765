import { useNavigation } from '@react-navigation/native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useCommonPicture } from '#/features/petRoom/useCommonPicture';
import { ResourcesLink } from '#/features/purse/ResourcesLink';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { objetItemFragment } from '#/operations/objet/Objet';
import { PopupModal } from '#/ui/popups/PopupModal';
import { ObjetPurchasePopupBox } from './ObjetPurchasePopupBox';
import { objetOffer } from './objetOffer';

type Props = {
  objetFragmentKey: ObjetItemFragment$key;
  /** How the piece's theme is sold. */
  eventType?: string;
  /** For analytics. */
  previousScreen: string;
  isVisible: boolean;
  /** On a press beside it, too. */
  closesBeside?: boolean;
  onClose: () => void;
};

/** Asks whether the couple wants a piece that it doesn't own, and leads to where it is bought. */
export function ObjetOffer({
  objetFragmentKey,
  eventType,
  previousScreen,
  isVisible,
  closesBeside,
  onClose,
}: Props) {
  const navigation = useNavigation();
  const objet = useFragment(objetItemFragment, objetFragmentKey);
  const source = useCommonPicture(objet.image);
  const { pebble } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const isGold = useGlobalStore((state) => state.isPremiumCouple);
  const { amount, isPebblesLacked } = objetOffer({ price: objet.price, eventType, isGold, pebble });

  return (
    <PopupModal
      visible={isVisible}
      label={objet.title}
      onBack={onClose}
      closesBeside={closesBeside}
    >
      <ObjetPurchasePopupBox
        mainTitle={objet.theme.title}
        title={objet.title}
        description={objet.description}
        source={source}
        amount={amount}
        isPebblesLacked={isPebblesLacked}
        onClose={onClose}
        onConfirm={() => {
          onClose();
          navigation.navigate(ScreenName.OBJET_PURCHASE_PAGE, {
            objetItemFragmentKey: objetFragmentKey,
            previousScreen,
          });
        }}
        renderExternalNavigationLink={() =>
          isPebblesLacked && (
            <ResourcesLink
              onPress={() => {
                onClose();
                navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab: ShopPageTabName.MINERAL }));
              }}
            />
          )
        }
      />
    </PopupModal>
  );
}
