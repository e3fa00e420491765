import { useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import type { OpacityAnimatedViewProps } from './OpacityAnimatedView';

/** No style sheet's animation: that would start again whenever a hidden page comes back. */
export function OpacityAnimatedView({
  duration = 500,
  shouldStopAnimation = false,
  style,
  children,
}: OpacityAnimatedViewProps) {
  const box = useRef<HostInstance>(null);
  const [isWaiting, setIsWaiting] = useState(shouldStopAnimation);
  if (isWaiting && !shouldStopAnimation) setIsWaiting(false);

  useLayoutEffect(() => {
    if (isWaiting) return;
    const element = box.current as unknown as HTMLElement;
    element.animate?.([{ opacity: 0 }, {}], { duration, easing: 'ease-out' });
  }, [isWaiting, duration]);

  return (
    <View ref={box} style={[{ flex: 1 }, style, isWaiting && { opacity: 0 }]}>
      {children}
    </View>
  );
}
