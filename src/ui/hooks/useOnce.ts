import { useRef } from 'react';

/** Acts when first called, and tells whether it did: a page is left once, however often its user presses. */
export const useOnce = (act: () => void) => {
  const isDone = useRef(false);
  return () => {
    if (isDone.current) return false;
    isDone.current = true;
    act();
    return true;
  };
};
