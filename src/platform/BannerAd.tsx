import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { AdRevenue } from './ads';
import { PHONE } from './standIn/look';
import { words } from './standIn/words';

const SIZES = {
  banner: { width: 320, height: 50 },
  mediumRectangle: { width: 300, height: 250 },
};
export type BannerSize = keyof typeof SIZES;

type Props = { unitId: string; size?: BannerSize; onPaid?: (revenue: AdRevenue) => void };

export function BannerAd({ unitId, size = 'banner', onPaid }: Props) {
  const pay = useEffectEvent(() => onPaid?.({ value: 0.0001, currency: 'USD', precision: 1 }));
  useEffect(() => {
    if (unitId) pay();
  }, [unitId]);

  if (!unitId) return null;
  const { width, height } = SIZES[size];
  return (
    <View style={[styles.box, { width, height }]}>
      <Text style={styles.text}>{`${words.ad} ${width} × ${height}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: PHONE.paper },
  text: { fontFamily: PHONE.font, fontSize: 13, color: PHONE.faintText },
});
