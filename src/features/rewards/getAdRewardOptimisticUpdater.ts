import type { RecordSourceProxy } from 'relay-runtime';

type Options = { store: RecordSourceProxy; pebbleAmount: number };

/** Counts the pebbles before the server has answered; its answer replaces them. */
export const getAdRewardOptimisticUpdater = ({ store, pebbleAmount }: Options) => {
  const couple = store.getRoot().getLinkedRecord('couple');
  couple?.setValue(Number(couple.getValue('pebble')) + pebbleAmount, 'pebble');
};
