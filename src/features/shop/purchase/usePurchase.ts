import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { outsideApp } from '#/app/lock/outsideApp';
import { createUserStore } from '#/app/session/createUserStore';
import { purchases, type StorePurchase } from '#/platform/purchases';
import { fetchSoldIds } from './fetchSoldIds';
import { type Product, type Sale, sell } from './sell';
import { useDeliveryHelp } from './useDeliveryHelp';
import { useInAppPurchase } from './useInAppPurchase';
import { usePendingPurchase } from './usePendingPurchase';

/** One purchase runs at a time, also when its page has been left. */
const useUnderWay = createUserStore(() => ({ isBusy: false }));

const alone = async (work: () => Promise<void>) => {
  if (useUnderWay.getState().isBusy) return;
  useUnderWay.setState({ isBusy: true });
  await work().finally(() => useUnderWay.setState({ isBusy: false }));
};

const keepQuiet = () => undefined;
const SILENCE = { start: keepQuiet, verify: keepQuiet, grant: keepQuiet, finish: keepQuiet };

/** Sells for real money. A purchase that was interrupted, or that another page has found, comes first. */
export const usePurchase = <Sold extends Product>(
  sale: Sale<Sold>,
  pendingPurchase: StorePurchase | undefined,
) => {
  const environment = useRelayEnvironment();
  const { isBusy } = useUnderWay();
  const productIds = sale.products.map(({ productId }) => productId);
  const { products, isProductsLoading, startPurchase, completePurchase, loadProducts } =
    useInAppPurchase({
      productIds,
      isConsumable: true,
      fetchSoldIds: () => fetchSoldIds(environment),
      offerHelp: useDeliveryHelp(),
      beforePayment: sale.beforePayment,
    });

  const run = (start: () => Promise<StorePurchase | undefined>, explain = sale.explain) =>
    sell({ environment, sale: { ...sale, explain }, start, completePurchase });
  const buy = (productId: string) =>
    alone(() =>
      outsideApp(() => run(() => startPurchase({ productId, productType: sale.productType }))),
    );
  usePendingPurchase(pendingPurchase, (purchase) => alone(() => run(async () => purchase)));

  const finishOwn = useEffectEvent(() =>
    alone(async () => {
      const unfinished = await purchases.getUnfinished().catch(() => []);
      const purchase = unfinished.find(({ productId }) => productIds.includes(productId));
      // Nobody has pressed, and the next visit tries again.
      if (purchase) await run(async () => purchase, SILENCE);
    }),
  );
  const { isClosed } = sale;
  useEffect(() => {
    if (isClosed) finishOwn();
  }, [isClosed]);

  const isFocused = useIsFocused();
  const isLoaded = products.some(({ productId }) => productIds.includes(productId));
  const loadAgain = useEffectEvent(() => loadProducts().catch(() => {}));
  // The page that was in front may have loaded its own.
  useEffect(() => {
    if (isFocused && !isLoaded) loadAgain();
  }, [isFocused, isLoaded]);

  return {
    products,
    isProductsLoading,
    // Another page in front shows it itself.
    isBusy: isBusy && isFocused,
    buy,
  };
};
