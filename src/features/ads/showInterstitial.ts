import { type AnalyticsEvent, analyticsHub } from '../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../app/analytics/clients';
import { EventKey } from '../../app/analytics/eventNames';
import type { FullScreenAd } from '../../platform/ads';
import { setStatusBarHidden } from './setStatusBarHidden';
import { showAd } from './showAd';

/** Settles once the ad is gone: closed by the user, or never shown. */
export const showInterstitial = async (
  ad: FullScreenAd,
  properties: AnalyticsEvent['properties'],
) => {
  setStatusBarHidden(true);
  const gone = showAd(ad).catch(() => {});
  for (const key of [EventKey.AD_PAGEVIEW, EventKey.AD_WATCH_SUCCESS])
    analyticsHub.track({ event: { key, properties }, clients: ALL_CLIENTS });
  await gone;
  setStatusBarHidden(false);
};
