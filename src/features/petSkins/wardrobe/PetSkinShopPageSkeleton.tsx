/*
 * Holds the wardrobe page's place while it loads, with pulsing blocks for the picture and two
 * lines of text, and a grid of twelve cards beneath.
 */
import { View } from 'react-native';
import { SkeletonGrid } from '#/features/petSkins/SkeletonGrid';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

export function PetSkinShopPageSkeleton() {
  const { mono100 } = usePairloTheme().theme.main.colors;
  return (
    <View style={styles.page}>
      <PulsingBlock width={375} height={185} style={styles.picture} />
      <PulsingBlock width={148} height={15} />
      <PulsingBlock width={182} height={15} />
      <SkeletonGrid
        count={12}
        cardHeight={120}
        cardColor={mono100}
        blocks={[
          [60, 60],
          [75, 10],
          [49, 10],
        ]}
      />
    </View>
  );
}

/**
 * Blocks have fixed heights, so whatever a short screen has no room for is clipped.
 */
const styles = {
  page: { alignItems: 'center', gap: 10, overflow: 'hidden' },
  picture: { width: '100%' },
} as const;
