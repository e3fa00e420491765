import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import type { OpacityAnimatedViewProps } from './OpacityAnimatedView';

/** No style sheet's animation: that would start again whenever a hidden page comes back. */
export function OpacityAnimatedView({
  duration = 500,
  delay = 0,
  from = 0,
  shouldStopAnimation = false,
  style,
  children,
}: OpacityAnimatedViewProps) {
  const box = useRef<HostInstance>(null);
  const [isWaiting, setIsWaiting] = useState(shouldStopAnimation);
  if (isWaiting && !shouldStopAnimation) setIsWaiting(false);

  const fadeIn = useEffectEvent(() => {
    const element = box.current as unknown as HTMLElement;
    element.animate?.([{ opacity: from }, {}], {
      duration,
      delay,
      easing: 'ease-out',
      fill: 'backwards',
    });
  });
  useLayoutEffect(() => {
    if (!isWaiting) fadeIn();
  }, [isWaiting]);

  return (
    <View ref={box} style={[{ flex: 1 }, style, isWaiting && { opacity: 0 }]}>
      {children}
    </View>
  );
}
