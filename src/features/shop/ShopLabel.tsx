import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Typography } from '../../ui/text/Typography';
import { usePairloTheme } from '../../ui/theme/PairloThemeProvider';

export type ShopLabelValue = { type: 'dDay'; count: number } | { type: 'limited' };

const WIDTHS = { dDay: 37, limited: 52 };

/** Says that something is sold for a while only. */
export function ShopLabel({
  value,
  style,
}: {
  value: ShopLabelValue;
  style?: StyleProp<ViewStyle>;
}) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View
      style={[styles.pill, { width: WIDTHS[value.type], backgroundColor: colors.red200 }, style]}
    >
      <Typography variant="caption" style={{ color: colors.mono100 }}>
        {value.type === 'dDay' ? `D-${value.count}` : 'Limited'}
      </Typography>
    </View>
  );
}

const styles = { pill: { height: 18, borderRadius: 9, justifyContent: 'center' } } as const;
