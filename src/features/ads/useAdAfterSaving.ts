import { useEffect, useState } from 'react';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { createAd } from '#/platform/ads';
import { showInterstitial } from './showInterstitial';

type Options = {
  adId: string;
  /** Loads it while the user writes. */
  isWanted: boolean;
  /** For analytics. */
  previousScreen: string;
  action: string;
  /** Between the saving and the ad. */
  pauseMs: number;
};

/** The full-screen ad that may follow what a user has saved. */
export const useAdAfterSaving = ({ adId, isWanted, previousScreen, action, pauseMs }: Options) => {
  const [ad] = useState(() => createAd('interstitial', adId));
  useEffect(() => {
    if (isWanted) ad.load();
  }, [ad, isWanted]);

  return {
    isAdLoaded: () => ad.isLoaded,
    /** Settles when the ad is gone, whatever became of it. */
    async showAd() {
      await new Promise((resolve) => setTimeout(resolve, pauseMs));
      const isGone = showInterstitial(ad, {
        ad_type: 'stochastic',
        previous_screen: previousScreen,
      });
      trackAttribution(AirbridgeStandardEventKey.AD_IMPRESSION, {
        action,
        semanticAttributes: { AD_ID: adId },
      });
      await isGone;
    },
  };
};
