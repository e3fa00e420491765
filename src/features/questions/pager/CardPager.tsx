import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TURN_MS = 220;
/** Units a second: a flick this fast turns the card however short it was. */
const FLICK = 150;

type Props<Item> = {
  /** The first one lies at the right end. */
  items: readonly Item[];
  index: number;
  getKey: (item: Item) => string;
  width: number;
  onTurn: (index: number) => void;
  renderCard: (item: Item) => ReactNode;
};

/**
 * Turns one card for each swipe. Only the card shown and its neighbours are mounted, each at a fixed place on
 * a strip counted from the card shown first, so that cards can join at both ends while nothing on screen moves.
 */
export function CardPager<Item>({ items, index, getKey, width, onTurn, renderCard }: Props<Item>) {
  const [firstKey] = useState(() => items[index] && getKey(items[index]));
  const zero = Math.max(
    0,
    items.findIndex((item) => getKey(item) === firstKey),
  );
  const place = index - zero;
  const newest = -zero;
  const oldest = items.length - 1 - zero;

  const at = useSharedValue(place);
  const from = useSharedValue(place);
  const turnTo = (to: number) => onTurn(to + zero);

  const pan = usePanGesture({
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      'worklet';
      from.value = at.value;
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      at.value = Math.min(oldest, Math.max(newest, from.value + translationX / width));
    },
    onDeactivate: ({ translationX, velocityX }) => {
      'worklet';
      const isTurned = Math.abs(translationX) > width / 2 || Math.abs(velocityX) > FLICK;
      const to = isTurned
        ? Math.min(oldest, Math.max(newest, place + Math.sign(translationX)))
        : place;
      at.value = withTiming(to, { duration: TURN_MS });
      if (to !== place) scheduleOnRN(turnTo, to);
    },
  });
  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: at.value * width }] }));

  return (
    // The detector stands still: on the moving strip, touches outside its first place would be lost.
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.window}>
        <Animated.View style={[styles.strip, strip]}>
          {[index + 1, index, index - 1].map((position) => {
            const item = items[position];
            if (!item) return null;
            const isShown = position === index;
            return (
              <View
                key={getKey(item)}
                aria-hidden={!isShown}
                {...{ inert: !isShown }}
                style={[styles.card, { width, left: (zero - position) * width }]}
              >
                {renderCard(item)}
              </View>
            );
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = {
  window: { flex: 1, overflow: 'hidden' },
  strip: { flex: 1 },
  card: { position: 'absolute', top: 0, bottom: 0 },
} as const;
