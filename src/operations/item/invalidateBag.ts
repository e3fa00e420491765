import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';

/** The partner may have used a ticket or got one, or taken a gift out of the alarm list. */
export const invalidateBag = (store: RecordSourceProxy) => {
  const root = store.getRoot();
  root.getLinkedRecord('operationEventItems', { input: { notUsed: true } })?.invalidateRecord();
  for (const hasUsed of [false, true])
    ConnectionHandler.getConnection(root, 'ItemList_items', {
      input: { hasUsed },
    })?.invalidateRecord();
};
