/*
 * Draws the pressable card that the ruby packs and the pebble exchanges share. From top to bottom
 * it has a row with the amount, a picture of the item and a row for the price, which the caller
 * supplies as children. The background picture comes first and fills the card absolutely, so the
 * rest is laid over it without being pushed aside.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';

type Props = {
  /** What screen readers call it. */
  label: string;
  /**
   * The large picture in the middle of the card.
   */
  itemImage: ImageSourcePropType;
  /**
   * The small picture of the currency in the top row, left of the amount.
   */
  resourceImage: ImageSourcePropType;
  amount: number;
  onPress?: () => void;
  /** What it costs. */
  children: ReactNode;
};

/** An amount of a currency, and below it what that costs. */
export function ResourceCard({
  label,
  itemImage,
  resourceImage,
  amount,
  onPress,
  children,
}: Props) {
  const sized = useSized();
  // Scales both sides by the same hook result, so pictures stay square: `square(26)` has
  // `sized(26)` for width and height.
  const square = (size: number) => ({ width: sized(size), height: sized(size) });
  return (
    <Touchable
      activeOpacity={0.7}
      aria-label={label}
      onPress={onPress}
      style={[styles.card, { width: sized(120), height: sized(155), paddingTop: sized(9) }]}
    >
      <Picture
        source={IMAGES.BACKGROUND_ITEM_BUTTON_BOX}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      <View style={[styles.row, { minWidth: sized(60), height: sized(30) }]}>
        <Picture source={resourceImage} resizeMode="contain" style={square(26)} />
        <Typography variant="number6" style={styles.times}>
          X
        </Typography>
        <Typography variant="number5">{amount}</Typography>
      </View>
      <Picture source={itemImage} style={[square(65), { marginTop: sized(3) }]} />
      <View style={[styles.row, { height: sized(40) }]}>{children}</View>
    </Touchable>
  );
}

/**
 * Only what doesn't depend on `sized` is kept here. Scaled measures are known during rendering and
 * are therefore added inline.
 */
const styles = {
  card: { alignItems: 'center' },
  face: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  times: { fontSize: 8 },
} as const;
