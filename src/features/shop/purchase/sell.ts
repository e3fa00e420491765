import type { Environment, GraphQLTaggedNode, RecordSourceSelectorProxy } from 'relay-runtime';
import type { PurchaseMembershipProductMutation } from '#/__generated__/PurchaseMembershipProductMutation.graphql';
import type { PurchaseRubyProductMutation } from '#/__generated__/PurchaseRubyProductMutation.graphql';
import { errorUtils } from '#/app/errors/errorUtils';
import { SessionEndedError } from '#/app/errors/failures';
import type { PairloErrorCode } from '#/app/errors/PairloErrorCode';
import { commit } from '#/app/graphql/commit';
import { refreshHome } from '#/app/session/refreshHome';
import type { StorePurchase } from '#/platform/purchases';
import { fetchVerifyPurchaseQuery, receiptOf } from './receipts';
import { trackSale } from './trackSale';

/** As the server knows it. `productId` is its name in the phone's store. */
export type Product = { readonly id: string; readonly productId: string };

/** Tells the user of a failure, and gives the name under which it is reported, if it is. */
type Explain = (error?: unknown) => string | undefined;

/** What a page sells for real money, and what it does in its own way. */
export type Sale<Sold extends Product> = {
  productType: 'GEM' | 'PREMIUM';
  products: readonly Sold[];
  mutation: GraphQLTaggedNode;
  updater?: (store: RecordSourceSelectorProxy, product: Sold) => void;
  /** Nobody can buy here now, so what was paid before is finished without a press. */
  isClosed: boolean;
  /** Runs before anybody pays. What it throws is a start that failed. */
  beforePayment?: () => Promise<void>;
  /** `isNew` is false for what the server had granted before, when its answer was lost. */
  onGranted?: (isNew: boolean) => unknown;
  onFinished?: (product: Sold) => void;
  /** By the step that failed. A start can also bring nothing, without an error. */
  explain: Record<'start' | 'verify' | 'grant' | 'finish', Explain>;
};

type Selling<Sold extends Product> = {
  environment: Environment;
  sale: Sale<Sold>;
  /** Gives what was paid, now or before. */
  start: () => Promise<StorePurchase | undefined>;
  completePurchase: (purchase: StorePurchase) => Promise<string>;
};

const RECEIPT_USED: PairloErrorCode = 'SP0005';

const isReceiptUsed = (failure: Error) => {
  let isUsed = false;
  errorUtils.handleCustomError(({ isCustomError, error }) => {
    isUsed = isCustomError && error.errorCode === RECEIPT_USED;
  })(failure);
  return isUsed;
};

/** False if the server has granted this purchase already. */
const grant = async <Sold extends Product>(
  environment: Environment,
  purchase: StorePurchase,
  product: Sold,
  { mutation, updater }: Sale<Sold>,
) => {
  const { purchaseToken } = purchase;
  try {
    await commit<PurchaseMembershipProductMutation | PurchaseRubyProductMutation>(environment, {
      mutation,
      variables: { input: { id: product.id, ...receiptOf(purchase), purchaseToken } },
      updater: (store) => updater?.(store, product),
    });
    return true;
  } catch (error) {
    if (isReceiptUsed(error as Error)) return false;
    throw error;
  }
};

/**
 * The one way of whatever is sold for real money: the user pays, the server verifies and grants, the store finishes.
 * What fails after the payment stays unfinished in the store, and comes back with the next start.
 */
export const sell = async <Sold extends Product>({
  environment,
  sale,
  start,
  completePurchase,
}: Selling<Sold>) => {
  let step: keyof typeof sale.explain = 'start';
  let purchase: StorePurchase | undefined;
  try {
    purchase = await start();
    if (!purchase) {
      sale.explain.start();
      return;
    }
    const { productId, transactionReceipt } = purchase;

    step = 'verify';
    const product = sale.products.find((one) => one.productId === productId);
    if (!product || !transactionReceipt) throw new Error('No receipt');
    const answer = await fetchVerifyPurchaseQuery(environment, { purchase });

    step = 'grant';
    const isUsed = answer?.verifyInAppProductPurchase?.isUsed;
    const isNew = !isUsed && (await grant(environment, purchase, product, sale));
    if (isNew) trackSale(sale.productType, purchase);
    await sale.onGranted?.(isNew);

    step = 'finish';
    const result = await completePurchase(purchase);
    if (result !== 'complete') throw new Error(`Could not complete the purchase: ${result}`);
    sale.onFinished?.(product);
  } catch (error) {
    if (error instanceof SessionEndedError) return;
    const message = sale.explain[step](error);
    // Neither receipt nor token: whoever has them can claim the purchase.
    const { productId, transactionId } = purchase ?? {};
    if (message) errorUtils.capture({ error, message, extra: { productId, transactionId } });
    if (step === 'finish') refreshHome(environment);
  }
};
