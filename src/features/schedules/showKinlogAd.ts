import { trackRevenue } from '#/app/ads/trackRevenue';
import { setStatusBarHidden } from '#/features/ads/setStatusBarHidden';
import { showAd } from '#/features/ads/showAd';
import type { FullScreenAd } from '#/platform/ads';

/** Settles once the ad is gone: closed by the user, or never shown. */
export const showKinlogAd = async (ad: FullScreenAd, adId: string) => {
  const unsubscribe = ad.subscribe((event) => {
    if (event.type === 'paid') trackRevenue('kinlog_fork_interstitial', adId, event.revenue);
  });
  setStatusBarHidden(true);
  await showAd(ad).catch(() => {});
  setStatusBarHidden(false);
  unsubscribe();
};
