import type { RecordSourceProxy } from 'relay-runtime';
import { ObjetType } from '#/operations/petSpace/objetType';
import { ownedObjets } from './placeObjet';

/** The couple has seen all that is new in its room. */
export const coupleObjetCheckUpdater = (store: RecordSourceProxy) => {
  const root = store.getRoot();
  root.getLinkedRecord('userStatus')?.setValue(false, 'isNewObjetItem');
  for (const entry of root.getLinkedRecords('activeObjetItemsByPosition') ?? [])
    entry.setValue(false, 'hasNewItems');
  for (const position of Object.values(ObjetType))
    for (const owned of ownedObjets(store, position))
      if (owned?.getValue('isNew')) owned.setValue(false, 'isNew');
};
