import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { AdRevenue } from '../../platform/ads';
import { BannerAd, type BannerSize } from '../../platform/BannerAd';
import { analyticsHub } from '../analytics/analyticsHub';
import { Airbridge } from '../analytics/clients';
import { AirbridgeStandardEventKey } from '../analytics/eventNames';
import { IS_INTERNAL_TEST } from '../config/constants';
import { ADMOB_ID } from '../config/serviceKeys';

const BOTTOM_BANNER = IS_INTERNAL_TEST ? ADMOB_ID.TEST_BANNER_ID : ADMOB_ID.BOTTOM_BANNER_ID;

type Props = {
  /** The bottom banner's unless told otherwise. */
  bannerId?: string;
  size?: BannerSize;
  style?: StyleProp<ViewStyle>;
};

/** A banner ad that reports what it earns. */
export function AdmobBanner({ bannerId, size, style }: Props) {
  const trackRevenue = ({ currency, precision, value }: AdRevenue) =>
    analyticsHub.track({
      event: {
        key: AirbridgeStandardEventKey.AD_IMPRESSION,
        airbridgeOptions: {
          action: 'banner',
          semanticAttributes: {
            AD_ID: bannerId,
            AD_CURRENCY: currency,
            AD_PRECISION: precision,
            AD_VALUE: value,
          },
        },
      },
      clients: [Airbridge],
    });

  return (
    <View style={[styles.box, !size && styles.low, style]}>
      <BannerAd unitId={bannerId ?? BOTTOM_BANNER} size={size} onPaid={trackRevenue} />
    </View>
  );
}

const styles = {
  box: { minHeight: 50, alignItems: 'center' },
  low: { maxHeight: 100 },
} as const;
