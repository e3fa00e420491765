import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { Typography } from '#/ui/text/Typography';
import { SMALL_DEVICE } from '#/ui/theme/colors';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

type Props = { seconds: number; secondsLeft: number; isPaused: boolean };

export function CountdownRing({ seconds, secondsLeft, isPaused }: Props) {
  const { button500 } = usePairloTheme().theme.main.colors;
  const { height } = useDimensions();
  const [size, stroke] = height > SMALL_DEVICE.height ? [55, 4] : [50, 3];
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;

  return (
    <View role="timer" style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={styles.circle}>
        <AnimatedCircle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="none"
          stroke={button500}
          strokeWidth={stroke}
          strokeDasharray={length}
          animatedProps={{
            animationName: { from: { strokeDashoffset: 0 }, to: { strokeDashoffset: length } },
            animationDuration: seconds * 1000,
            animationTimingFunction: 'linear',
            animationFillMode: 'forwards',
            animationPlayState: isPaused ? 'paused' : 'running',
          }}
        />
      </Svg>
      <Typography variant="title3Bold">{secondsLeft}</Typography>
    </View>
  );
}

const styles = {
  ring: { alignItems: 'center', justifyContent: 'center' },
  circle: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
} as const;
