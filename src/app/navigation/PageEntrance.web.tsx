import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { isMotionReduced } from '../../platform/motion';

type Props = { children: ReactNode };

/** The browser's stack shows the next page at once; this lets it rise into place. */
export function PageEntrance({ children }: Props) {
  const page = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (isMotionReduced()) return;
    page.current?.animate?.([{ opacity: 0, transform: 'translateY(32px)' }, {}], {
      duration: 220,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    });
  }, []);
  return (
    <div ref={page} style={styles.page}>
      {children}
    </div>
  );
}

const styles = {
  page: { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 },
} as const;
