/*
 * Draws one square tile of the shop: a stretched background, the picture, the title, and below it
 * either the price or a note that the piece is owned. hasOwned alone switches between the two
 * looks. The tile stays pressable in both, and the caller decides what a press opens.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ObjetImage, type ObjetSource } from '#/features/petRoom/ObjetImage';
import { ObjetPrice } from '#/features/petRoom/offer/ObjetPrice';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';

type Props = {
  title: string;
  source: ObjetSource;
  price: number;
  hasOwned: boolean;
  onPress: () => void;
};

export function RecommendedObjetBox({ title, source, price, hasOwned, onPress }: Props) {
  const { t } = useTranslation();
  const { main } = usePairloTheme().theme;
  // Scales the tile and the owned mark alike, so that the mark keeps its proportion to the box.
  const sized = useSized();
  // An owned piece gets the mono600 text colour, while its picture is faded by opacity instead.
  // The background and the mark keep their full strength.
  const color = hasOwned ? main.colors.mono600 : main.colors.mono800;
  return (
    <Touchable
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.box, { width: sized(120), height: sized(120) }]}
    >
      <Picture
        source={IMAGES.BACKGROUND_ITEM_BUTTON_BOX}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <ObjetImage
        source={source}
        width={55}
        height={55}
        shouldPlaySpriteImage={false}
        style={hasOwned && styles.pale}
      />
      <Typography variant="body4" numberOfLines={2} style={[styles.title, { color }]}>
        {title}
      </Typography>
      {hasOwned ? (
        <>
          <Typography variant="body4" style={[styles.owned, { color }]}>
            {t('sp1102.complete')}
          </Typography>
          <Picture
            source={IMAGES.OBJET_OWNED_MARK}
            style={[styles.mark, { width: sized(50), height: sized(50) }]}
          />
        </>
      ) : (
        <ObjetPrice price={price} />
      )}
    </Touchable>
  );
}

/**
 * The face and the mark are positioned absolutely, so they take no part in the centring of
 * picture, title and price. The face has to come first among the children to lie behind them. The
 * mark's negative offsets let it stick out 4 above and 2 beyond the right edge of the box.
 */
const styles = {
  box: { alignItems: 'center', justifyContent: 'center' },
  face: { width: '100%', height: '100%' },
  pale: { opacity: 0.5 },
  title: { paddingHorizontal: 8, lineHeight: 14 },
  owned: { marginTop: 3 },
  mark: { position: 'absolute', top: -4, right: -2 },
} as const;
