import { useRef } from 'react';

/** Of presses that follow each other quickly, only the first one counts. */
export const useFirstPress = (pauseMs: number) => {
  const countedAt = useRef(Number.NEGATIVE_INFINITY);
  return (act: () => void) => {
    const now = performance.now();
    if (now - countedAt.current < pauseMs) return;
    countedAt.current = now;
    act();
  };
};
