import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { purchases, StoreError, type StorePurchase, useStore } from '#/platform/purchases';
import { type IAPProductType, processPurchaseNavigation } from './processPurchaseNavigation';

type Settings = {
  /** What the page sells. */
  productIds: readonly string[];
  isConsumable: boolean;
};

/**
 * Sells what the phone's store has, in this order: the user pays, the server grants, the purchase is finished. What
 * was interrupted stays unfinished, and comes back with the next start in place of a new purchase.
 */
export const useInAppPurchase = ({ productIds, isConsumable }: Settings) => {
  const { isConnected, products } = useStore();
  const [isProductsLoading, setIsProductsLoading] = useState(false);
  const isLoading = useRef(false);
  const isStarting = useRef(false);

  const loadProducts = async () => {
    if (isLoading.current) return;
    isLoading.current = true;
    setIsProductsLoading(true);
    const end = () => {
      isLoading.current = false;
      setIsProductsLoading(false);
    };
    await purchases.loadProducts(productIds).finally(end);
  };

  const hasLoaded = useRef(false);
  const loadFirst = useEffectEvent(() => {
    if (!isConnected || hasLoaded.current) return;
    hasLoaded.current = true;
    // Without prices nothing can be bought; the next visit asks again.
    loadProducts().catch(() => {});
  });
  useEffect(() => {
    if (isConnected) loadFirst();
  }, [isConnected]);

  const buyOrResume = async (productId: string, productType: IAPProductType) => {
    const [purchase] = await purchases.getUnfinished();
    return purchase
      ? processPurchaseNavigation({ productType, purchase })
      : purchases.request(productId);
  };

  /** The purchase to be granted; undefined when there is none, or when another page has to finish it first. */
  const startPurchase = async (wanted: { productId: string; productType: IAPProductType }) => {
    if (isStarting.current) return;
    isStarting.current = true;
    return buyOrResume(wanted.productId, wanted.productType).finally(() => {
      isStarting.current = false;
    });
  };

  /** Only after the server has granted what was paid for. */
  const completePurchase = (purchase: StorePurchase): Promise<'complete' | 'pending' | 'error'> =>
    purchases.finish(purchase, isConsumable).then(
      (answer) => {
        const isDone = answer === true || (answer !== false && answer.code === 'OK');
        return isDone ? 'complete' : 'error';
      },
      (error) => (error instanceof StoreError && error.code === 'DEVELOPER' ? 'pending' : 'error'),
    );

  return { products, isProductsLoading, startPurchase, completePurchase, loadProducts };
};
