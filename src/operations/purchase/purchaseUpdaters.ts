import type { RecordSourceProxy, RecordSourceSelectorProxy } from 'relay-runtime';
import { addToPurse } from '#/operations/couple/purse';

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
