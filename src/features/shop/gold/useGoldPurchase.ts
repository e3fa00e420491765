import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import type { PurchaseMembershipProductMutation } from '#/__generated__/PurchaseMembershipProductMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { errorUtils } from '#/app/errors/errorUtils';
import { SessionEndedError } from '#/app/errors/failures';
import { useMutation } from '#/app/graphql/useMutation';
import { outsideApp } from '#/app/lock/outsideApp';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { askAnew, refreshHome } from '#/app/session/refresh';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { IAPProductType } from '#/features/shop/purchase/processPurchaseNavigation';
import { fetchVerifyPurchaseQuery, receiptOf } from '#/features/shop/purchase/receipts';
import { trackSale } from '#/features/shop/purchase/trackSale';
import { useInAppPurchase } from '#/features/shop/purchase/useInAppPurchase';
import { useOneAtATime } from '#/features/shop/purchase/useOneAtATime';
import { usePendingPurchase } from '#/features/shop/purchase/usePendingPurchase';
import { coupleQuery } from '#/operations/couple/Couple';
import { purchaseMembershipProductMutation } from '#/operations/purchase/Purchase';
import { Alert } from '#/platform/alert';
import type { StorePurchase } from '#/platform/purchases';

const explainFailure = () =>
  Alert.alert(
    '아이템 구매 통신 오류',
    '아이템이 지급되었는지 확인하고 다시 한번 구매를 시도해 주세요.',
  );

/** The gold membership for real money. `membership` is what the server sells. */
export const useGoldPurchase = (membership: {
  readonly id: string;
  readonly productId: string;
}) => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const setIsPremiumCouple = useGlobalStore((state) => state.setIsPremiumCouple);
  const [grant] = useMutation<PurchaseMembershipProductMutation>(purchaseMembershipProductMutation);
  const { isBusy, alone } = useOneAtATime();
  const { products, isProductsLoading, startPurchase, completePurchase } = useInAppPurchase({
    productIds: [membership.productId],
    isConsumable: true,
  });
  // Rubies may have been loaded last.
  const product = products.find(({ productId }) => productId === membership.productId);

  const finish = async (purchase: StorePurchase) => {
    const result = await completePurchase(purchase);
    if (result === 'complete') return;
    Alert.alert(t('sp1001.alertPurchaseFailed'));
    errorUtils.capture({
      error: new Error('Could not complete the purchase'),
      message: 'clearPurchase error',
      extra: { result },
    });
    refreshHome(environment);
  };

  /** The couple has its gold, and this phone may not know. It must before anybody can pay again. */
  const finishUsed = async (purchase: StorePurchase) => {
    await askAnew(environment, coupleQuery).toPromise();
    await finish(purchase);
  };

  const commit = (purchase: StorePurchase) =>
    new Promise<void>((resolve) => {
      const { productId, transactionId, purchaseToken } = purchase;
      grant({
        variables: { input: { id: membership.id, ...receiptOf(purchase), purchaseToken } },
        onCompleted() {
          trackSale({
            event: EventKey.GOLD_PURCHASE_SUCCESS,
            action: 'gold_purchase',
            purchase,
            product,
          });
          setIsPremiumCouple(true);
          resolve(finish(purchase));
        },
        onError: errorUtils.handleCustomError((failure) => {
          if (failure.isCustomError && failure.error.errorCode === 'SP0005') {
            resolve(finishUsed(purchase));
            return;
          }
          explainFailure();
          errorUtils.capture({
            error: failure.error,
            message: 'commitPurchaseMembershipMutation',
            // Neither receipt nor token: whoever has them can claim the purchase.
            extra: { productId, transactionId },
          });
          resolve();
        }),
      });
    });

  const verify = async (purchase: StorePurchase) => {
    if (!purchase.transactionReceipt) throw new Error('No receipt');
    const answer = await fetchVerifyPurchaseQuery(environment, { purchase });
    await (answer?.verifyInAppProductPurchase?.isUsed ? finishUsed : commit)(purchase);
  };

  const fail = (message: string) => (error: unknown) => {
    if (error instanceof SessionEndedError) return;
    explainFailure();
    errorUtils.capture({ error, message });
  };
  const verifyOrExplain = (purchase: StorePurchase) =>
    verify(purchase).catch(fail('Purchase verification error'));

  const buy = async () => {
    const { productId } = membership;
    const purchase = await startPurchase({ productId, productType: IAPProductType.PREMIUM });
    if (purchase) await verifyOrExplain(purchase);
    else explainFailure();
  };
  const handlePurchasePress = () => alone(() => outsideApp(buy).catch(fail('startPurchase error')));

  const { pendingPurchase } = usePageParams(ScreenName.GOLD_PURCHASE_PAGE);
  usePendingPurchase(pendingPurchase, (purchase) => alone(() => verifyOrExplain(purchase)));

  return { product, isProductsLoading, isBusy, handlePurchasePress };
};
