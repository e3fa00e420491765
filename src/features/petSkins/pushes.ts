/*
 * Brings the Relay store up to date when a push reports a drawn pet skin.
 */
import type { Pushes } from '#/app/notifications/pushRow';
import { noteNewOutfit } from '#/operations/couplePetSkin/outfitLists';

export const pushes = {
  DRAW_PET_SKIN: {
    isHistory: true,
    change: (store, { tier, bundleId }) => {
      noteNewOutfit(store, tier);
      // Does nothing if the bundle is not in the store; otherwise its record is marked stale.
      store.getRoot().getLinkedRecord('petSkinBundle', { id: bundleId })?.invalidateRecord();
    },
  },
} satisfies Pushes;
