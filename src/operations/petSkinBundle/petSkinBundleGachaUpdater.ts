import type { RecordSourceSelectorProxy } from 'relay-runtime';
import { noteNewOutfit } from '#/operations/couplePetSkin/outfitLists';

type Input = { store: RecordSourceSelectorProxy; bundleId: string };

/** Shows everywhere what a draw has cost and brought. */
export const petSkinBundleGachaUpdater = ({ store, bundleId }: Input) => {
  const root = store.getRoot();
  const answer = store.getRootField('drawPetSkin');
  const drawn = answer?.getLinkedRecord('item');
  noteNewOutfit(store, drawn?.getValue('tier') as string | undefined);

  const pebble = answer?.getLinkedRecord('couple')?.getValue('pebble');
  root.getLinkedRecord('couple')?.setValue(pebble, 'pebble');

  const bundle = root.getLinkedRecord('petSkinBundle', { id: bundleId });
  if (drawn)
    for (const entry of bundle?.getLinkedRecords('items') ?? [])
      if (entry.getLinkedRecord('item')?.getDataID() === drawn.getDataID())
        entry.setValue(true, 'hasOwned');
  if (answer?.getValue('hasAllSkins')) bundle?.setValue(true, 'hasAllSkins');
};
