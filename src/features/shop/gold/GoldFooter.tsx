import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, View } from 'react-native';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import type { Product } from '#/features/shop/purchase/sell';
import { priceFacts } from '#/features/shop/purchase/trackSale';
import { usePurchase } from '#/features/shop/purchase/usePurchase';
import { hasNativeDriver } from '#/platform/motion';
import { Button } from '#/ui/buttons/Button';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { commonUtils } from '#/utils/commonUtils';
import { useGoldSale } from './useGoldSale';

const RISE = { from: 200, duration: 600 };
/** There the benefits need the room below the button. */
const LOW_SCREEN = 700;
/** A user who only passes by hasn't entered. */
const ENTERED_AFTER_MS = 500;

type Props = { membership: Product; isConnected: boolean };

/** Sells gold to couples that have none. */
export function GoldFooter({ membership, isConnected }: Props) {
  const { t } = useTranslation();
  const { button500 } = usePairloTheme().theme.main.colors;
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const { pendingPurchase } = usePageParams(ScreenName.GOLD_PURCHASE_PAGE);
  const { products, isProductsLoading, isBusy, buy } = usePurchase(
    useGoldSale(membership),
    pendingPurchase,
  );
  // Rubies may have been loaded last.
  const product = products.find(({ productId }) => productId === membership.productId);
  const price = commonUtils.convertCurrency(product?.localizedPrice ?? '');
  const currency = product?.currency;

  useEffect(() => {
    if (!price) return;
    const enter = () => track(EventKey.GOLD_PURCHASE_ENTER, priceFacts(price, currency));
    const timer = setTimeout(enter, ENTERED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [price, currency]);

  if (!isConnected) {
    return (
      <View style={[styles.footer, styles.alone]}>
        <Edge />
        <Typography variant="body1Regular">{t('sp1001.needCouple')}</Typography>
      </View>
    );
  }
  if (isPremiumCouple) return null;
  return (
    <Rising>
      <Edge />
      <Typography variant="body2Bold">{t('sp1001.callToActionFeatureGold')}</Typography>
      <Typography variant="heading2" style={[styles.price, { color: button500 }]}>
        {price}
      </Typography>
      <Button
        title={t('sp1001.buttonTitle')}
        disabled={isProductsLoading}
        isLoading={isBusy}
        onPress={() => buy(membership.productId)}
        style={styles.button}
      />
    </Rising>
  );
}

function Rising({ children }: { children: ReactNode }) {
  const isLow = useDimensions().height < LOW_SCREEN;
  const [offset] = useState(() => new Animated.Value(RISE.from));
  useEffect(() => {
    const { duration } = RISE;
    Animated.timing(offset, { toValue: 0, duration, useNativeDriver: hasNativeDriver }).start();
  }, [offset]);
  return (
    <Animated.View
      style={[styles.footer, isLow && styles.low, { transform: [{ translateY: offset }] }]}
    >
      {children}
    </Animated.View>
  );
}

function Edge() {
  return <Picture source={IMAGES.DIVIDER} resizeMode="stretch" style={styles.edge} />;
}

const styles = {
  footer: { height: 204, alignItems: 'center', paddingTop: 12 },
  low: { height: 152 },
  alone: { height: 100, paddingTop: 26 },
  edge: { position: 'absolute', top: -1, left: 0, right: 0, width: '100%', height: 3 },
  price: { marginTop: 4, minHeight: 32 },
  button: { marginTop: 10 },
} as const;
