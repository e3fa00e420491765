import type { RecordSourceProxy } from 'relay-runtime';

/** The user has seen all that is new. */
export const checkHistoryUpdater = (store: RecordSourceProxy) => {
  const userStatus = store.getRoot().getLinkedRecord('userStatus');
  userStatus?.setValue(false, 'isNewHistory');
  userStatus?.setValue(false, 'hasNewOperationEventItem');
};
