import { createPortal } from 'react-dom';
import type { OverlayProps } from './Overlay';

/** Draws its children above the whole app instead of in their place. */
export function Overlay({ children }: OverlayProps) {
  return createPortal(children, document.body);
}
