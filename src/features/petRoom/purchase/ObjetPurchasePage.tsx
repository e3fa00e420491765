/*
 * Lets the couple buy one objet and put it in its place. The purchase is confirmed below a
 * delivery picture; once it has gone through, isBought opens either a popup or, for the position
 * SPECIAL, a view over the whole page, and both offer to close or to arrange. Two hooks send the
 * requests and report back through callbacks, which either raise that flag or leave the page. A
 * refusal, a placement and the close buttons share one guarded way out.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ObjetItemSpecialPurchasedImageSubsetFragment$key } from '#/__generated__/ObjetItemSpecialPurchasedImageSubsetFragment.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { replace } from '#/app/routes/stackActions';
import { useCouple } from '#/app/session/useCouple';
import { ObjetItemPopupBox } from '#/features/petRoom/ObjetItemPopupBox';
import { useCommonPicture } from '#/features/petRoom/useCommonPicture';
import {
  objetItemFragment,
  objetItemSpecialPurchasedImageSubsetFragment,
} from '#/operations/objet/Objet';
import { petInfoFragment } from '#/operations/pet/Pet';
import { Button } from '#/ui/buttons/Button';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { TextButton } from '#/ui/buttons/TextButton';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { PET_SPACE_SPRITES } from '#/ui/pictures/shop';
import { PopupView } from '#/ui/popups/PopupView';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { useRelativeSize } from '#/ui/theme/useRelativeSize';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { DeliveryLayout } from './DeliveryLayout';
import { SpecialObjetTemplate } from './SpecialObjetTemplate';
import { useObjetPurchase } from './useObjetPurchase';
import { usePlacement } from './usePlacement';

/** These don't come on anybody's head. */
const HEAVY: readonly string[] = [
  'LEFT_BACK_BIG',
  'RIGHT_BACK_BIG',
  'LEFT_BACK_SMALL',
  'RIGHT_BACK_SMALL',
  'SPECIAL',
];

/** Pobby brings a piece of furniture. Letting it in buys it. */
export function ObjetPurchasePage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { objetItemFragmentKey, previousScreen } = usePageParams(ScreenName.OBJET_PURCHASE_PAGE);
  // Reads the item through the reference in the params. Its data has to be in the store already,
  // as nothing on this page queries for it.
  const objet = useFragment(objetItemFragment, objetItemFragmentKey);
  const picture = useCommonPicture(objet.image);
  // The same image is read through a second fragment, for the sprite that only the special view
  // shows.
  const gift = useFragment<ObjetItemSpecialPurchasedImageSubsetFragment$key>(
    objetItemSpecialPurchasedImageSubsetFragment,
    objet.image,
  );
  const petName = usePetName();
  // Capped at 1 where it is used, so the sprite shrinks on low screens but never grows past 375: a
  // scale of 0.8 gives 300, one of 1.2 still 375.
  const { scaleV } = useRelativeSize();
  // Turns true only when the purchase has completed and is never reset, so the page can't fall
  // back to offering the same objet again.
  const [isBought, setIsBought] = useState(false);
  // Serves the buttons and the callbacks of both hooks. Without the focus check a late refusal
  // would pop whatever page is on top by then, such as the shop.
  const leave = () => {
    // The user may have left before the answer came.
    if (navigation.isFocused()) navigation.goBack();
  };
  const [buy, isBuying] = useObjetPurchase({
    objet,
    previousScreen,
    // Raises the flag and stays on the page, because arranging is offered from here.
    onBought: () => setIsBought(true),
    onRefused: leave,
  });
  // Offered only in the two views that isBought opens, so placing comes after the purchase has
  // gone through.
  const [place, isPlacing] = usePlacement({ objet, previousScreen, onPlaced: leave });

  // Picks the texts and decides which of the two views opens after the purchase; their conditions
  // exclude each other.
  const isGift = objet.position === 'SPECIAL';
  // Picks the delivery sprite only. CARPET isn't in the list and gets the small one, while SPECIAL
  // gets the large one.
  const isHeavy = HEAVY.includes(objet.position);
  // The gift's text comes first and leaves the pet out. Otherwise the pet is mentioned if it has a
  // name, and an empty or missing name falls back to the plain text.
  const getDescription = () => {
    if (isGift) return t('sp1103.specialDescription');
    return petName ? t('sp1103.descriptionWithPet', { petName }) : t('sp1103.description');
  };

  // The leave icon goes once the objet is bought, and the close buttons take over. The text button
  // replaces this page instead of pushing the editor, so that going back from there doesn't lead
  // to a finished purchase.
  return (
    <BackgroundImageView>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        rightIcon={isBought ? undefined : ICONS.LEAVE}
        onPressRight={leave}
      />
      <DeliveryLayout
        picture={
          <LoopingSprite
            sprite={PET_SPACE_SPRITES[isHeavy ? 'objetBuyLarge' : 'objetBuySmall']}
            width={375 * Math.min(scaleV, 1)}
          />
        }
        isPictureLow
        title={t(isGift ? 'sp1103.specialTitle' : 'sp1103.title')}
        description={getDescription()}
        margin={8}
      >
        <Button title={t('common.confirm')} onPress={buy} />
      </DeliveryLayout>
      <PopupView visible={isBought && !isGift} label={objet.title}>
        <ObjetItemPopupBox
          source={picture}
          title={objet.title}
          description={objet.description}
          renderButtonGroup={() => (
            <>
              <ButtonPair
                width={140}
                left={{ title: t('common.close'), onPress: leave }}
                right={{ title: t('objet.arrange'), onPress: place }}
              />
              <TextButton
                title={t('objet.stylePetSpaceButtonTitle')}
                textVariant="body1Regular"
                onPress={() =>
                  navigation.dispatch(replace(ScreenName.PET_SPACE_CUSTOM_PAGE, { previousScreen }))
                }
                style={styles.link}
              />
            </>
          )}
        />
      </PopupView>
      <SpecialObjetTemplate
        isVisible={isBought && isGift}
        spriteDetail={gift?.spriteDetail}
        title={objet.title}
        description={objet.description}
        onClose={leave}
        onArrange={place}
      />
      <LoadingView visible={isBuying || isPlacing} />
    </BackgroundImageView>
  );
}

/**
 * Reads the name of the couple's active pet. It is a hook, so the page calls it on every render,
 * even for a gift whose text doesn't use the name.
 */
const usePetName = () => {
  const couple = useCouple();
  return useFragment<PetInfoFragment$key>(petInfoFragment, couple.activePet.pet).petName;
};

const styles = { link: { marginTop: 16 } } as const;
