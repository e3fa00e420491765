/*
 * Draws the ring at a day's number and runs its bounce. The day's needToAnimate mark starts it,
 * and its end takes the mark out of the shared calendar data, which comes back here through
 * useDayData.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '#/platform/motion';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Picture } from '#/ui/views/Picture';
import { useCalendarData, useDayData } from './CalendarDataProvider';

/** Marks a day, and bounces once when the day asks for it. */
export function SelectionRing({ date, tintColor }: { date: Date; tintColor?: string }) {
  const calendar = useCalendarData();
  const isBouncing = useDayData(date)?.needToAnimate ?? false;
  const [scale] = useState(() => new Animated.Value(1));
  // As an effect event it sees the latest date and calendar, though neither is a dependency that
  // could start the bounce again.
  const end = useEffectEvent(() =>
    calendar.apply([
      {
        type: 'day',
        position: date,
        // The spread keeps the day's other marks. If the flag stayed, a ring mounted later for
        // this day would bounce again.
        newData: (current) => ({ ...current, needToAnimate: undefined }),
      },
    ]),
  );
  useEffect(() => {
    if (!isBouncing) return;
    const to = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: isMotionReduced() ? 0 : 300,
        useNativeDriver: hasNativeDriver,
      });
    // Grows to 1.3 and returns to 1. With reduced motion both steps last 0 ms, but the mark is
    // still taken back.
    Animated.sequence([to(1.3), to(1)]).start(() => end());
  }, [isBouncing, scale]);

  return (
    <Animated.View style={[styles.ring, { transform: [{ scale }] }]}>
      <Picture
        source={CALENDAR_IMAGES.DAY_SELECTED}
        tintColor={tintColor}
        resizeMode="contain"
        style={styles.picture}
      />
    </Animated.View>
  );
}

const styles = {
  ring: { position: 'absolute', top: 5, left: 0 },
  picture: { width: 22, height: 22 },
} as const;
