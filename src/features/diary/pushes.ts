/*
 * Lets a DRAW_DIARY push mark the stored diary list as stale.
 */
import type { Pushes } from '#/app/notifications/pushRow';

export const pushes = {
  DRAW_DIARY: {
    isHistory: true,
    change: (store) => store.getRoot().getLinkedRecord('coupleDiaries')?.invalidateRecord(),
  },
} satisfies Pushes;
