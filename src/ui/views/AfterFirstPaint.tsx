import { type ReactNode, useDeferredValue } from 'react';

/** Draws its content once the page around it is in sight. */
export function AfterFirstPaint({ children }: { children: ReactNode }) {
  const isDue = useDeferredValue(true, false);
  return isDue && children;
}
