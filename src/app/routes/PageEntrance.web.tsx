import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { isMotionReduced } from '../../platform/motion';

type Animation = NativeStackNavigationOptions['animation'];
type Props = { animation: Animation; children: ReactNode };

const START: { [Name in NonNullable<Animation>]?: string } = {
  slide_from_right: 'translateX(32px)',
  slide_from_bottom: 'translateY(32px)',
};

/** The browser's stack shows the next page at once; this lets it glide into place. */
export function PageEntrance({ animation = 'slide_from_right', children }: Props) {
  const page = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (isMotionReduced() || animation === 'none') return;
    const start = { opacity: 0, transform: START[animation] ?? 'none' };
    page.current?.animate?.([start, {}], {
      duration: 220,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    });
  }, [animation]);
  return (
    <div ref={page} style={styles.page}>
      {children}
    </div>
  );
}

const styles = {
  page: { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 },
} as const;
