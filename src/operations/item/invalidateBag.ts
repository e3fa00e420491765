import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';

/** The partner may have used a ticket, or got one. */
export const invalidateBag = (store: RecordSourceProxy) => {
  for (const hasUsed of [false, true])
    ConnectionHandler.getConnection(store.getRoot(), 'ItemList_items', {
      input: { hasUsed },
    })?.invalidateRecord();
};
