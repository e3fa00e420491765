import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from './Picture';

/** Carries a banner over the end of a list, on a strip of paper that no row shows through. */
export function BannerStrip({ children }: { children: ReactNode }) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View style={[styles.strip, { backgroundColor: colors.paper }]}>
      <Picture source={IMAGES.LOOSE_EDGE} resizeMode="stretch" style={styles.edge} />
      {children}
    </View>
  );
}

const styles = {
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 66,
    justifyContent: 'flex-end',
  },
  edge: { position: 'absolute', top: -9, width: '100%', height: 10 },
} as const;
