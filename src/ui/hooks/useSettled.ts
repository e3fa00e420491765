import { useEffect, useState } from 'react';

/** A value once it has stayed the same for a while; the one before until then. */
export const useSettled = <Value>(value: Value, delayMs: number) => {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);
  return settled;
};
