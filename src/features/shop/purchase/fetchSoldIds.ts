/*
 * Asks the server for the ruby products and the gold membership side by side, and flattens both
 * answers into one list of store ids. If either request fails, the whole call rejects, so half a
 * list can't pass for the full one.
 */
import { type Environment, fetchQuery } from 'relay-runtime';
import type { PurchaseMembershipProductQuery } from '#/__generated__/PurchaseMembershipProductQuery.graphql';
import type { PurchaseRubyProductsQuery } from '#/__generated__/PurchaseRubyProductsQuery.graphql';
import {
  purchaseMembershipProductQuery,
  purchaseRubyProductsQuery,
} from '#/operations/purchase/Purchase';

/** The store's names of all that the server sells for real money today. */
export const fetchSoldIds = async (environment: Environment) => {
  // Asks the network layer for a fresh answer in place of a cached response.
  const networkCacheConfig = { force: true };
  const [rubies, gold] = await Promise.all([
    fetchQuery<PurchaseRubyProductsQuery>(
      environment,
      purchaseRubyProductsQuery,
      {},
      { networkCacheConfig },
    ).toPromise(),
    fetchQuery<PurchaseMembershipProductQuery>(
      environment,
      purchaseMembershipProductQuery,
      {},
      { networkCacheConfig },
    ).toPromise(),
  ]);
  const products = [
    gold?.goldMembershipProduct,
    ...(rubies?.rubyProducts?.edges ?? []).map(({ node }) => node),
  ];
  // flatMap drops empty arrays, so a missing product or one without an id leaves no gap.
  return products.flatMap((product) => product?.productId ?? []);
};
