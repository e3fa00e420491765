import type { RecordSourceProxy } from 'relay-runtime';

/** All of the couple's outfits stand in one list, and those of each tier in another one. */
export const outfitLists = [{}, { tier: 'S' }, { tier: 'A' }, { tier: 'B' }] as const;

type Input = { tier?: string };

const listOf = (store: RecordSourceProxy, input: Input) =>
  store.getRoot().getLinkedRecord('couplePetSkins', { input });

/** As far as the list has been loaded. */
export const outfitsIn = (store: RecordSourceProxy, input: Input) =>
  (listOf(store, input)?.getLinkedRecords('edges') ?? []).flatMap(
    (edge) => edge.getLinkedRecord('node') ?? [],
  );

/** The next page that reads the list asks the server for it. */
export const forgetOutfits = (store: RecordSourceProxy, input: Input) =>
  listOf(store, input)?.invalidateRecord();

/** One more outfit, drawn on either phone. */
export const noteNewOutfit = (store: RecordSourceProxy, tier?: string) => {
  store.getRoot().getLinkedRecord('userStatus')?.setValue(true, 'isNewPetSkin');
  forgetOutfits(store, {});
  if (tier) forgetOutfits(store, { tier });
};

export const petIn = (store: RecordSourceProxy) =>
  store.getRoot().getLinkedRecord('couple')?.getLinkedRecord('activePet')?.getLinkedRecord('pet');
