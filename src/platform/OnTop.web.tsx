import { type CSSProperties, useRef } from 'react';
import { createPortal } from 'react-dom';
import { useNoEarlyPress } from './earlyPress';
import type { OnTopProps } from './OnTop';

export function OnTop({ news, children }: OnTopProps) {
  const box = useRef<HTMLDivElement>(null);
  useNoEarlyPress(box, news);
  return createPortal(
    <div ref={box} style={layer}>
      {children}
    </div>,
    document.body,
  );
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
