import { StyleSheet, Text, View } from 'react-native';
import { PHONE } from './look';

const SIZES = {
  banner: { width: 320, height: 50 },
  mediumRectangle: { width: 300, height: 250 },
};

type Props = { unitId: string; size?: keyof typeof SIZES };

export function BannerAd({ unitId, size = 'banner' }: Props) {
  if (!unitId) return null;
  const { width, height } = SIZES[size];
  return (
    <View style={[styles.box, { width, height }]}>
      <Text style={styles.text}>{`Ad ${width} × ${height}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: PHONE.paper },
  text: { fontFamily: PHONE.font, fontSize: 13, color: PHONE.faintText },
});
