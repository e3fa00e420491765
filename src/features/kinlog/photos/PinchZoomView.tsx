import type { ReactNode } from 'react';
import { GestureDetector, usePinchGesture } from 'react-native-gesture-handler';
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
  const start = useSharedValue({ zoom: 1, x: 0, y: 0 });

  const pinch = usePinchGesture({
    // Else the browser would scroll or enlarge the page.
    // @ts-expect-error missing in the types
    touchAction: 'none',
    onActivate: ({ focalX, focalY }) => {
      'worklet';
      const { zoom, x, y } = now.get();
      // The point below the fingers, counted from the middle of the photo.
      start.set({
        zoom,
        x: (focalX - area.get().width / 2 - x) / zoom,
        y: (focalY - area.get().height / 2 - y) / zoom,
      });
    },
    onUpdate: ({ scale, focalX, focalY }) => {
      'worklet';
      const zoom = Math.min(LARGEST_ZOOM, start.get().zoom * scale);
      now.set({
        zoom,
        x: focalX - area.get().width / 2 - start.get().x * zoom,
        y: focalY - area.get().height / 2 - start.get().y * zoom,
      });
    },
    onDeactivate: () => {
      'worklet';
      const { zoom, x, y } = now.get();
      const settled = Math.max(1, zoom);
      const [reachX, reachY] = [((settled - 1) * width) / 2, ((settled - 1) * height) / 2];
      now.set(
        withTiming({
          zoom: settled,
          x: Math.min(reachX, Math.max(-reachX, x)),
          y: Math.min(reachY, Math.max(-reachY, y)),
        }),
      );
    },
  });
  const style = useAnimatedStyle(() => {
    const { zoom, x, y } = now.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });
  return (
    <GestureDetector gesture={pinch}>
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
