import type { AdRevenue } from '../../platform/ads';
import { analyticsHub } from '../analytics/analyticsHub';
import { Airbridge } from '../analytics/clients';
import { AirbridgeStandardEventKey } from '../analytics/eventNames';

/** Tells the attribution service what one showing of an ad has earned. */
export const trackRevenue = (
  action: 'banner' | 'reward',
  adId: string | undefined,
  { currency, precision, value }: AdRevenue,
) =>
  analyticsHub.track({
    event: {
      key: AirbridgeStandardEventKey.AD_IMPRESSION,
      airbridgeOptions: {
        action,
        semanticAttributes: {
          AD_ID: adId,
          AD_CURRENCY: currency,
          AD_PRECISION: precision,
          AD_VALUE: value,
        },
      },
    },
    clients: [Airbridge],
  });
