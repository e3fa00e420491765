import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { purchases, StoreError, type StorePurchase, useStore } from '#/platform/purchases';
import { type IAPProductType, processPurchaseNavigation } from './processPurchaseNavigation';

type Settings = {
  /** What the page sells. */
  productIds: readonly string[];
  isConsumable: boolean;
  /** Gives the store ids of all that the server sells, on any page. */
  fetchSoldIds: () => Promise<readonly string[]>;
  /** Tells the user of what was paid and can't be delivered, as the server sells it no more. */
  offerHelp: () => Promise<void>;
  beforePayment?: () => Promise<void>;
};

/** Undeliverable purchases of which the user has been told since the app's start. */
const toldOf = new Set<string>();

/**
 * Sells what the phone's store has, in this order: the user pays, the server grants, the purchase is finished. What
 * was interrupted stays unfinished, and comes back with the next start in place of a new purchase.
 */
export const useInAppPurchase = ({
  productIds,
  isConsumable,
  fetchSoldIds,
  offerHelp,
  beforePayment,
}: Settings) => {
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

  const findUnfinished = async () => {
    const unfinished = await purchases.getUnfinished();
    if (unfinished.length === 0) return;
    const soldIds = await fetchSoldIds();
    const isSold = ({ productId }: StorePurchase) => soldIds.includes(productId);
    const news = unfinished.filter((one) => !isSold(one) && !toldOf.has(one.transactionId));
    for (const { transactionId } of news) toldOf.add(transactionId);
    if (news.length > 0) await offerHelp();
    return unfinished.find(isSold);
  };

  const buyOrResume = async (productId: string, productType: IAPProductType) => {
    const purchase = await findUnfinished();
    if (purchase) return processPurchaseNavigation({ productType, purchase });
    await beforePayment?.();
    return purchases.request(productId);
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
