/*
 * Shows how much of the code has been entered as filled eggs followed by empty ones. One animated
 * value moves the row sideways and is handed down to lean each egg, so both stay in step; it
 * starts when isWrong turns true.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { IMAGES } from '#/ui/pictures/couple';
import { Picture } from '#/ui/views/Picture';
import { PasswordDisplayBox } from './PasswordDisplayBox';
import { CODE_LENGTH, WRONG_CODE_MS } from './usePad';

type Props = { filled: number; isWrong: boolean; label: string };

/**
 * The last 0 brings the row back to rest, ready for the next shake.
 */
const SWINGS = [1, -1, 1, -1, 0];
const SHAKE_WIDTH = 10;

/** One egg in the box wakes up for each digit, and all shake their heads at a wrong code. */
export function EggRow({ filled, isWrong, label }: Props) {
  // Kept in state, as a new value at each drawing would lose the running animation.
  const [shake] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isWrong) return;
    // The five swings share the time, so the whole shake takes WRONG_CODE_MS.
    const duration = WRONG_CODE_MS / SWINGS.length;
    const swings = SWINGS.map((toValue) =>
      Animated.timing(shake, { toValue, duration, useNativeDriver: true }),
    );
    Animated.sequence(swings).start();
  }, [isWrong, shake]);

  return (
    <Animated.View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={CODE_LENGTH}
      aria-valuenow={filled}
      style={[styles.row, { transform: [{ translateX: Animated.multiply(shake, SHAKE_WIDTH) }] }]}
    >
      {filled > 0 && <PasswordDisplayBox length={filled} isFilled lean={shake} />}
      {filled < CODE_LENGTH && (
        <PasswordDisplayBox length={CODE_LENGTH - filled} isFilled={false} lean={shake} />
      )}
      <Picture source={IMAGES.EGG_BOX} style={styles.box} />
    </Animated.View>
  );
}

/**
 * The gap equals the one within PasswordDisplayBox, so the eggs stay evenly spaced where filled
 * ones meet empty ones.
 */
const styles = {
  row: { width: 164, height: 25, flexDirection: 'row', justifyContent: 'center', gap: 9 },
  box: { position: 'absolute', top: 18, width: 164, height: 40 },
} as const;
