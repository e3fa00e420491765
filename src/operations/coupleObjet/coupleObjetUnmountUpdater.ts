import type { RecordSourceProxy } from 'relay-runtime';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { placeObjet } from './placeObjet';

type Input = { store: RecordSourceProxy; position: ObjetType };

/** Shows a position empty. */
export const coupleObjetUnmountUpdater = ({ store, position }: Input) =>
  placeObjet(store, position, null);
