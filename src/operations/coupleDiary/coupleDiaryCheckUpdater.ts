import type { RecordSourceProxy } from 'relay-runtime';
import { pagesInStore } from './pagesInStore';

export const coupleDiaryCheckUpdater = (store: RecordSourceProxy) => {
  for (const page of pagesInStore(store)) page.setValue(false, 'isNew');
};
