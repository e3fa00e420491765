import { View } from 'react-native';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';

type Size = { width: number; height: number };

/** A card whose picture and lines are still loading. */
export function SkeletonCard({ width, height, blocks }: Size & { blocks: readonly Size[] }) {
  const { main } = usePairloTheme().theme;
  const sized = useSized();
  return (
    <View
      style={[
        styles.card,
        { width: sized(width), height: sized(height), backgroundColor: main.colors.waitingFill },
      ]}
    >
      {blocks.map((block) => (
        <PulsingBlock
          key={`${block.width} ${block.height}`}
          width={sized(block.width)}
          height={sized(block.height)}
        />
      ))}
    </View>
  );
}

const styles = {
  card: { alignItems: 'center', justifyContent: 'center', gap: 10, borderRadius: 8 },
} as const;
