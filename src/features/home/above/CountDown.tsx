/*
 * Shows the hours and minutes left until baseTime and calls onEnd when that moment comes. A chain
 * of single timers drives it: each tick stores the time, which redraws the text, and then sets the
 * next timer until nothing is left.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { twoDigits } from '#/utils/twoDigits';

const MINUTE_MS = 60_000;

type Props = {
  baseTime: Date;
  icon: ImageSourcePropType;
  /** Seconds between two looks at the clock. */
  timeInterval?: number;
  /**
   * Not called if baseTime has already passed on mounting, as no timer is set then.
   */
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Hours and minutes until a moment. */
export function CountDown({ baseTime, icon, timeInterval = 60, onEnd, style }: Props) {
  const { colors } = usePairloTheme().theme.main;
  // A number, so that an equal Date made anew on each render does not restart the effect.
  const end = baseTime.getTime();
  const [now, setNow] = useState(() => Date.now());
  // Calls the latest onEnd without making it a dependency that would restart the timer.
  const tellEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      const left = end - Date.now();
      // The shorter wait wins, so the end is not overshot: with 90 seconds left, it ticks after 60
      // and again after 30.
      if (left > 0) timer = setTimeout(tick, Math.min(left, timeInterval * 1_000));
    };
    const tick = () => {
      setNow(Date.now());
      if (Date.now() >= end) tellEnd();
      wait();
    };
    wait();
    return () => clearTimeout(timer);
  }, [end, timeInterval]);

  const text = ` ${timeLeft(end - now)}`;
  return (
    <View style={[styles.row, style]}>
      <Picture source={icon} tintColor={colors.mono500} style={styles.icon} />
      <Typography
        variant="number4"
        textAlign="left"
        style={[styles.text, { color: colors.mono500 }]}
      >
        {text}
      </Typography>
    </View>
  );
}

/**
 * 5 h 7 min 50 s is 307 whole minutes, which gives 05 : 07. A moment in the past stays at 00 : 00.
 */
const timeLeft = (milliseconds: number) => {
  const minutes = Math.max(Math.floor(milliseconds / MINUTE_MS), 0);
  return [Math.floor(minutes / 60), minutes % 60].map(twoDigits).join(' : ');
};

const isAndroid = Platform.OS === 'android';

const styles = {
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  icon: { width: 22, height: 22 },
  text: { fontSize: 13, minWidth: isAndroid ? 80 : 95, top: isAndroid ? 0 : 2 },
} as const;
