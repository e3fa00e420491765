import type { RecordSourceProxy } from 'relay-runtime';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { ownedObjets, placeObjet } from './placeObjet';

type Input = { store: RecordSourceProxy; position: ObjetType; objetId: string };

/** Shows an owned objet in the room before the server has placed it. */
export const coupleObjetMountOptimisticUpdater = ({ store, position, objetId }: Input) => {
  const objet = ownedObjets(store, position)
    .map((owned) => owned?.getLinkedRecord('item'))
    .find((item) => item?.getValue('id') === objetId);
  if (objet) placeObjet(store, position, objet);
};
