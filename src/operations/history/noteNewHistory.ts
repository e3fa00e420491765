import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';

export const invalidateHistory = (store: RecordSourceProxy) => {
  ConnectionHandler.getConnection(store.getRoot(), 'HistoryList_histories')?.invalidateRecord();
};

/** The partner has done something that the alarm list tells of. */
export const noteNewHistory = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('userStatus')?.setValue(true, 'isNewHistory');
  invalidateHistory(store);
};
