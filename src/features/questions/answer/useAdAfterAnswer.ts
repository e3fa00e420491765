import { useEffect, useState } from 'react';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { showInterstitial } from '#/features/ads/showInterstitial';
import { createAd } from '#/platform/ads';

const PROPERTIES = { ad_type: 'stochastic', previous_screen: 'upload_qna' };

const trackImpression = () =>
  trackAttribution(AirbridgeStandardEventKey.AD_IMPRESSION, {
    action: 'qna_interstitial',
    semanticAttributes: { AD_ID: ADMOB_ID.ANSWER_FULLSCREEN_ID },
  });

/** The full-screen ad that may follow a saved answer; it loads while the user writes. */
export const useAdAfterAnswer = (isPremiumCouple: boolean) => {
  const [ad] = useState(() => createAd('interstitial', ADMOB_ID.ANSWER_FULLSCREEN_ID));
  useEffect(() => {
    if (!isPremiumCouple) ad.load();
  }, [ad, isPremiumCouple]);

  return {
    isAdLoaded: () => ad.isLoaded,
    /** Settles when the ad is gone, whatever became of it. */
    async showAd() {
      await new Promise((resolve) => setTimeout(resolve, 300));
      const isGone = showInterstitial(ad, PROPERTIES);
      trackImpression();
      await isGone;
    },
  };
};
