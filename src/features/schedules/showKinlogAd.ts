import { trackRevenue } from '#/app/ads/trackRevenue';
import { showInterstitial } from '#/features/ads/showInterstitial';
import type { FullScreenAd } from '#/platform/ads';

/** Settles once the ad is gone, and reports what it has earned. */
export const showKinlogAd = async (ad: FullScreenAd, adId: string) => {
  const unsubscribe = ad.subscribe((event) => {
    if (event.type === 'paid') trackRevenue('kinlog_fork_interstitial', adId, event.revenue);
  });
  await showInterstitial(ad);
  unsubscribe();
};
