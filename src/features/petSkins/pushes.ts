import type { Pushes } from '../notifications/pushRow';

export const pushes = {
  DRAW_PET_SKIN: {
    isHistory: true,
    change: (store, { tier, bundleId }) => {
      const root = store.getRoot();
      root.getLinkedRecord('userStatus')?.setValue(true, 'isNewPetSkin');
      root.getLinkedRecord('petSkinBundle', { id: bundleId })?.invalidateRecord();
      root.getLinkedRecord('couplePetSkins', { input: {} })?.invalidateRecord();
      root.getLinkedRecord('couplePetSkins', { input: { tier } })?.invalidateRecord();
    },
  },
} satisfies Pushes;
