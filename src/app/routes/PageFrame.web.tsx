import { useIsFocused } from '@react-navigation/native';
import { type FocusEvent, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { useNoEarlyPress } from '#/platform/earlyPress';
import { giveFocus } from '#/platform/focus';
import { isMotionReduced } from '#/platform/motion';
import type { PageFrameProps } from './PageFrame';
import { NavigatorName } from './routeNames';

/** What the browser's stack lacks: the next page glides into place and takes the focus, and gives it back. */
export function PageFrame({
  name,
  animation = 'slide_from_right',
  comesIn = animation !== 'none',
  children,
}: PageFrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  useNoEarlyPress(frame, comesIn);
  useLayoutEffect(() => {
    if (isMotionReduced() || animation === 'none') return;
    const start = { opacity: 0, transform: START[animation] ?? 'none' };
    frame.current?.animate?.([start, {}], {
      duration: 220,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    });
  }, [animation]);
  const isInSight = useIsFocused();
  return (
    // Without this, the keyboard would still reach what other tabs and pages cover.
    <div ref={frame} inert={!isInSight} style={styles.page}>
      {name in NavigatorName ? children : <Page isInSight={isInSight}>{children}</Page>}
    </div>
  );
}

const START: { [Name in NonNullable<PageFrameProps['animation']>]?: string } = {
  slide_from_right: 'translateX(32px)',
  slide_from_bottom: 'translateY(32px)',
};

function Page({ isInSight, children }: { isInSight: boolean; children: ReactNode }) {
  const page = useRef<HTMLElement>(null);
  const lastFocused = useRef<HTMLElement>(null);
  useEffect(() => {
    if (isInSight) giveFocus(lastFocused.current, page.current);
  }, [isInSight]);

  const remember = ({ target, currentTarget }: FocusEvent<HTMLElement>) => {
    // React tells of popups, too, which lie elsewhere in the document.
    if (currentTarget.contains(target)) lastFocused.current = target;
  };
  return (
    <main ref={page} tabIndex={-1} onFocus={remember} style={styles.page}>
      {children}
    </main>
  );
}

const styles = {
  page: { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 },
} as const;
