import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Draws its children above the whole app instead of in their place. */
export function Overlay({ children }: { children: ReactNode }) {
  return createPortal(children, document.body);
}
