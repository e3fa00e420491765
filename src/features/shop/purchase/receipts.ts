import { Platform } from 'react-native';
import { type Environment, fetchQuery } from 'relay-runtime';
import type { PurchaseVerifyQuery } from '#/__generated__/PurchaseVerifyQuery.graphql';
import { purchaseVerifyQuery } from '#/operations/purchase/Purchase';
import type { StorePurchase } from '#/platform/purchases';

/** How a purchase proves to the server that it was paid. */
export const receiptOf = ({ transactionId, transactionReceipt = '' }: StorePurchase) => ({
  iapProvider: Platform.OS === 'ios' ? ('APPLE' as const) : ('GOOGLE' as const),
  transactionId,
  purchaseReceipt: transactionReceipt,
});

/** Whether the server has granted this purchase already. */
export const fetchVerifyPurchaseQuery = (
  environment: Environment,
  { purchase }: { purchase: StorePurchase },
) =>
  fetchQuery<PurchaseVerifyQuery>(
    environment,
    purchaseVerifyQuery,
    { input: receiptOf(purchase) },
    { fetchPolicy: 'network-only' },
  ).toPromise();
