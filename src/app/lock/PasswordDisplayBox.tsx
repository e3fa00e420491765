/*
 * Draws a row of equal pictures, all filled or all empty, which lean together as one animated
 * value from the caller moves.
 */
import { Animated, type ImageSourcePropType, View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';

type Props = {
  length: number;
  isFilled: boolean;
  emptyPasswordIcon?: ImageSourcePropType;
  filledPasswordIcon?: ImageSourcePropType;
  /** From -1 to 1: how far the eggs lean, each one its own way. */
  lean?: Animated.Value;
};

/**
 * The signs alternate, so that neighbours lean in opposite directions.
 */
const LEANS = ['-15deg', '10deg', '-8deg', '14deg'];

export function PasswordDisplayBox({
  length,
  isFilled,
  emptyPasswordIcon = IMAGES.EGG_EMPTY_PASSWORD,
  filledPasswordIcon = IMAGES.EGG_FILLED_PASSWORD,
  lean,
}: Props) {
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, place) => {
        // The remainder stays within the list, so a fifth picture leans like the first; the cast
        // only tells the compiler so.
        const far = LEANS[place % LEANS.length] as string;
        // Turns the angle round: "-15deg" gives "15deg" and "10deg" gives "-10deg". The two ends
        // mirror each other, so a lean of 0 stands upright.
        const back = far.startsWith('-') ? far.slice(1) : `-${far}`;
        const rotate = lean?.interpolate({ inputRange: [-1, 1], outputRange: [back, far] });
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: places never move.
          <Animated.View key={place} style={rotate && { transform: [{ rotate }] }}>
            <Picture
              source={isFilled ? filledPasswordIcon : emptyPasswordIcon}
              resizeMode="contain"
              style={styles.egg}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', gap: 9 },
  egg: { width: 25, height: 25 },
} as const;
