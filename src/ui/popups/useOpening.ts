import { useEffect, useState } from 'react';

/**
 * `[phase, opening]`: how far something is that takes its time to open and to close, nothing until it is first opened,
 * and a key for what it holds, so that each opening begins anew, also one that comes while the last still fades.
 */
export const useOpening = (isOpen: boolean, durationMs: number) => {
  const [phase, setPhase] = useState<'opening' | 'open' | 'closing' | 'closed'>();
  const [opening, setOpening] = useState(0);
  const isShown = phase === 'opening' || phase === 'open';
  if (isOpen && !isShown) {
    setPhase('opening');
    setOpening(opening + 1);
  }
  if (!isOpen && isShown) setPhase('closing');

  useEffect(() => {
    if (phase !== 'opening' && phase !== 'closing') return;
    const timer = setTimeout(() => setPhase(phase === 'opening' ? 'open' : 'closed'), durationMs);
    return () => clearTimeout(timer);
  }, [phase, durationMs]);
  return [phase, opening] as const;
};
