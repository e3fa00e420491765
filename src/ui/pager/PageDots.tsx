/*
 * Draws a row of dots, one for each page, and reports the index of the one pressed. The page in
 * sight belongs to the caller: a dot changes only when a new page comes in as a prop.
 */
import { View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = {
  count: number;
  /** Counted from 0. */
  page: number;
  /**
   * Gets the index from 0, while the label counts from 1: the second of four dots reads "2 / 4"
   * and passes 1.
   */
  onPress: (page: number) => void;
};

/** Tells which page is in sight, and opens the others where nothing can be swiped. */
export function PageDots({ count, page, onPress }: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View role="tablist" style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={index}
          accessibilityRole="tab"
          aria-selected={index === page}
          aria-label={`${index + 1} / ${count}`}
          onPress={() => onPress(index)}
          style={styles.area}
        >
          <View
            style={[
              styles.dot,
              { backgroundColor: index === page ? colors.mono800 : colors.mono400 },
            ]}
          />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The area to press is 24 by 32, far larger than the dot of 8 in it.
 */
const styles = {
  row: { flexDirection: 'row', justifyContent: 'center', paddingBottom: 12 },
  area: { width: 24, height: 32, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
} as const;
