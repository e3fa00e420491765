import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { showInterstitial } from '#/features/ads/showInterstitial';
import { trackInterstitial } from '#/features/ads/trackInterstitial';
import type { FullScreenAd } from '#/platform/ads';

const AFTER_SAVING_MS = 300;

/** Settles once the ad is gone. */
export const showAnswerAd = async (ad: FullScreenAd) => {
  await new Promise((resolve) => setTimeout(resolve, AFTER_SAVING_MS));
  const gone = showInterstitial(ad);
  trackInterstitial({ ad_type: 'stochastic', previous_screen: 'upload_qna' });
  trackAttribution(AirbridgeStandardEventKey.AD_IMPRESSION, {
    action: 'qna_interstitial',
    semanticAttributes: { AD_ID: ADMOB_ID.ANSWER_FULLSCREEN_ID },
  });
  await gone;
};
