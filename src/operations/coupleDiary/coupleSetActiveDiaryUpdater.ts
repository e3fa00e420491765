import type { RecordSourceSelectorProxy } from 'relay-runtime';
import { pagesInStore } from './pagesInStore';

/** Hangs the page at home, in place of the one before. */
export const coupleSetActiveDiaryUpdater = (store: RecordSourceSelectorProxy) => {
  const page = store.getRootField('setActiveDiary');
  if (!page) return;
  store.getRoot().getLinkedRecord('couple')?.setLinkedRecord(page, 'activeDiary');
  for (const other of pagesInStore(store))
    other.setValue(other.getDataID() === page.getDataID(), 'isActive');
};
