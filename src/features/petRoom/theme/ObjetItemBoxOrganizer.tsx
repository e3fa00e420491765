/*
 * Shows an ordinary objet on a card, with its price or the marks of ownership. The objet's own
 * data says whether it is owned; the two flags from the caller settle whether it is free and which
 * gold label it wears. Opening it is left to the caller.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { ObjetImage } from '#/features/petRoom/ObjetImage';
import { ObjetPrice } from '#/features/petRoom/offer/ObjetPrice';
import { trackObjet } from '#/features/petRoom/trackObjet';
import { useCommonPicture } from '#/features/petRoom/useCommonPicture';
import { objetItemFragment } from '#/operations/objet/Objet';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';
import { ObjetCard } from './ObjetCard';

type Props = {
  objetFragmentKey: ObjetItemFragment$key;
  /**
   * Has an effect only together with isGoldLabelVisible; on its own it makes nothing free.
   */
  isPremium?: boolean;
  isGoldLabelVisible?: boolean;
  /** Shows it from close by. */
  onOpen: () => void;
};

/** A piece of furniture in its theme. */
export function ObjetItemBoxOrganizer({
  objetFragmentKey,
  isPremium = false,
  isGoldLabelVisible = false,
  onOpen,
}: Props) {
  const { t } = useTranslation();
  const objet = useFragment(objetItemFragment, objetFragmentKey);
  const { title, price, hasOwned } = objet;
  const source = useCommonPicture(objet.image);
  // A price of 30 is read out as 0, and 0 is passed as the discounted price, when both flags are
  // set. With the gold label but no premium it stays 30, and the label says offered.
  const isFree = isGoldLabelVisible && isPremium;
  // An owned objet opens just the same but isn't tracked, since the event stands for a purchase
  // popup.
  const press = () => {
    if (!hasOwned)
      trackObjet(EventKey.OBJET_PURCHASE_POPUP_PAGEVIEW, objet, {
        current_screen: 'ObjetShopPage',
      });
    onOpen();
  };

  // Ownership goes before price, both in the spoken label and below the name. The gold label
  // doesn't ask about it, so an owned objet keeps its label.
  return (
    <ObjetCard
      label={`${title}, ${hasOwned ? t('sp1102.complete') : isFree ? 0 : price}`}
      picture={
        <ObjetImage
          source={source}
          width={45}
          height={60}
          shouldPlaySpriteImage={false}
          style={hasOwned && styles.owned}
        />
      }
      name={title}
      isFaint={hasOwned}
      gold={isGoldLabelVisible ? (isPremium ? 'free' : 'offered') : undefined}
      onPress={press}
    >
      {hasOwned ? (
        <OwnedMarks />
      ) : (
        <ObjetPrice price={price} discountedPrice={isFree ? 0 : undefined} />
      )}
    </ObjetCard>
  );
}

/**
 * The text takes the place of the price in the card's flow. The mark is absolute, and as a
 * fragment adds no view of its own, it is placed against the card.
 */
function OwnedMarks() {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const sized = useSized();
  const size = sized(50);
  return (
    <>
      <Typography variant="body4" numberOfLines={1} style={[styles.text, { color: mono500 }]}>
        {t('sp1102.complete')}
      </Typography>
      <Picture
        source={IMAGES.OBJET_OWNED_MARK}
        style={[styles.mark, { width: size, height: size }]}
      />
    </>
  );
}

const styles = {
  owned: { opacity: 0.5 },
  text: { lineHeight: 22 },
  mark: { position: 'absolute', top: -5, right: -5 },
} as const;
