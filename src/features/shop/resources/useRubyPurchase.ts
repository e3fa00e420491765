import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import type { PurchaseRubyProductMutation } from '#/__generated__/PurchaseRubyProductMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { SessionEndedError } from '#/app/errors/failures';
import { useMutation } from '#/app/graphql/useMutation';
import { outsideApp } from '#/app/lock/outsideApp';
import { usePageParams } from '#/app/routes/params';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { refreshHome } from '#/app/session/refresh';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { IAPProductType, isOfType } from '#/features/shop/purchase/processPurchaseNavigation';
import { fetchVerifyPurchaseQuery, receiptOf } from '#/features/shop/purchase/receipts';
import { trackSale } from '#/features/shop/purchase/trackSale';
import { useInAppPurchase } from '#/features/shop/purchase/useInAppPurchase';
import { useOneAtATime } from '#/features/shop/purchase/useOneAtATime';
import { usePendingPurchase } from '#/features/shop/purchase/usePendingPurchase';
import { purchaseRubyProductMutation } from '#/operations/purchase/Purchase';
import { purchaseRubyUpdater } from '#/operations/purchase/purchaseUpdaters';
import { Alert } from '#/platform/alert';
import { StoreError, type StorePurchase } from '#/platform/purchases';
import { storeId } from '#/rules';
import { RUBY_PACK_CARDS, type RubyPackCardData } from './cards';
import { useDeliveryHelp } from './useDeliveryHelp';

type RubyProduct = { readonly id: string; readonly productId: string; readonly ruby: number };

type Settings = {
  rubyProducts: readonly RubyProduct[];
  /** The offer goes as the store's own sheet comes. */
  closeOffer: () => void;
  /** `heldBack` are the rubies that the couple has got and no screen shows yet. */
  onBought: (amount: number, heldBack: number) => void;
};

/** Rubies for real money. One purchase runs at a time, and one that was interrupted comes first. */
export const useRubyPurchase = ({ rubyProducts, closeOffer, onBought }: Settings) => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const offerHelp = useDeliveryHelp();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const [credit] = useMutation<PurchaseRubyProductMutation>(purchaseRubyProductMutation);
  const { products, startPurchase, completePurchase, loadProducts } = useInAppPurchase({
    productIds: rubyProducts.map(({ productId }) => productId),
    isConsumable: true,
  });

  const { isBusy, alone } = useOneAtATime();

  const finishRubyPurchase = async (
    purchase: StorePurchase,
    pack: RubyPackCardData,
    heldBack: number,
  ) => {
    const result = await completePurchase(purchase);
    if (result === 'complete') {
      onBought(pack.resourceAmount, heldBack);
      return;
    }
    Alert.alert(
      t('cashShop.purchaseValidationFailTitle'),
      t('cashShop.purchaseValidationFailDesc'),
    );
    errorUtils.capture({
      error: new Error('Could not complete the purchase'),
      message: 'clearPurchase error',
      extra: { result },
    });
    refreshHome(environment);
  };

  const commitRubyPurchase = (
    purchase: StorePurchase,
    product: RubyProduct,
    pack: RubyPackCardData,
  ) =>
    new Promise<void>((resolve) => {
      credit({
        variables: {
          input: {
            id: product.id,
            ...receiptOf(purchase),
            purchaseToken: purchase.purchaseToken,
          },
        },
        updater: (store) => purchaseRubyUpdater(store, product.ruby),
        onCompleted() {
          trackSale({
            event: EventKey.RUBY_PURCHASE_SUCCESS,
            action: 'ruby_purchase',
            purchase,
            product: products.find(({ productId }) => productId === purchase.productId),
          });
          resolve(finishRubyPurchase(purchase, pack, product.ruby));
        },
        onError: errorUtils.handleCustomError((failure) => {
          if (failure.isCustomError && failure.error.errorCode === 'SP0005') {
            resolve(finishRubyPurchase(purchase, pack, 0));
            return;
          }
          offerHelp();
          resolve();
        }),
      });
    });

  const verifyRubyPurchase = async (purchase: StorePurchase) => {
    if (!purchase.transactionReceipt) throw new Error('No Receipt!');
    if (!isOfType(purchase, IAPProductType.GEM)) return;
    const isBought = ({ productId }: { productId: string }) => productId === purchase.productId;
    const product = rubyProducts.find(isBought);
    const pack = RUBY_PACK_CARDS.find(isBought);
    if (!product || !pack) return;
    const answer = await fetchVerifyPurchaseQuery(environment, { purchase });
    await (answer?.verifyInAppProductPurchase?.isUsed
      ? finishRubyPurchase(purchase, pack, 0)
      : commitRubyPurchase(purchase, product, pack));
  };

  const explainFailure = (error: unknown) => {
    if (error instanceof SessionEndedError) return;
    const code = error instanceof StoreError ? error.code : undefined;
    if (code === 'CANCELLED') return;
    const isOffline = code === 'NETWORK' || code === 'UNKNOWN';
    Alert.alert(
      t('cashShop.purchaseErrorTitle'),
      t(isOffline ? 'cashShop.networkError' : 'cashShop.purchaseErrorDesc'),
    );
    if (!isOffline) errorUtils.capture({ error, message: 'Failed to request purchase' });
  };

  const buyRubyPack = (productId: string) =>
    alone(async () => {
      track(EventKey.BUY_CASH_REQUEST, { product_id: productId, couple_premium: isPremiumCouple });
      closeOffer();
      await outsideApp(async () => {
        const purchase = await startPurchase({ productId, productType: IAPProductType.GEM });
        if (purchase) await verifyRubyPurchase(purchase);
      }).catch(explainFailure);
    });

  const { tab, pendingPurchase } = usePageParams(ScreenName.SHOP_PAGE);
  usePendingPurchase(tab === ShopPageTabName.MINERAL ? pendingPurchase : undefined, (purchase) =>
    alone(() => verifyRubyPurchase(purchase)).catch((error) =>
      errorUtils.capture({ error, message: 'Could not complete the purchase' }),
    ),
  );

  const isLoaded = products.some(({ productId }) => productId.startsWith(storeId('gem')));
  const loadAgain = useEffectEvent(() => loadProducts().catch(() => {}));
  const isFocused = useIsFocused();
  // The page that was in front may have loaded its own.
  useEffect(() => {
    if (isFocused && !isLoaded) loadAgain();
  }, [isFocused, isLoaded]);

  return { products, isBusy, buyRubyPack };
};
