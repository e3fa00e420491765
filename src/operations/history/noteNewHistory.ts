import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';

/** The partner has done something that the alarm list tells of. */
export const noteNewHistory = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('userStatus')?.setValue(true, 'isNewHistory');
  ConnectionHandler.getConnection(store.getRoot(), 'HistoryList_histories')?.invalidateRecord();
};
