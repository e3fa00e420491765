import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';
import { CountingNumber } from './CountingNumber';

type Props = {
  amount: number;
  source?: ImageSourcePropType;
  isHeader?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A currency and its amount, to read only. */
export function MineralAnimatedInfoBox({
  amount,
  source = IMAGES.PEBBLE,
  isHeader = false,
  style,
}: Props) {
  return (
    <View
      accessible
      aria-label="cash info box"
      style={[styles.row, !isHeader && styles.inset, style]}
    >
      <Picture source={source} resizeMode="contain" style={styles.picture} />
      <CountingNumber amount={amount} />
    </View>
  );
}

const styles = {
  row: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 3 },
  inset: { paddingLeft: 15 },
  picture: { width: 30, height: 30 },
} as const;
