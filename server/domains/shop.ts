/*
 * Sells ruby packs and gold for store receipts, and pebbles for rubies. The product lists are
 * built once from the shared rules, and `onSale` finds the product behind a phone's global id.
 * Each purchase then takes the payment, credits the couple, writes the history and tells the
 * partner, in that order; gold bought twice ends early with a ticket instead.
 */
import { GOLD_PRODUCT, PEBBLE_EXCHANGES, RUBY_PACKS, storeId } from '../../src/rules.ts';
import { recordId } from '../frame/ids.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import { coupleOf, reloadCouple, statusOf } from './caller.ts';
import { recordHistory } from './histories.ts';
import { addItem } from './items.ts';
import { earnPebbles, earnRubies, hasGold, spendRubies } from './purse.ts';
import { pushToPartner } from './pushes.ts';
import { findReceipt, redeem } from './store.ts';

/**
 * `hasGold` compares this with the present time, so a purchase needs no renewal until then.
 */
const GOLD_ENDS_AT = '2099-12-31T23:59:59.999Z';

/** On sale since this server opened. */
const since = { createdAt: '2024-01-01T00:00:00.000Z', updatedAt: '2024-01-01T00:00:00.000Z' };

/**
 * `id` is the key in the rules and goes into the global id; `productId` is what `redeem` gets
 * along with the receipt.
 */
const rubyPacks = Object.entries(RUBY_PACKS).map(([id, ruby]) => ({
  id,
  productId: storeId(id),
  ruby,
  ...since,
}));
/**
 * The pebble amount serves as the id, so no two exchanges may give the same amount: `onSale` would
 * find only the first.
 */
const exchanges = PEBBLE_EXCHANGES.map(({ rubies, pebbles }) => ({
  id: String(pebbles),
  price: rubies,
  pebble: pebbles,
  ...since,
}));
const gold = { id: GOLD_PRODUCT, productId: storeId(GOLD_PRODUCT), ...since };

/** What is on sale under this global id. */
const onSale = <Product extends { id: string }>(products: Product[], type: string, id: string) => {
  const product = products.find((one) => one.id === recordId(type, id));
  if (!product) throw new Refusal('This is not for sale.');
  return product;
};

type Paid = { id: string; purchaseReceipt: string };

export const resolvers = {
  Query: {
    goldMembershipProduct: () => gold,
    rubyProducts: () => connection(rubyPacks),
    pebbleProducts: () => connection(exchanges),
    // An unknown receipt answers false, just like a known one that hasn't been used.
    verifyInAppProductPurchase: (_, { input }: Input<{ purchaseReceipt: string }>, context) => ({
      isUsed: Boolean(findReceipt(context, input.purchaseReceipt)?.usedAt),
    }),
  },

  Mutation: {
    purchaseRubyProduct(_, { input }: Input<Paid>, context) {
      const { productId, ruby } = onSale(rubyPacks, 'RubyProductNode', input.id);
      // Stands before the rubies are added, so that none are credited if it throws.
      redeem(context, input.purchaseReceipt, productId);
      const couple = earnRubies(context, coupleOf(context), ruby);
      recordHistory(context, couple, 'PurchaseRubyProductHistorySubset', { rubies: `${ruby}` });
      pushToPartner(context, couple, 'PURCHASE_RUBY_PRODUCT', { currentRuby: `${couple.ruby}` });
      return { couple };
    },

    purchaseMembershipProduct(_, { input }: Input<Paid>, context) {
      const { database, now } = context;
      const couple = coupleOf(context);
      const { productId } = onSale([gold], 'MembershipProductNode', input.id);
      // Checked before `redeem`, so a couple that isn't connected is turned away with its receipt
      // untouched.
      if (statusOf(context, couple) !== 'CONNECTED') throw new Refusal('Gold is for two.');
      redeem(context, input.purchaseReceipt, productId);
      // Both have paid at once, or one of them long ago: nobody pays for nothing.
      if (hasGold(couple, now)) {
        // The receipt is redeemed by now, so the couple gets a ruby ticket in place of gold. The
        // deadline and the first buyer's id stay as they are, and neither history nor push follows
        // from here.
        addItem(context, couple, { type: 'RUBY_TICKET', value: RUBY_PACKS.gem_pack_large });
        return { couple };
      }
      database.change`
        UPDATE couples
        SET premiumDeadline = ${GOLD_ENDS_AT}, goldMembershipBuyerId = ${context.callerId}
        WHERE id = ${couple.id}`;
      addItem(context, couple, { type: 'PAIRLO_TIME_TICKET' });
      recordHistory(context, couple, 'PurchaseMemberShipProductSubset');
      pushToPartner(context, couple, 'PURCHASE_MEMBERSHIP_PRODUCT');
      // `couple` was read before the update and still lacks the new deadline.
      return { couple: reloadCouple(context) };
    },

    purchasePebbleProduct(_, { input }: Input<{ id: string }>, context) {
      const { price, pebble } = onSale(exchanges, 'PebbleProductNode', input.id);
      // Rubies go first: with too few, `spendRubies` throws and no pebbles are added. The couple
      // that `earnPebbles` returns is read after both changes, so the push below carries both new
      // balances.
      const charged = spendRubies(context, coupleOf(context), price);
      const couple = earnPebbles(context, charged, pebble);
      recordHistory(context, couple, 'PurchasePebbleProductHistorySubset', {
        rubies: `${price}`,
        pebbles: `${pebble}`,
      });
      pushToPartner(context, couple, 'PURCHASE_PEBBLE_PRODUCT', {
        currentPebble: `${couple.pebble}`,
        currentRuby: `${couple.ruby}`,
      });
      return { couple };
    },
  },

  RubyProductNode: {
    // No pack has a bonus, so the original amount is the whole amount and the benefits are 0. The
    // pebble products do the same.
    originalRuby: ({ ruby }: { ruby: number }) => ruby,
    benefitRuby: () => 0,
    benefitRate: () => 0,
  },
  PebbleProductNode: {
    originalPebble: ({ pebble }: { pebble: number }) => pebble,
    benefitPebble: () => 0,
    benefitRate: () => 0,
  },
} satisfies Resolvers;
