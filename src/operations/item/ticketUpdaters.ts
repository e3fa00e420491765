import { ConnectionHandler, type RecordProxy, type RecordSourceSelectorProxy } from 'relay-runtime';
import { addToPurse } from '#/operations/couple/purse';
import { ITEM_DEDUCTION_COUNT } from '#/rules';

const takeOne = (stack?: RecordProxy | null) => {
  const count = stack?.getValue('count');
  if (typeof count === 'number') stack?.setValue(count - ITEM_DEDUCTION_COUNT, 'count');
};

const stackInBag = (store: RecordSourceSelectorProxy, id: string) =>
  ConnectionHandler.getConnection(store.getRoot(), 'ItemList_items', { input: { hasUsed: false } })
    ?.getLinkedRecords('edges')
    ?.map((edge) => edge.getLinkedRecord('node'))
    .find((node) => node?.getValue('id') === id);

const giftOf = (used?: RecordProxy | null) =>
  Number(used?.getLinkedRecord('item')?.getValue('value') ?? 0);

/** The answer tells the stack as it was before the use, and no balance: the gift adds to the one in sight. */
export const itemUsePebbleTicketUpdater = (store: RecordSourceSelectorProxy, id: string) => {
  addToPurse(store, { pebble: giftOf(store.getRootField('usePebbleTicketItem')) });
  takeOne(stackInBag(store, id));
};

export const itemUseRubyTicketUpdater = (store: RecordSourceSelectorProxy, id: string) => {
  addToPurse(store, { ruby: giftOf(store.getRootField('useRubyTicketItem')) });
  takeOne(stackInBag(store, id));
};

/** A last ticket has left the bag by now. */
export const itemUseQnaTicketUpdater = (store: RecordSourceSelectorProxy) => {
  const stack = store.getRootField('useQnaTicketItem')?.getLinkedRecord('item');
  if (Number(stack?.getValue('count')) > ITEM_DEDUCTION_COUNT) takeOne(stack);
};
