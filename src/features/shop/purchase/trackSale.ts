/*
 * Tells analytics of a sale twice: as the app's own event for the kind of product, and as a
 * completed order for attribution. The price and currency come from the store's product list,
 * looked up by product id, as the purchase is used here just for its ids. sell calls this for new
 * grants alone, so a purchase that was granted earlier isn't counted again.
 */
import { AirbridgeStandardEventKey, EventKey } from '#/app/analytics/eventNames';
import { track, trackAttribution } from '#/app/analytics/track';
import { type StorePurchase, useStore } from '#/platform/purchases';
import { extractPriceToNumber } from './extractPriceToNumber';

/** What analytics are told of a price; 0 while there is none. */
export const priceFacts = (price: string | undefined, currency = '') => ({
  purchase_price: extractPriceToNumber(price ?? '') ?? 0,
  currency,
});

const SALES = {
  GEM: { event: EventKey.RUBY_PURCHASE_SUCCESS, action: 'ruby_purchase' },
  PREMIUM: { event: EventKey.GOLD_PURCHASE_SUCCESS, action: 'gold_purchase' },
} as const;

/** Something was sold for real money. */
export const trackSale = (
  productType: keyof typeof SALES,
  { productId, transactionId }: StorePurchase,
) => {
  const { event, action } = SALES[productType];
  const { products } = useStore.getState();
  const product = products.find((one) => one.productId === productId);
  // A product that isn't in the loaded list gives a price of 0 and an empty currency; "$1,234.50"
  // gives 1234.5.
  const facts = priceFacts(product?.localizedPrice, product?.currency);
  track(event, facts);
  trackAttribution(AirbridgeStandardEventKey.ECOMMERCE_ORDER_COMPLETED, {
    action,
    value: facts.purchase_price,
    semanticAttributes: {
      transactionID: transactionId,
      currency: facts.currency,
      inAppPurchased: true,
      products: [{ productID: productId }],
    },
  });
};
