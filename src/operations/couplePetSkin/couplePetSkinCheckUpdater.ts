import type { RecordSourceProxy } from 'relay-runtime';
import { outfitLists, outfitsIn } from './outfitLists';

/** The couple has seen all that is new to wear. */
export const couplePetSkinCheckUpdater = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('userStatus')?.setValue(false, 'isNewPetSkin');
  for (const input of outfitLists)
    for (const outfit of outfitsIn(store, input))
      if (outfit.getValue('isNew')) outfit.setValue(false, 'isNew');
};
