import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import type { AdRevenue } from '#/platform/ads';

/** Tells the attribution service what one showing of an ad has earned. */
export const trackRevenue = (
  action: 'banner' | 'reward' | 'kinlog_fork_interstitial',
  adId: string | undefined,
  { currency, precision, value }: AdRevenue,
) =>
  trackAttribution(AirbridgeStandardEventKey.AD_IMPRESSION, {
    action,
    semanticAttributes: {
      AD_ID: adId,
      AD_CURRENCY: currency,
      AD_PRECISION: precision,
      AD_VALUE: value,
    },
  });
