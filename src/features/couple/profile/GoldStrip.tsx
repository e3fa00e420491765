import { View } from 'react-native';
import { GoldBannerBox } from '#/features/purse/GoldBannerBox';
import { BannerStrip } from '#/ui/views/BannerStrip';

/** The offer of gold over the list. */
export function GoldStrip({ onPress }: { onPress: () => void }) {
  return (
    <BannerStrip>
      <View style={styles.banner}>
        <GoldBannerBox onPress={onPress} />
      </View>
    </BannerStrip>
  );
}

const styles = { banner: { flex: 1, marginBottom: 14 } } as const;
