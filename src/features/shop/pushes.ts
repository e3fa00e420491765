import type { Pushes } from '#/app/notifications/pushRow';

export const pushes = {
  PURCHASE_MEMBERSHIP_PRODUCT: { isHistory: true },
  PURCHASE_RUBY_PRODUCT: { isHistory: true },
  PURCHASE_PEBBLE_PRODUCT: { isHistory: true },
} satisfies Pushes;
