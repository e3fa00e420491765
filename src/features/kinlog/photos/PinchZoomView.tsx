import type { ReactNode } from 'react';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const LARGEST_ZOOM = 4;

type Props = {
  /** Of what can be enlarged, which stands in the middle of the area that takes the fingers. */
  width: number;
  height: number;
  children: ReactNode;
};

/** Two fingers enlarge and move what is inside. One finger is left to the pager around it. */
export function PinchZoomView({ width, height, children }: Props) {
  const area = useSharedValue({ width, height });
  const now = useSharedValue({ zoom: 1, x: 0, y: 0 });

  const settle = () => {
    'worklet';
    const { x, y, ...last } = now.get();
    const zoom = Math.max(1, last.zoom);
    const [reachX, reachY] = [((zoom - 1) * width) / 2, ((zoom - 1) * height) / 2];
    now.set(
      withTiming({
        zoom,
        x: Math.min(reachX, Math.max(-reachX, x)),
        y: Math.min(reachY, Math.max(-reachY, y)),
      }),
    );
  };
  const pinch = usePinchGesture({
    // Else the browser would scroll or enlarge the page.
    // @ts-expect-error missing in the types
    touchAction: 'none',
    onUpdate: ({ scaleChange, focalX, focalY }) => {
      'worklet';
      const { zoom: last, x, y } = now.get();
      const zoom = Math.min(LARGEST_ZOOM, last * scaleChange);
      // The point between the fingers stays where it is, counted from the middle.
      const [midX, midY] = [focalX - area.get().width / 2, focalY - area.get().height / 2];
      now.set({
        zoom,
        x: midX - ((midX - x) * zoom) / last,
        y: midY - ((midY - y) * zoom) / last,
      });
    },
    onDeactivate: settle,
  });
  const pan = usePanGesture({
    // @ts-expect-error missing in the types
    touchAction: 'none',
    minPointers: 2,
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      const { zoom, x, y } = now.get();
      now.set({ zoom, x: x + changeX, y: y + changeY });
    },
    onDeactivate: settle,
  });
  const fingers = useSimultaneousGestures(pinch, pan);

  const style = useAnimatedStyle(() => {
    const { zoom, x, y } = now.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });
  return (
    <GestureDetector gesture={fingers}>
      <Animated.View
        onLayout={({ nativeEvent }) => area.set(nativeEvent.layout)}
        style={styles.area}
      >
        <Animated.View style={[{ width, height }, style]}>{children}</Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = { area: { flex: 1, alignItems: 'center', justifyContent: 'center' } } as const;
