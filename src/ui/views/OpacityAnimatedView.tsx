import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

export type OpacityAnimatedViewProps = {
  duration?: number;
  delay?: number;
  /** Where the fade sets out. */
  from?: number;
  /** While true from the start, the content waits unseen. */
  shouldStopAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Fades its content in. */
export function OpacityAnimatedView({
  duration = 500,
  delay = 0,
  from = 0,
  shouldStopAnimation = false,
  style,
  children,
}: OpacityAnimatedViewProps) {
  const [opacity] = useState(() => new Animated.Value(from));
  useEffect(() => {
    if (shouldStopAnimation) return;
    Animated.timing(opacity, { toValue: 1, duration, delay, useNativeDriver: true }).start();
  }, [opacity, duration, delay, shouldStopAnimation]);
  return <Animated.View style={[{ flex: 1, opacity }, style]}>{children}</Animated.View>;
}
