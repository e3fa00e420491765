import type { CSSProperties, ReactNode } from 'react';
import { createPortal } from 'react-dom';

export function OnTop({ children }: { children: ReactNode }) {
  return createPortal(<div style={layer}>{children}</div>, document.body);
}

const layer: CSSProperties = {
  position: 'fixed',
  inset: 0,
  // Popups stand in the page at 9999.
  zIndex: 10000,
  display: 'flex',
  flexDirection: 'column',
  pointerEvents: 'none',
};
