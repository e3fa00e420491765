import { useState } from 'react';
import {
  Animated,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { hasNativeDriver, isMotionReduced } from '#/platform/motion';
import { Picture } from '#/ui/views/Picture';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  source: ImageSourcePropType;
  size?: number;
  /** Takes the place of `size`. */
  imageStyle?: StyleProp<ImageStyle>;
  scaleAnimValue?: Animated.Value;
  opacityAnimValue?: Animated.Value;
  animatedStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
};

const run = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 100,
    useNativeDriver: hasNativeDriver,
  }).start();

/** A picture that shrinks and dims while it is pressed. */
export function FloatingImageButton({
  source,
  size,
  imageStyle = { width: size, height: size },
  scaleAnimValue,
  opacityAnimValue,
  animatedStyle,
  ...props
}: Props) {
  const [own] = useState(() => ({ scale: new Animated.Value(1), opacity: new Animated.Value(1) }));
  const scale = scaleAnimValue ?? own.scale;
  const opacity = opacityAnimValue ?? own.opacity;
  const press = (toScale: number, toOpacity: number) => () => {
    if (!isMotionReduced()) run(scale, toScale);
    run(opacity, toOpacity);
  };
  return (
    <Pressable
      role="button"
      {...props}
      onPressIn={press(0.9, 0.8)}
      onPressOut={press(1, 1)}
      unstable_pressDelay={0}
    >
      <Animated.View style={[{ opacity, transform: [{ scale }] }, animatedStyle]}>
        <Picture source={source} resizeMode="contain" style={imageStyle} />
      </Animated.View>
    </Pressable>
  );
}
