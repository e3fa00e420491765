import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
} from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

const DISTANCE = 60;
/** Units a second: a flick this fast counts however short it was. */
const FLICK = 500;

type Props = { onLeave: () => void; children: ReactNode };

/** Goes back when it is pulled down. Sideways swipes go through to what lies inside. */
export function PullDownToLeave({ onLeave, children }: Props) {
  const pan = usePanGesture({
    // The browser would take the gesture for scrolling. The detector's own property is lost once the gesture is set.
    // @ts-expect-error missing in the types
    touchAction: 'none',
    activeOffsetY: 10,
    failOffsetX: [-10, 10],
    onDeactivate: ({ translationY, velocityY }) => {
      'worklet';
      if (translationY > DISTANCE || velocityY > FLICK) scheduleOnRN(onLeave);
    },
  });
  return (
    <GestureHandlerRootView style={styles.root}>
      <GestureDetector gesture={pan}>
        <View>{children}</View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = { root: { flexShrink: 0 } } as const;
