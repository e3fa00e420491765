import { useEffect, useState } from 'react';

/** How far something is that takes its time to open and to close; nothing until it is first opened. */
export const useOpening = (isOpen: boolean, durationMs: number) => {
  const [phase, setPhase] = useState<'opening' | 'open' | 'closing' | 'closed'>();
  const isShown = phase === 'opening' || phase === 'open';
  if (isOpen && !isShown) setPhase('opening');
  if (!isOpen && isShown) setPhase('closing');

  useEffect(() => {
    if (phase !== 'opening' && phase !== 'closing') return;
    const timer = setTimeout(() => setPhase(phase === 'opening' ? 'open' : 'closed'), durationMs);
    return () => clearTimeout(timer);
  }, [phase, durationMs]);
  return phase;
};
