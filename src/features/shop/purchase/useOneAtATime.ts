import { useRef, useState } from 'react';

/** Runs one piece of work at a time; whatever else is begun meanwhile does nothing. */
export const useOneAtATime = () => {
  const isUnderWay = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  const alone = async (work: () => Promise<void>) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsBusy(true);
    await work().finally(() => {
      isUnderWay.current = false;
      setIsBusy(false);
    });
  };
  return { isBusy, alone };
};
