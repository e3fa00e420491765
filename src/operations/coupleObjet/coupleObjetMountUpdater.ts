import type { RecordSourceSelectorProxy } from 'relay-runtime';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { placeObjet } from './placeObjet';

/** Shows the objet that the server has placed. */
export const coupleObjetMountUpdater = (store: RecordSourceSelectorProxy) => {
  const placed = store.getRootField('equipCoupleObjetItem')?.getLinkedRecord('coupleObjetItem');
  const objet = placed?.getLinkedRecord('item');
  if (objet) placeObjet(store, objet.getValue('position') as ObjetType, objet);
};
