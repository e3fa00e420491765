import {
  ConnectionHandler,
  type RecordSourceProxy,
  type RecordSourceSelectorProxy,
} from 'relay-runtime';

const coupleIn = (store: RecordSourceProxy) => store.getRoot().getLinkedRecord('couple');

const listIn = (store: RecordSourceProxy) =>
  ConnectionHandler.getConnection(store.getRoot(), 'CoupleMemoList_coupleMemos');

export const memoIdsIn = (store: RecordSourceProxy) =>
  listIn(store)
    ?.getLinkedRecords('edges')
    ?.map((edge) => edge.getLinkedRecord('node')?.getDataID()) ?? [];

const unmarkAllBut = (store: RecordSourceProxy, id?: string) => {
  for (const edge of listIn(store)?.getLinkedRecords('edges') ?? []) {
    const memo = edge.getLinkedRecord('node');
    if (memo?.getDataID() !== id) memo?.setValue(false, 'isActive');
  }
};

export const coupleMemoSetActiveUpdater = (store: RecordSourceSelectorProxy) => {
  const memo = store.getRootField('setActiveMemo');
  if (!memo) return;
  unmarkAllBut(store, memo.getDataID());
  coupleIn(store)?.setLinkedRecord(memo, 'activeMemo');
};

export const coupleMemoUnsetActiveUpdater = (store: RecordSourceSelectorProxy) => {
  coupleIn(store)?.setValue(null, 'activeMemo');
};

const takeOffWall = (store: RecordSourceProxy, id?: string) => {
  const couple = coupleIn(store);
  if (id && couple?.getLinkedRecord('activeMemo')?.getDataID() === id)
    couple.setValue(null, 'activeMemo');
};

export const coupleMemoDeleteUpdater = (store: RecordSourceSelectorProxy) =>
  takeOffWall(store, store.getRootField('deleteMemo')?.getDataID());

/** For a memo that the partner has deleted. */
export const forgetMemo = (store: RecordSourceProxy, id: string) => {
  takeOffWall(store, id);
  const list = listIn(store);
  if (list) ConnectionHandler.deleteNode(list, id);
};

/** Once the partner has written one: the list lacks it until it is next opened. */
export const invalidateMemoList = (store: RecordSourceProxy) => {
  listIn(store)?.invalidateRecord();
};

/** Once the partner may have changed the wall. The couple, asked for next, marks the memo that hangs there now. */
export const unmarkMemos = (store: RecordSourceProxy) => {
  unmarkAllBut(store);
  invalidateMemoList(store);
};
