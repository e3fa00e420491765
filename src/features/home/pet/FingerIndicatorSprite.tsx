/*
 * Draws a looping finger at the right edge of its container, letting touches through; its width
 * and its distance from the bottom both follow the room's shrinkage, so at 0.5 it is 42.5 wide and
 * 50 up.
 */
import { View } from 'react-native';
import { useShrinkage } from '#/features/petRoom/roomContext';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';

/** Points at the text below the pet. */
export function FingerIndicatorSprite() {
  const scale = useShrinkage();
  return (
    <View pointerEvents="none" style={[styles.place, { bottom: 100 * scale }]}>
      <LoopingSprite sprite={SPRITE_IMAGES.FINGER_INDICATOR} width={85 * scale} />
    </View>
  );
}

const styles = { place: { position: 'absolute', right: 0 } } as const;
