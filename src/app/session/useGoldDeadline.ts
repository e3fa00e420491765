import { useEffect } from 'react';
import { useGlobalStore } from './useGlobalStore';

/** A timer holds 24 days at most, and gold lasts longer. */
const LONGEST_WAIT_MS = 24 * 60 * 60 * 1000;

/** Lets gold end while the app is open. */
export const useGoldDeadline = (premiumDeadline: string | null | undefined) => {
  useEffect(() => {
    if (!premiumDeadline) return;
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      const left = Date.parse(premiumDeadline) - Date.now();
      if (left >= 0) timer = setTimeout(look, Math.min(left + 1, LONGEST_WAIT_MS));
      else useGlobalStore.setState({ isPremiumCouple: false });
    };
    look();
    return () => clearTimeout(timer);
  }, [premiumDeadline]);
};
