/*
 * Holds the place of a theme's page with pulsing blocks while its data loads. A picture and two
 * lines of text come first, then a grid of twelve cards.
 */
import { View } from 'react-native';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';

/**
 * The numbers 0 to 11 serve as keys, which is enough for cells that keep their order.
 */
const CELLS = Array.from({ length: 12 }, (_, at) => at);

/** A theme's page until the theme is there. */
export function ThemeSkeleton() {
  const { waitingFill } = usePairloTheme().theme.main.colors;
  const sized = useSized();
  // Before sizing, four cards take 4 × 85 = 340 of the grid's 360, and the remaining 20 is spread
  // between them. A fifth would need 425 and wraps, so twelve cells make three rows.
  const card = { width: sized(85), height: sized(120), backgroundColor: waitingFill };
  return (
    <View style={styles.page}>
      <PulsingBlock width={sized(226)} height={sized(124)} />
      <PulsingBlock width={sized(120)} height={sized(14)} />
      <PulsingBlock width={sized(180)} height={sized(10)} />
      <View style={[styles.grid, { width: sized(360) }]}>
        {CELLS.map((at) => (
          <View key={at} style={[styles.card, card]}>
            <PulsingBlock width={sized(45)} height={sized(45)} />
            <PulsingBlock width={sized(60)} height={sized(10)} />
            <PulsingBlock width={sized(40)} height={sized(10)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = {
  // Below the free pebbles, and where the tabs will be.
  page: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 72, overflow: 'hidden' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 6,
    marginTop: 60,
  },
  card: { alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 9 },
} as const;
