import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { Picture } from '#/ui/views/Picture';

const SIZE = 50;

type Props = {
  source: ImageSourcePropType;
  /** Takes the picture's place once it has loaded. */
  sprite?: SpriteRecord;
  label: string;
  /** In units of the room, from one of its edges. */
  left?: number;
  right?: number;
  scale?: number;
  onPress: () => void;
  /** Handed in by the room. */
  aspectRatio?: number;
  /** Shows through the picture's middle. */
  children?: ReactNode;
};

/** Something small that hangs on the room's wall and opens when it is pressed. */
export function Exhibit({
  source,
  sprite,
  label,
  left,
  right,
  scale = 1,
  onPress,
  aspectRatio = 1,
  children,
}: Props) {
  const size = SIZE * aspectRatio;
  const [loaded, setLoaded] = useState<SpriteRecord>();
  const distance = (units?: number) => units && units * aspectRatio;
  return (
    <Touchable
      onPress={onPress}
      activeOpacity={0.7}
      aria-label={label}
      style={[
        styles.place,
        { bottom: distance(255), left: distance(left), right: distance(right) },
      ]}
    >
      {children && <View style={styles.behind}>{children}</View>}
      <Picture
        source={source}
        style={{
          width: size,
          height: size,
          opacity: sprite && sprite === loaded ? 0 : 1,
          transform: [{ scale }],
        }}
      />
      {sprite && (
        <View style={styles.sprite}>
          <LoopingSprite sprite={sprite} width={size} onLoad={() => setLoaded(sprite)} />
        </View>
      )}
    </Touchable>
  );
}

const styles = {
  place: { position: 'absolute' },
  sprite: { position: 'absolute' },
  behind: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const;
