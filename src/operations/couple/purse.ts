import { commitLocalUpdate, type IEnvironment, type RecordSourceProxy } from 'relay-runtime';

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

/** For what is counted later than it is asked for. */
export const startTally = (environment: IEnvironment) => {
  const tally = createTally();
  commitLocalUpdate(environment, (store) => tally(store));
  return tally;
};
