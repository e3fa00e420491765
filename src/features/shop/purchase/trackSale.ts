import { AirbridgeStandardEventKey, type EventKey } from '#/app/analytics/eventNames';
import { track, trackAttribution } from '#/app/analytics/track';
import type { StoreProduct, StorePurchase } from '#/platform/purchases';
import { extractPriceToNumber } from './extractPriceToNumber';

/** What analytics are told of a price; 0 while there is none. */
export const priceFacts = (price: string | undefined, currency = '') => ({
  purchase_price: extractPriceToNumber(price ?? '') ?? 0,
  currency,
});

type Sale = {
  event: EventKey;
  action: 'gold_purchase' | 'ruby_purchase';
  purchase: StorePurchase;
  product?: Partial<StoreProduct>;
};

/** Something was sold for real money. */
export const trackSale = ({ event, action, purchase, product }: Sale) => {
  const facts = priceFacts(product?.localizedPrice, product?.currency);
  track(event, facts);
  trackAttribution(AirbridgeStandardEventKey.ECOMMERCE_ORDER_COMPLETED, {
    action,
    value: facts.purchase_price,
    semanticAttributes: {
      transactionID: purchase.transactionId,
      currency: facts.currency,
      inAppPurchased: true,
      products: [{ productID: purchase.productId }],
    },
  });
};
