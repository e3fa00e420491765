/*
 * Shows a bundle's looping sprite with its title, sale period and, where there is one, its
 * discount. Everything comes from the fragment data passed in; only the size depends on the
 * window.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { PetSkinBundleShopFragment$data } from '#/__generated__/PetSkinBundleShopFragment.graphql';
import { spriteOf } from '#/features/pet/spriteOf';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { commonUtils } from '#/utils/commonUtils';
import { formatSaleEnd } from '#/utils/formatSaleEnd';
import { DiscountBadge } from './DiscountBadge';

/**
 * An upper limit: wider windows keep 350, narrower ones use their full width.
 */
const PICTURE_WIDTH = 350;
/** Height to width. */
const PICTURE_SHAPE = 185 / 350;

/** The wardrobe and everybody in it. */
export function BundleBlock({ bundle }: { bundle: PetSkinBundleShopFragment$data }) {
  const { t } = useTranslation();
  // The height follows from this width. At 350 it is 185; at 320 it is 320 * 185 / 350, about 169.
  // The box has this height even without a sprite, so the text below does not move when one
  // appears.
  const width = Math.min(useDimensions().width, PICTURE_WIDTH);
  const { mono600 } = usePairloTheme().theme.main.colors;
  const { title, eventType, saleEndAt, pebbleCost, originalPebbleCost } = bundle;
  const { status1 } = bundle.spriteDetailStatus;
  // The badge is left out unless the rate is above zero, so a bundle without a reduction shows
  // none.
  const discount = commonUtils.getDiscountRate({
    saleCost: pebbleCost,
    originalCost: originalPebbleCost,
  });
  return (
    <View style={styles.block}>
      <View style={[styles.picture, { height: width * PICTURE_SHAPE }]}>
        {status1 && <LoopingSprite key={status1.source} sprite={spriteOf(status1)} width={width} />}
      </View>
      <Typography variant="body1Bold">{title}</Typography>
      <Typography variant="body4" style={{ color: mono600 }}>
        {eventType === 'NORMAL' || !saleEndAt
          ? t('shop.noPeriod')
          : t('objet.themeThumbnailDesc', {
              period: formatSaleEnd(saleEndAt),
            })}
      </Typography>
      {discount > 0 && <DiscountBadge number={discount} style={styles.discount} />}
    </View>
  );
}

/**
 * The badge is placed from the middle of the block, not from an edge, so it keeps its distance
 * from the centred picture.
 */
const styles = {
  block: { alignItems: 'center', paddingTop: 4, paddingBottom: 16 },
  picture: { marginBottom: 5 },
  // Above the last outfit, on every width.
  discount: { position: 'absolute', top: 5, left: '50%', marginLeft: 67.5 },
} as const;
