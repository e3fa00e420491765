import { useEffect } from 'react';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';

/** Counts each time that a tab comes into sight: 0 is what the couple owns, 1 what it can buy. */
export const useTabView = (tab: 0 | 1, isFocused: boolean) =>
  useEffect(() => {
    if (!isFocused) return;
    track(EventKey.PETSPACE_TAP_PAGEVIEW, { tap_type: tab });
  }, [tab, isFocused]);
