import type { RecordSourceSelectorProxy } from 'relay-runtime';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { commonUtils } from '#/utils/commonUtils';

type Input = { store: RecordSourceSelectorProxy; position: ObjetType };

/** Marks a bought objet as new, and moves it from what the couple can buy to what it owns. */
export const objetBuyItemUpdater = ({ store, position }: Input) => {
  const root = store.getRoot();
  root.getLinkedRecord('userStatus')?.setValue(true, 'isNewObjetItem');
  for (const entry of root.getLinkedRecords('activeObjetItemsByPosition') ?? [])
    if (entry.getValue('position') === position) entry.setValue(true, 'hasNewItems');

  const objet = store.getRootField('purchaseObjetItem')?.getLinkedRecord('objetItem');
  if (!objet) return;
  const buyable = root.getLinkedRecord('objetItems', { input: { hasOwned: false, position } });
  const others = buyable
    ?.getLinkedRecords('edges')
    ?.filter((other) => other.getLinkedRecord('node')?.getDataID() !== objet.getDataID());
  if (others) buyable?.setLinkedRecords(others, 'edges');

  const owned = root.getLinkedRecord('coupleObjetItems', { input: { position } });
  if (!owned) return;
  // Without the server's id: the list is asked for again when it is next opened.
  const node = store.create(commonUtils.randomUUID(), 'CoupleObjetItemNode');
  node.setValue(true, 'isNew').setValue(false, 'isActive').setLinkedRecord(objet, 'item');
  const edge = store.create(commonUtils.randomUUID(), 'CoupleObjetItemEdge');
  edge.setLinkedRecord(node, 'node');
  owned.setLinkedRecords([edge, ...(owned.getLinkedRecords('edges') ?? [])], 'edges');
};
