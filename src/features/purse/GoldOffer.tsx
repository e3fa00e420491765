/*
 * Pins the gold banner over the bottom of the surrounding page and opens the purchase page from
 * it. It renders nothing for a premium couple.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { GoldBannerBox } from './GoldBannerBox';

/** Floats over the foot of a shop's page, for couples without gold. */
export function GoldOffer() {
  const navigation = useNavigation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  if (isPremiumCouple) return null;
  return (
    <View style={styles.place}>
      <GoldBannerBox
        onPress={() =>
          navigation.navigate(ScreenName.GOLD_PURCHASE_PAGE, { isDiscountMode: false })
        }
      />
    </View>
  );
}

/**
 * With box-none the strip itself takes no touches, so content beside the banner can still be
 * pressed and scrolled.
 */
const styles = {
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 15,
    height: 66,
    pointerEvents: 'box-none',
  },
} as const;
