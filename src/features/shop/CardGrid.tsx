/*
 * Lays its children out in a centred, wrapping grid whose greatest width scales with the screen
 * theme.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSized } from '#/ui/theme/useSized';

/** Three cards to a row. */
export function CardGrid({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const sized = useSized();
  return (
    <View style={[styles.grid, { maxWidth: sized(360) }, style]}>
      {Children.map(children, (card) => (
        <View style={styles.cell}>{card}</View>
      ))}
    </View>
  );
}

/**
 * Three cells of 33.33% make 99.99%, so they fit one row and a fourth wraps.
 */
const styles = {
  grid: { width: '100%', alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', alignItems: 'center' },
} as const;
