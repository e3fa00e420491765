import { type AnalyticsEvent, analyticsHub } from '../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../app/analytics/clients';
import { EventKey } from '../../app/analytics/eventNames';
import type { FullScreenAd } from '../../platform/ads';
import { setStatusBarHidden } from './setStatusBarHidden';

/** Settles once the ad is gone: closed by the user, or never shown. */
export const showInterstitial = (ad: FullScreenAd, properties: AnalyticsEvent['properties']) =>
  new Promise<void>((resolve) => {
    const end = () => {
      unsubscribe();
      setStatusBarHidden(false);
      resolve();
    };
    const unsubscribe = ad.subscribe(({ type }) => {
      if (type === 'closed' || type === 'error') end();
    });
    setStatusBarHidden(true);
    ad.show().catch(end);
    for (const key of [EventKey.AD_PAGEVIEW, EventKey.AD_WATCH_SUCCESS])
      analyticsHub.track({ event: { key, properties }, clients: ALL_CLIENTS });
  });
