/*
 * Draws a small coloured pill on a sale, either counting days, as in "D-3", or reading "Limited".
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/**
 * Only the dDay variant carries a count, so the type must be checked before reading it.
 */
export type ShopLabelValue = { type: 'dDay'; count: number } | { type: 'limited' };

/**
 * The colours are keys into the theme, not values; "as const" keeps them literal so that the
 * lookup type-checks. A new label type needs an entry here.
 */
const LOOKS = {
  dDay: { width: 37, color: 'ending' },
  limited: { width: 52, color: 'limited' },
} as const;

/** Says that something is sold for a while only. */
export function ShopLabel({
  value,
  style,
}: {
  value: ShopLabelValue;
  style?: StyleProp<ViewStyle>;
}) {
  const { colors } = usePairloTheme().theme.main;
  const { width, color } = LOOKS[value.type];
  return (
    <View style={[styles.pill, { width, backgroundColor: colors[color] }, style]}>
      <Typography variant="caption" style={{ color: colors.mono100 }}>
        {value.type === 'dDay' ? `D-${value.count}` : 'Limited'}
      </Typography>
    </View>
  );
}

const styles = { pill: { height: 18, borderRadius: 9, justifyContent: 'center' } } as const;
