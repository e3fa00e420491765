import type { AnalyticsEvent } from '#/app/analytics/analyticsHub';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import type { FullScreenAd } from '#/platform/ads';
import { setStatusBarHidden } from './setStatusBarHidden';
import { showAd } from './showAd';

/** Settles once the ad is gone: closed by the user, or never shown. */
export const showInterstitial = async (
  ad: FullScreenAd,
  properties: AnalyticsEvent['properties'],
) => {
  setStatusBarHidden(true);
  const gone = showAd(ad).catch(() => {});
  for (const key of [EventKey.AD_PAGEVIEW, EventKey.AD_WATCH_SUCCESS]) track(key, properties);
  await gone;
  setStatusBarHidden(false);
};
