/*
 * Draws the frame that a theme's things have in common: a touchable card with a picture, a name,
 * the caller's children and, if asked for, a gold label in the corner. It keeps no state and knows
 * nothing of prices or ownership, which callers express through the label, the faintness and the
 * children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/shop';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';

type Props = {
  /**
   * Names the whole card for screen readers, so what the eye learns from marks and prices has to
   * be put into words here.
   */
  label: string;
  picture: ReactNode;
  name: string;
  /**
   * Greys the name only; fading the picture is up to the caller.
   */
  isFaint?: boolean;
  /** The theme is free with gold, and whether this couple has it. */
  gold?: 'free' | 'offered';
  onPress: () => void;
  /** Below the name, and marks on the card. */
  children?: ReactNode;
};

/** One thing of a theme. */
export function ObjetCard({
  label,
  picture,
  name,
  isFaint = false,
  gold,
  onPress,
  children,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const sized = useSized();
  // At a scale of 1 the borders take 2 of the 120 in height, the padding 4, the picture 60 and the
  // name 32, which leaves 22 for children in the flow. The gold label is rendered last, so it lies
  // over them.
  return (
    <Touchable
      activeOpacity={0.7}
      aria-label={label}
      onPress={onPress}
      style={[
        styles.card,
        {
          width: sized(85),
          height: sized(120),
          backgroundColor: colors.waitingFill,
          borderColor: colors.hairline,
        },
      ]}
    >
      <View style={[styles.picture, { height: sized(60) }]}>{picture}</View>
      <View style={[styles.name, { height: sized(32) }]}>
        <Typography
          variant="body4"
          // On narrow phones a long word would break anywhere.
          shrinks
          numberOfLines={2}
          style={[styles.text, { color: isFaint ? colors.mono500 : colors.mono800 }]}
        >
          {name}
        </Typography>
      </View>
      {children}
      {gold && (
        <Picture
          source={gold === 'free' ? IMAGES.LABEL_FREE : IMAGES.LABEL_GOLD}
          style={[
            styles.gold,
            gold === 'offered' && styles.further,
            { width: sized(32), height: sized(32) },
          ]}
        />
      )}
    </Touchable>
  );
}

/**
 * The negative offsets let the gold label hang over the card's corner. The further style follows
 * it in the array, so for an offered label -6 and -7 replace -4 and -5.
 */
const styles = {
  card: { alignItems: 'center', paddingTop: 4, borderWidth: 1, borderRadius: 9 },
  picture: { alignItems: 'center', justifyContent: 'center' },
  name: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 2 },
  text: { lineHeight: 14 },
  gold: { position: 'absolute', top: -4, right: -5 },
  further: { top: -6, right: -7 },
} as const;
