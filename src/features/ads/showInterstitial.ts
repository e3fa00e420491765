import type { FullScreenAd } from '#/platform/ads';
import { setStatusBarHidden } from './setStatusBarHidden';
import { showAd } from './showAd';

/** Settles once the ad is gone: closed by the user, or never shown. */
export const showInterstitial = async (ad: FullScreenAd) => {
  setStatusBarHidden(true);
  await showAd(ad).catch(() => {});
  setStatusBarHidden(false);
};
