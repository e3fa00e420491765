/*
 * Shows an objet's image rocking without end in front of looping sparks. The sparks are placed
 * absolutely and rendered first, so they take up no room and lie behind the image.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ObjetImage, type ObjetSource } from '#/features/petRoom/ObjetImage';
import { PET_SPACE_SPRITES } from '#/ui/pictures/shop';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { useSized } from '#/ui/theme/useSized';

/** A gift that can be had now: it can hardly wait. */
export function AvailableImage({ source }: { source: ObjetSource }) {
  const sized = useSized();
  return (
    <View>
      <View style={styles.sparks}>
        <LoopingSprite sprite={PET_SPACE_SPRITES.specialObjetEffect} width={sized(100)} />
      </View>
      <Animated.View style={styles.rocking}>
        <ObjetImage source={source} width={60} height={60} />
      </Animated.View>
    </View>
  );
}

/**
 * Reanimated runs these CSS-like properties without a shared value. Alternating plays every second
 * round backwards: the image turns from 10 to -15 degrees in 200 ms and back in the next 200, with
 * no jump in between.
 */
const styles = {
  sparks: { position: 'absolute', left: -24, top: -16 },
  rocking: {
    animationName: {
      from: { transform: [{ rotate: '10deg' }] },
      to: { transform: [{ rotate: '-15deg' }] },
    },
    animationDuration: 200,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
} as const;
