import type { Pushes } from '#/app/notifications/pushRow';
import { coupleQuery } from '#/operations/couple/Couple';
import { invalidateBag } from '#/operations/item/invalidateBag';

export const pushes = {
  // Gold comes with the couple, and a ticket with gold.
  PURCHASE_MEMBERSHIP_PRODUCT: {
    isHistory: true,
    change: invalidateBag,
    fetch: async () => [{ query: coupleQuery }],
  },
  PURCHASE_RUBY_PRODUCT: { isHistory: true },
  PURCHASE_PEBBLE_PRODUCT: { isHistory: true },
} satisfies Pushes;
