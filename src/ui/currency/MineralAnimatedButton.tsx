import type { ImageSourcePropType } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';
import { CountingNumber } from './CountingNumber';

type Props = {
  amount: number;
  source?: ImageSourcePropType;
  fallbackImage?: ImageSourcePropType;
  onPress?: () => void;
  /** The currency's name, for screen readers. */
  label?: string;
};

/** A currency and its amount, to press. */
export function MineralAnimatedButton({
  amount,
  source,
  fallbackImage = IMAGES.PEBBLE_ADD,
  onPress,
  label,
}: Props) {
  return (
    <Touchable
      onPress={onPress}
      activeOpacity={0.7}
      hitSlop={8}
      aria-label={label && `${label} ${amount}`}
      style={styles.row}
    >
      <Picture source={source ?? fallbackImage} resizeMode="contain" style={styles.picture} />
      <CountingNumber amount={amount} style={styles.number} />
    </Touchable>
  );
}

const styles = {
  row: { minWidth: 75, height: 40, flexDirection: 'row', alignItems: 'center', gap: 3 },
  picture: { width: 30, height: 30 },
  number: { top: 2 },
} as const;
