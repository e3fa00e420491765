/*
 * Draws one seal as a radio button that holds no choice of its own: a press reports the seal, and
 * the new choice comes back through the props. A change of isSelected then drives both the scale
 * and the sprite's frames.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '#/platform/motion';
import { pressOnSpace } from '#/ui/buttons/pressOnSpace';
import { Touchable } from '#/ui/buttons/Touchable';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { getSealSprite } from './sealSprite';
import type { Seal } from './sealThemes';

type Props = {
  seal: Seal;
  isSelected: boolean;
  /** Whether any seal is chosen. */
  isFocused: boolean;
  onPress: (seal: Seal) => void;
};

/** The chosen seal grows and moves, and the others step back. */
export function CalendarSealPackListItem({ seal, isSelected, isFocused, onPress }: Props) {
  const sprite = getSealSprite(seal);
  const sheet = useRef<SpriteSheetHandle>(null);
  // Made once and kept over renders, so an animation goes on from where it stands. It starts at 1,
  // so a seal that is chosen from the start grows as well.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // The picture is 60 wide and grows by 4/3 to 80, which just fills its place. With reduced
    // motion it changes size at once.
    Animated.timing(scale, {
      toValue: isSelected ? 4 / 3 : 1,
      duration: isMotionReduced() ? 0 : 300,
      useNativeDriver: hasNativeDriver,
    }).start();
    // The handle is missing for a seal without a sprite, hence the optional calls.
    if (isSelected) sheet.current?.play({ type: 'uniq', fps: 5, loop: true });
    else sheet.current?.reset();
  }, [isSelected, scale]);

  const press = () => onPress(seal);
  // The label numbers the seals through both packs, at 12 to a pack: theme 1 with seal 0 is read
  // as 13.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${seal.themeType * 12 + seal.sealType + 1}`}
      onPress={press}
      {...pressOnSpace(press)}
      style={[styles.place, { opacity: isSelected || !isFocused ? 1 : 0.5 }]}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        {sprite && <SpriteSheet {...sprite} ref={sheet} width={60} />}
      </Animated.View>
    </Touchable>
  );
}

const styles = {
  place: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
} as const;
