/*
 * Draws the sleeping pet's looping sprite and fades it out and in again on a press. The press
 * handler starts the fade and tells the caller at once, without waiting for the animation to end.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver } from '#/platform/motion';
import { Touchable } from '#/ui/buttons/Touchable';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';

type Props = {
  onPress?: () => void;
  size?: number;
  dormantSpriteSource: SpriteRecord;
  /** Handed in by the pet's place in the room. */
  aspectRatio?: number;
};

/** The pet as a stone. When touched it makes room for its answer, and comes back. */
export function DormantPetSpriteBox({
  onPress,
  size = 170,
  dormantSpriteSource,
  aspectRatio = 1,
}: Props) {
  const { t } = useTranslation();
  // Built in a state initializer so that one animated value lives through all renders; a new one
  // each time would cut the view off from a running fade.
  const [opacity] = useState(() => new Animated.Value(1));

  const press = () => {
    // The stone fades for 600 ms, stays away for 1600 ms and returns within 200 ms, so one full
    // run takes 2400 ms.
    Animated.sequence([
      Animated.timing(opacity, {
        toValue: 0,
        duration: 600,
        easing: Easing.in(Easing.quad),
        useNativeDriver: hasNativeDriver,
      }),
      Animated.timing(opacity, {
        toValue: 1,
        delay: 1600,
        duration: 200,
        easing: Easing.out(Easing.quad),
        useNativeDriver: hasNativeDriver,
      }),
    ]).start();
    onPress?.();
  };

  return (
    <Touchable onPress={press} activeOpacity={1} aria-label={t('pet.default')}>
      <Animated.View style={{ opacity }}>
        <LoopingSprite sprite={dormantSpriteSource} width={size * aspectRatio} />
      </Animated.View>
    </Touchable>
  );
}
