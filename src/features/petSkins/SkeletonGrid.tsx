/*
 * Draws a grid of placeholder cards, each holding the same stack of pulsing blocks.
 */
import { View } from 'react-native';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';

type Block = readonly [width: number, height: number];
/**
 * The widths in blocks must differ from one another, because a block's width is its key. Without a
 * cardColor the cards have no background.
 */
type Props = { count: number; cardHeight: number; blocks: readonly Block[]; cardColor?: string };

/** Four in a row, until the outfits are there. */
export function SkeletonGrid({ count, cardHeight, blocks, cardColor }: Props) {
  return (
    <View style={styles.grid}>
      {Array.from({ length: count }, (_, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
        <View key={at} style={styles.place}>
          <View style={[styles.card, { height: cardHeight, backgroundColor: cardColor }]}>
            {blocks.map(([width, height]) => (
              <PulsingBlock key={`${width}`} width={width} height={height} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Places of 25% put four in a row, so a count of 6 gives rows of four and two. The padding of 2 on
 * either side leaves 4 between cards, the same as rowGap.
 */
const styles = {
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  place: { width: '25%', paddingHorizontal: 2 },
  card: { alignItems: 'center', justifyContent: 'center', gap: 10, borderRadius: 8 },
} as const;
