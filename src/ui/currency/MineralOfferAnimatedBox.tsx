/*
 * Shows an amount and measures where it stands, so that the flight can start there. Each layout of
 * the box stores a new location, which goes down to AnimatedMineral as a prop, while the parent's
 * ref passes straight through to it. A layout has to be measured before the flight is run, as the
 * location is all zeros until then.
 */
import { type Ref, useRef, useState } from 'react';
import {
  type HostInstance,
  type LayoutChangeEvent,
  Platform,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { AnimatedMineral, type FlightHandle } from './AnimatedMineral';
import { MineralOfferInfoBox } from './MineralOfferInfoBox';

type Props = {
  ref?: Ref<FlightHandle>;
  amount: number;
  currencyUsed?: string;
  onEndAnimation?: () => void;
};

/** An amount whose pebbles or rubies fly off from where it stands. */
export function MineralOfferAnimatedBox({ ref, amount, currencyUsed, onEndAnimation }: Props) {
  const box = useRef<HostInstance>(null);
  const statusBar = useSafeAreaInsets().top;
  // A wide window shows the app, and so its counters, in a column in the middle.
  const beside = Math.max(0, useWindowDimensions().width - APP_MAX_WIDTH) / 2;
  const [location, setLocation] = useState({ x: 0, y: 0, pageX: 0, pageY: 0 });

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    box.current?.measureInWindow((windowX, pageY) => {
      // From window to column coordinates: in a window 1,030 wide the column of 430 starts at 300,
      // so a box at 450 stands at 150.
      const pageX = windowX - beside;
      setLocation({
        x: layout.x + (currencyUsed === 'ruby' ? 100 : 0),
        y: layout.y,
        ...(Platform.OS === 'android'
          ? { pageX: pageX - 50, pageY: pageY - 30 }
          : { pageX, pageY: pageY + statusBar + 10 }),
      });
    });

  return (
    <>
      <AnimatedMineral
        ref={ref}
        mineralBoxLocation={location}
        currencyUsed={currencyUsed}
        onEndAnimation={onEndAnimation}
      />
      <View ref={box} onLayout={onLayout}>
        <MineralOfferInfoBox amount={amount} currencyUsed={currencyUsed} />
      </View>
    </>
  );
}
