import type { ImageSourcePropType } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Picture } from '../../../ui/views/Picture';

const SIZE = 50;

type Props = {
  source: ImageSourcePropType;
  label: string;
  /** In units of the room, from its right edge. */
  right: number;
  scale?: number;
  onPress: () => void;
  /** Handed in by the room. */
  aspectRatio?: number;
};

/** Something small that hangs on the room's wall and opens when it is pressed. */
export function Exhibit({ source, label, right, scale = 1, onPress, aspectRatio = 1 }: Props) {
  const size = SIZE * aspectRatio;
  return (
    <Touchable
      onPress={onPress}
      activeOpacity={0.7}
      aria-label={label}
      style={[styles.place, { bottom: 255 * aspectRatio, right: right * aspectRatio }]}
    >
      <Picture source={source} style={{ width: size, height: size, transform: [{ scale }] }} />
    </Touchable>
  );
}

const styles = { place: { position: 'absolute' } } as const;
