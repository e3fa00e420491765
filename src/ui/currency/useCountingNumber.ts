import { useEffect, useRef, useState } from 'react';

const COUNTING_MS = 600;

/** Counts from the number on show to a new one, in whole numbers, and rests there. */
export const useCountingNumber = (value: number) => {
  const [shown, setShown] = useState(value);
  const latest = useRef(value);

  useEffect(() => {
    const from = latest.current;
    if (from === value) return;
    const start = performance.now();
    const step = () => {
      const part = Math.min((performance.now() - start) / COUNTING_MS, 1);
      latest.current = part === 1 ? value : from + (value - from) * (1 - (1 - part) ** 3);
      setShown(latest.current);
      if (part < 1) frame = requestAnimationFrame(step);
    };
    let frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [value]);

  return Math.floor(shown);
};
