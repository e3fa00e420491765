import { View } from 'react-native';
import { IMAGES } from '../../../ui/pictures/images';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { Picture } from '../../../ui/views/Picture';
import { GoldBannerBox } from '../../shop/GoldBannerBox';

/** The offer of gold over the list, on a strip of paper that no row shows through. */
export function GoldStrip({ onPress }: { onPress: () => void }) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <View style={[styles.strip, { backgroundColor: colors.paper }]}>
      <Picture source={IMAGES.LOOSE_EDGE} resizeMode="stretch" style={styles.edge} />
      <View style={styles.banner}>
        <GoldBannerBox onPress={onPress} />
      </View>
    </View>
  );
}

const styles = {
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 66 },
  edge: { position: 'absolute', top: -9, width: '100%', height: 10 },
  banner: { flex: 1, marginBottom: 12 },
} as const;
