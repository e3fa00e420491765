/*
 * Draws a block of the given size whose colour swings between two greys of the theme for as long
 * as it is mounted.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = { width: number; height: number; style?: StyleProp<ViewStyle> };

/** Holds the place of a picture or a line of text that is still loading. */
export function PulsingBlock({ width, height, style }: Props) {
  // The keyframes are built from the theme's colours, so they are set here and not in the fixed
  // styles below.
  const { mono200, mono300 } = usePairloTheme().theme.main.colors;
  return (
    <Animated.View
      style={[
        styles.block,
        {
          width,
          height,
          backgroundColor: mono200,
          animationName: { from: { backgroundColor: mono200 }, to: { backgroundColor: mono300 } },
        },
        style,
      ]}
    />
  );
}

/**
 * Each direction takes 500 ms, so a full swing there and back lasts one second.
 */
const styles = {
  block: {
    borderRadius: 5,
    animationDuration: 500,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
} as const;
