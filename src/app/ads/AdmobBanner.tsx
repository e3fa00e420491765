/*
 * Puts the platform's banner into a labelled box and passes what it earns on to the attribution
 * service.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { BannerAd, type BannerSize } from '#/platform/BannerAd';
import { trackRevenue } from './trackRevenue';

/**
 * Internal builds fall back to the test unit, others to the bottom banner's. A bannerId given by
 * the caller goes before this choice, in internal builds too.
 */
const BOTTOM_BANNER = IS_INTERNAL_TEST ? ADMOB_ID.TEST_BANNER_ID : ADMOB_ID.BOTTOM_BANNER_ID;

type Props = {
  /** The bottom banner's unless told otherwise. */
  bannerId?: string;
  size?: BannerSize;
  style?: StyleProp<ViewStyle>;
};

/** A banner ad that reports what it earns. */
export function AdmobBanner({ bannerId, size, style }: Props) {
  const { t } = useTranslation();
  return (
    <View
      role="complementary"
      aria-label={t('home.ad')}
      style={[styles.box, !size && styles.low, style]}
    >
      <BannerAd
        unitId={bannerId ?? BOTTOM_BANNER}
        size={size}
        onPaid={(revenue) => trackRevenue('banner', bannerId, revenue)}
      />
    </View>
  );
}

/**
 * Without a size the box is held between 50 and 100 high. With one, the low style is left off, so
 * a taller banner isn't cut down to 100.
 */
const styles = {
  box: { minHeight: 50, alignItems: 'center' },
  low: { maxHeight: 100 },
} as const;
