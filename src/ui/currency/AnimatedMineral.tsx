import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '#/platform/motion';
import { Picture } from '#/ui/views/Picture';
import { currencyPicture } from './currencyPicture';

/** Where the amount stands: `x` and `y` in its card, `pageX` and `pageY` on the screen. */
type MineralBoxLocation = { x: number; y: number; pageX: number; pageY: number };

export type FlightHandle = { run: () => void };

type Props = {
  ref?: Ref<FlightHandle>;
  mineralBoxLocation: MineralBoxLocation;
  currencyUsed?: string;
  onEndAnimation?: () => void;
};

const ICONS = [0, 1, 2, 3, 4];
const APART_MS = 100;
const FLIGHT_MS = 500;

/** Five pebbles or rubies that fly to the counters at the top left. */
export function AnimatedMineral({
  ref,
  mineralBoxLocation: { x, y, pageX, pageY },
  currencyUsed,
  onEndAnimation,
}: Props) {
  const [flights] = useState(() => ICONS.map(() => new Animated.Value(0)));

  useImperativeHandle(ref, () => ({
    run() {
      const start = flights.map((flight) =>
        Animated.timing(flight, {
          toValue: 1,
          duration: FLIGHT_MS,
          easing: Easing.linear,
          useNativeDriver: hasNativeDriver,
        }),
      );
      Animated.stagger(APART_MS, start).start(() => {
        for (const flight of flights) flight.setValue(0);
        onEndAnimation?.();
      });
    },
  }));

  if (isMotionReduced()) return null;
  const restX = currencyUsed === 'ruby' ? -75 : 0;
  return (
    <View pointerEvents="none" style={[styles.anchor, { left: x, top: y }]}>
      {flights.map((flight, index) => {
        const along = (from: number, to: number, easing = Easing.inOut(Easing.ease)) =>
          flight.interpolate({ inputRange: [0, 1], outputRange: [from, to], easing });
        const style = {
          opacity: flight.interpolate({ inputRange: [0, 0.999, 1], outputRange: [0, 1, 0] }),
          transform: [
            { translateX: along(restX, -pageX, Easing.circle) },
            { translateY: along(0, -pageY, Easing.circle) },
            { scale: along(1, 0.6) },
          ],
        };
        return (
          <Animated.View key={ICONS[index]} style={style}>
            <Picture
              source={currencyPicture(currencyUsed)}
              resizeMode="contain"
              style={styles.picture}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = {
  anchor: { position: 'absolute', width: 0, height: 0, zIndex: 1 },
  picture: { width: 50, height: 50, marginLeft: 3, marginRight: 1 },
} as const;
