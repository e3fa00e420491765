import { useEffect } from 'react';
import { analyticsHub } from '../../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../../app/analytics/clients';
import { EventKey } from '../../../app/analytics/eventNames';

/** Counts each time that a tab comes into sight: 0 is what the couple owns, 1 what it can buy. */
export const useTabView = (tab: 0 | 1, isFocused: boolean) =>
  useEffect(() => {
    if (!isFocused) return;
    analyticsHub.track({
      event: { key: EventKey.PETSPACE_TAP_PAGEVIEW, properties: { tap_type: tab } },
      clients: ALL_CLIENTS,
    });
  }, [tab, isFocused]);
