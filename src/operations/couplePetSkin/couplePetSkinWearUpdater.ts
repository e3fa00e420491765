import type { RecordSourceProxy } from 'relay-runtime';
import { outfitsIn, petIn } from './outfitLists';

type Input = { store: RecordSourceProxy; nodeId: string; tier: string };

/** Dresses the pet wherever it is shown. */
export const couplePetSkinWearUpdater = ({ store, nodeId, tier }: Input) => {
  for (const outfit of [...outfitsIn(store, {}), ...outfitsIn(store, { tier })])
    outfit.setValue(outfit.getValue('id') === nodeId, 'isActive');
  const worn = store.get(nodeId);
  if (worn) petIn(store)?.setLinkedRecord(worn, 'activeCouplePetSkin');
};
