import { type ReactNode, useEffect, useRef } from 'react';
import { Platform, View, type ViewInstance } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDragsWithoutPress, useWheelTurns } from '#/platform/mouse';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { getTurn } from './getTurn';

const TURN_MS = 220;

type Props = {
  /** Places are counted from left to right, each as wide as the screen. */
  place: number;
  leftmost: number;
  rightmost: number;
  onTurn: (place: number) => void;
  /** Somebody tries to turn past an end. */
  onPassEnd?: () => void;
  children: ReactNode;
};

/** Turns one place for each swipe, however fast it is, and follows where `place` is changed otherwise. */
export function SwipeStrip({ place, leftmost, rightmost, onTurn, onPassEnd, children }: Props) {
  const { width } = useDimensions();
  const at = useSharedValue(place);
  const from = useSharedValue(place);

  const target = useRef(place);
  const turnTo = (to: number) => {
    target.current = to;
    onTurn(to);
  };
  useEffect(() => {
    if (target.current === place) return;
    target.current = place;
    at.set(withTiming(place, { duration: TURN_MS }));
  }, [place, at]);

  const pan = usePanGesture({
    // Leaves upright swipes to what scrolls inside. The detector's own property is lost once the gesture is set.
    // @ts-expect-error missing in the types
    touchAction: 'pan-y',
    // Two enlarge what is inside.
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      'worklet';
      from.set(at.get());
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      at.set(Math.min(rightmost, Math.max(leftmost, from.get() - translationX / width)));
    },
    onDeactivate: (swipe) => {
      'worklet';
      const turn = getTurn(swipe, width);
      const to = Math.min(rightmost, Math.max(leftmost, place + turn));
      at.set(withTiming(to, { duration: TURN_MS }));
      if (to !== place) scheduleOnRN(turnTo, to);
      else if (turn && onPassEnd) scheduleOnRN(onPassEnd);
    },
  });
  const strip = useRef<ViewInstance>(null);
  useDragsWithoutPress(strip);
  useWheelTurns(strip, (way) => {
    const to = place + way;
    if (to >= leftmost && to <= rightmost) onTurn(to);
    else onPassEnd?.();
  });
  const stripStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -at.get() * width }] }));

  return (
    <GestureHandlerRootView>
      {/* The detector stands still: on the moving strip, touches outside its first place would be lost. */}
      <GestureDetector gesture={pan}>
        <View style={styles.window}>
          <Animated.View ref={strip} style={[styles.strip, stripStyle]}>
            {children}
          </Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

type PlaceProps = { at: number; isInSight: boolean; children: ReactNode };

export function SwipePlace({ at, isInSight, children }: PlaceProps) {
  const { width } = useDimensions();
  return (
    <View
      aria-hidden={!isInSight}
      {...{ inert: !isInSight }}
      style={[styles.place, { width, left: at * width }]}
    >
      {children}
    </View>
  );
}

const styles = {
  window: {
    flex: 1,
    // A browser scrolls what is hidden as soon as it gets the focus, and the strip would stay aside.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
  },
  strip: { flex: 1 },
  place: { position: 'absolute', top: 0, bottom: 0 },
} as const;
