import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ObjetItemFragment$key } from '../../../__generated__/ObjetItemFragment.graphql';
import { EventKey } from '../../../app/analytics/eventNames';
import { objetItemFragment } from '../../../operations/objet/Objet';
import { IMAGES } from '../../../ui/pictures/shop';
import { Typography } from '../../../ui/text/Typography';
import { getRelativeSize } from '../../../ui/theme/getRelativeSize';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { useRelativeSize } from '../../../ui/theme/useRelativeSize';
import { Picture } from '../../../ui/views/Picture';
import { ObjetImage } from '../ObjetImage';
import { ObjetOffer } from '../offer/ObjetOffer';
import { ObjetPrice } from '../offer/ObjetPrice';
import { OwnedObjet } from '../offer/OwnedObjet';
import { trackObjet } from '../trackObjet';
import { useCommonPicture } from '../useCommonPicture';
import { ObjetCard } from './ObjetCard';

type Props = {
  objetFragmentKey: ObjetItemFragment$key;
  eventType: string;
  isPremium?: boolean;
  isGoldLabelVisible?: boolean;
};

/** A piece of furniture in its theme. */
export function ObjetItemBoxOrganizer({
  objetFragmentKey,
  eventType,
  isPremium = false,
  isGoldLabelVisible = false,
}: Props) {
  const { t } = useTranslation();
  const objet = useFragment(objetItemFragment, objetFragmentKey);
  const { title, description, price, hasOwned, theme } = objet;
  const source = useCommonPicture(objet.image);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const isFree = isGoldLabelVisible && isPremium;

  const open = () => {
    if (!hasOwned)
      trackObjet(EventKey.OBJET_PURCHASE_POPUP_PAGEVIEW, objet, {
        current_screen: 'ObjetShopPage',
      });
    setIsOpen(true);
  };

  return (
    <>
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
        onPress={open}
      >
        {hasOwned ? (
          <OwnedMarks />
        ) : (
          <ObjetPrice price={price} discountedPrice={isFree ? 0 : undefined} />
        )}
      </ObjetCard>
      {hasOwned ? (
        <OwnedObjet
          mainTitle={theme.title}
          title={title}
          description={description}
          source={source}
          previousScreen="ObjetShopPage"
          isVisible={isOpen}
          onClose={close}
        />
      ) : (
        <ObjetOffer
          objetFragmentKey={objetFragmentKey}
          eventType={eventType}
          previousScreen="ObjetShopPage"
          isVisible={isOpen}
          onClose={close}
        />
      )}
    </>
  );
}

function OwnedMarks() {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const { scale } = useRelativeSize();
  const size = getRelativeSize(50, scale);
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
