import type { CSSProperties, ReactNode } from 'react';
import { createPortal } from 'react-dom';

export function OnTop({ children }: { children: ReactNode }) {
  return createPortal(<div style={layer}>{children}</div>, document.body);
}

const layer: CSSProperties = {
  position: 'fixed',
  inset: 0,
  // What the phone asks stands at 10000.
  zIndex: 10001,
  display: 'flex',
  flexDirection: 'column',
  pointerEvents: 'none',
};
