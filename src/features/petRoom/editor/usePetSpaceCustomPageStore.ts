import type { PetSpaceObjetFragment$key } from '#/__generated__/PetSpaceObjetFragment.graphql';
import { createUserStore } from '#/app/session/createUserStore';
import type { ObjetType } from '#/operations/petSpace/objetType';

type Selection = {
  /** The place that is being furnished. */
  position?: ObjetType;
  /** What has been picked for it; null leaves the place empty. */
  fragmentKey?: PetSpaceObjetFragment$key | null;
};

type Store = {
  selectedPetSpaceObjet: Selection;
  setSelectedPetSpaceObjet: (selection: Selection) => void;
  resetSelectedPetSpaceObjet: () => void;
};

const NOTHING: Selection = {};

export const usePetSpaceCustomPageStore = createUserStore<Store>((set) => ({
  selectedPetSpaceObjet: NOTHING,
  setSelectedPetSpaceObjet: (selectedPetSpaceObjet) => set({ selectedPetSpaceObjet }),
  resetSelectedPetSpaceObjet: () => set({ selectedPetSpaceObjet: NOTHING }),
}));
