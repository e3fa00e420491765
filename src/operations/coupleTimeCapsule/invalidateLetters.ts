import type { RecordSourceProxy } from 'relay-runtime';

/** The pet signs them, so another name of it stands in all of them. */
export const invalidateLetters = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('timeCapsuleMemos')?.invalidateRecord();
};
