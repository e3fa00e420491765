import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from './Picture';

type Props = {
  totalValue: number;
  currentValue: number;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  styles?: { progress?: StyleProp<ViewStyle>; icon?: StyleProp<ImageStyle> };
};

/** How far the indicator reaches back over the end of the fill. */
const INDICATOR_OVERLAP = 17;

export function ProgressBar({
  totalValue,
  currentValue,
  width = 254,
  height = 18,
  style,
  styles: own,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const target = (currentValue / (totalValue > 0 ? totalValue : 1)) * width;
  const [fill] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(fill, {
      toValue: target,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  }, [fill, target]);

  const end = Math.max(target, 1);
  const left = fill.interpolate({
    inputRange: [0, end],
    outputRange: [0, target && target - INDICATOR_OVERLAP],
    extrapolate: 'clamp',
  });
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={totalValue}
      aria-valuenow={currentValue}
      style={[styles.track, { width, height, backgroundColor: colors.mono100 }, style]}
    >
      <Animated.View
        style={[
          styles.fill,
          { width: fill, backgroundColor: colors.emotionBasic[3] },
          own?.progress,
        ]}
      />
      <Animated.View style={[styles.icon, { left }]}>
        <Picture source={IMAGES.PROGRESS_INDICATOR} style={[styles.picture, own?.icon]} />
      </Animated.View>
    </View>
  );
}

const styles = {
  track: { borderRadius: 10, padding: 2 },
  fill: { height: '100%', borderRadius: 10 },
  icon: { position: 'absolute', top: -8 },
  picture: { width: 34, height: 34 },
} as const;
