import type { AnalyticsEvent } from '#/app/analytics/analyticsHub';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';

/** As soon as the ad is asked for, whatever becomes of it. */
export const trackInterstitial = (properties: AnalyticsEvent['properties']) => {
  track(EventKey.AD_PAGEVIEW, properties);
  track(EventKey.AD_WATCH_SUCCESS, properties);
};
