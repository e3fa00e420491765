import type { RecordSourceProxy } from 'relay-runtime';

/** Leaves no page at home. */
export const coupleUnsetActiveDiaryUpdater = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('couple')?.setValue(null, 'activeDiary');
};
