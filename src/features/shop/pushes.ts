import type { Pushes } from '#/app/notifications/pushRow';
import { coupleQuery } from '#/operations/couple/Couple';

export const pushes = {
  // Gold comes with the couple.
  PURCHASE_MEMBERSHIP_PRODUCT: { isHistory: true, fetch: async () => [{ query: coupleQuery }] },
  PURCHASE_RUBY_PRODUCT: { isHistory: true },
  PURCHASE_PEBBLE_PRODUCT: { isHistory: true },
} satisfies Pushes;
