/*
 * Plays a sprite sheet with React Native's animations, by moving the whole picture behind the
 * clipped box of `SpriteSheet`. `play` halts the run before it, puts the animated value back to 0,
 * swaps the list of shifts and lets the value climb evenly to that list's length. Interpolation
 * turns the climb into jumps from frame to frame. `stop` leaves the value where it is, `reset`
 * returns it to 0.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, type ImageSourcePropType } from 'react-native';
import { isMotionReduced } from '#/platform/motion';
import type { Shift } from './spriteFrames';

type SheetRun = {
  shifts: readonly Shift[];
  fps: number;
  loop: boolean;
  shouldResetAfterFinish: boolean;
  onFinish?: () => void;
};

export type SheetHandle = {
  play: (run: SheetRun) => void;
  stop: () => void;
  reset: () => void;
};

export type SpriteStripProps = {
  ref: Ref<SheetHandle>;
  source: ImageSourcePropType;
  size: { width: number; height: number };
  first: Shift;
  onLoad?: () => void;
};

/** Each shift holds from one whole number to the next. */
const steps = (shifts: readonly Shift[], axis: 0 | 1) => ({
  inputRange: shifts.flatMap((_, index) => [index, index + 1 - 1e-4]),
  outputRange: shifts.flatMap((shift) => [shift[axis], shift[axis]]),
});

/** The whole sheet, shifted from frame to frame by the system. */
export function SpriteStrip({ ref, source, size, first, onLoad }: SpriteStripProps) {
  // Counts frames, not pixels: at 2.5 the shift at index 2 shows. State keeps it the same object
  // through all renders.
  const [value] = useState(() => new Animated.Value(0));
  // One still shift until the first `play`.
  const [shifts, setShifts] = useState<readonly Shift[]>([first]);
  const running = useRef<Animated.CompositeAnimation>(undefined);

  useEffect(() => () => value.stopAnimation(), [value]);

  useImperativeHandle(ref, () => ({
    play({ shifts, fps, loop, shouldResetAfterFinish, onFinish }) {
      running.current?.stop();
      value.setValue(0);
      setShifts(shifts);
      // By now the run's first shift is on show, and a loop stays there if motion is reduced.
      // Single runs play even then.
      if (fps <= 0 || (loop && isMotionReduced())) return;
      // Four shifts at 8 fps climb from 0 to 4 in 500 ms, 125 ms for each.
      const run = Animated.timing(value, {
        toValue: shifts.length,
        duration: (shifts.length / fps) * 1000,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      });
      running.current = loop ? Animated.loop(run) : run;
      running.current.start(() => {
        if (loop) return;
        onFinish?.();
        if (shouldResetAfterFinish) value.setValue(0);
      });
    },
    stop: () => running.current?.stop(),
    reset() {
      running.current?.stop();
      value.setValue(0);
    },
  }));

  const clamp = { extrapolate: 'clamp' } as const;
  return (
    <Animated.Image
      source={source}
      resizeMode="contain"
      onLoad={onLoad}
      style={[
        size,
        {
          transform: [
            { translateX: value.interpolate({ ...steps(shifts, 0), ...clamp }) },
            { translateY: value.interpolate({ ...steps(shifts, 1), ...clamp }) },
          ],
        },
      ]}
    />
  );
}
