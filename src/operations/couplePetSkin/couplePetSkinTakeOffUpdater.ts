import type { RecordSourceProxy } from 'relay-runtime';
import { outfitLists, outfitsIn, petIn } from './outfitLists';

/** Shows the pet as it is, wherever it is shown. */
export const couplePetSkinTakeOffUpdater = ({ store }: { store: RecordSourceProxy }) => {
  for (const input of outfitLists)
    for (const outfit of outfitsIn(store, input)) outfit.setValue(false, 'isActive');
  petIn(store)?.setValue(null, 'activeCouplePetSkin');
};
