import type { RecordProxy, RecordSourceProxy } from 'relay-runtime';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { commonUtils } from '#/utils/commonUtils';

/** What the couple owns for a position, once that has been loaded. */
export const ownedObjets = (store: RecordSourceProxy, position: ObjetType) => {
  const owned = store.getRoot().getLinkedRecord('coupleObjetItems', { input: { position } });
  return (owned?.getLinkedRecords('edges') ?? []).map((edge) => edge.getLinkedRecord('node'));
};

/** Puts an objet at its position wherever the room is shown, or leaves the position empty. */
export const placeObjet = (
  store: RecordSourceProxy,
  position: ObjetType,
  objet: RecordProxy | null,
) => {
  const place = (record: RecordProxy | null | undefined, field: string) =>
    objet ? record?.setLinkedRecord(objet, field) : record?.setValue(null, field);

  const root = store.getRoot();
  const room = root.getLinkedRecord('couple')?.getLinkedRecord('activeObjetItem');
  place(room, commonUtils.upperSnakeCaseToCamelCase(position));
  for (const entry of root.getLinkedRecords('activeObjetItemsByPosition') ?? [])
    if (entry.getValue('position') === position) place(entry, 'item');
  for (const owned of ownedObjets(store, position))
    owned?.setValue(
      objet !== null && owned.getLinkedRecord('item')?.getDataID() === objet.getDataID(),
      'isActive',
    );
};
