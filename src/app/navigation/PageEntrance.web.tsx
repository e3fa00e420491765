/*
 * Lets a page in the browser fade in while it glides 32 pixels into place, from the right or from
 * below.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { isMotionReduced } from '../../platform/motion';

type Props = { isFromTheSide: boolean; children: ReactNode };

/** The browser's stack shows the next page at once; this lets it glide into place. */
export function PageEntrance({ isFromTheSide, children }: Props) {
  const page = useRef<HTMLDivElement>(null);
  // A layout effect runs before the browser paints, so the page isn't seen at its final place
  // first.
  useLayoutEffect(() => {
    if (isMotionReduced()) return;
    const start = isFromTheSide ? 'translateX(32px)' : 'translateY(32px)';
    // The empty last keyframe stands for the page's own style, so the glide ends there and leaves
    // nothing behind. Where the browser has no animate, the page is simply there.
    page.current?.animate?.([{ opacity: 0, transform: start }, {}], {
      duration: 220,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    });
  }, [isFromTheSide]);
  return (
    <div ref={page} style={styles.page}>
      {children}
    </div>
  );
}

const styles = {
  page: { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 },
} as const;
