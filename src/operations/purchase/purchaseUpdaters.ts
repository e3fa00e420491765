import type { RecordSourceProxy, RecordSourceSelectorProxy } from 'relay-runtime';

type Currency = 'ruby' | 'pebble';

/** Changes what the couple's screens show, until the server is asked again. */
export const addToPurse = (
  store: RecordSourceProxy,
  amounts: Partial<Record<Currency, number>>,
) => {
  const couple = store.getRoot().getLinkedRecord('couple');
  for (const [currency, amount] of Object.entries(amounts)) {
    const balance = couple?.getValue(currency);
    if (typeof balance === 'number') couple?.setValue(balance + amount, currency);
  }
};

// After a purchase the old balance stays in sight until the user has been told of it.

export const purchaseRubyUpdater = (store: RecordSourceSelectorProxy, ruby: number) => {
  const credited = store.getRootField('purchaseRubyProduct')?.getLinkedRecord('couple');
  if (typeof credited?.getValue('ruby') === 'number') addToPurse(store, { ruby: -ruby });
};

export const purchasePebbleUpdater = ({
  store,
  paidRubyAmount,
  receivedPebbleAmount,
}: {
  store: RecordSourceProxy;
  paidRubyAmount: number;
  receivedPebbleAmount: number;
}) => addToPurse(store, { ruby: paidRubyAmount, pebble: -receivedPebbleAmount });
