import type { RecordSourceProxy } from 'relay-runtime';

type Amounts = { pebble?: number; ruby?: number };

/** Changes what the couple's screens show, until the server tells its balance. */
export const addToPurse = (store: RecordSourceProxy, amounts: Amounts) => {
  const couple = store.getRoot().getLinkedRecord('couple');
  for (const [currency, amount] of Object.entries(amounts)) {
    const balance = couple?.getValue(currency);
    if (typeof balance === 'number') couple?.setValue(balance + amount, currency);
  }
};

/**
 * Counts what is earned or paid, on top of the balance that its first call has found. Any other has come from the server
 * since, and holds it already.
 */
export const createTally = () => {
  let known: Record<keyof Amounts, unknown> | undefined;
  return (store: RecordSourceProxy, { pebble = 0, ruby = 0 }: Amounts = {}) => {
    const couple = store.getRoot().getLinkedRecord('couple');
    const balance = { pebble: couple?.getValue('pebble'), ruby: couple?.getValue('ruby') };
    known ??= balance;
    addToPurse(store, {
      pebble: balance.pebble === known.pebble ? pebble : 0,
      ruby: balance.ruby === known.ruby ? ruby : 0,
    });
  };
};

/** Shows the pebbles of a reward while it is being asked for. */
export const getAdRewardOptimisticUpdater = (pebbleAmount: number) => {
  const tally = createTally();
  return (store: RecordSourceProxy) => tally(store, { pebble: pebbleAmount });
};
