import type { RecordProxy, RecordSourceProxy, RecordSourceSelectorProxy } from 'relay-runtime';

type PairloTime = { id: string; hour: number; minute: number };

const setCoupleTime = (store: RecordSourceProxy, pairloTime: RecordProxy | null | undefined) => {
  if (!pairloTime) return;
  const root = store.getRoot();
  root.getLinkedRecord('couple')?.setLinkedRecord(pairloTime, 'pairloTime');
  // Home would ask for it once more until it has heard from the server.
  root.getLinkedRecord('coupleStatus')?.setValue(false, 'canSetPairloTime');
};

/** Shows the couple's first question time wherever the couple is shown. */
export const pairloTimeUpdater = (store: RecordSourceSelectorProxy) =>
  setCoupleTime(store, store.getRootField('initPairloTime'));

/** The same after a change: that answer tells of the ticket alone. */
export const changedPairloTimeUpdater =
  ({ id, hour, minute }: PairloTime) =>
  (store: RecordSourceProxy) => {
    // The store may have let go of the offered times by now.
    const pairloTime = store.get(id) ?? store.create(id, 'PairloTimeNode');
    pairloTime.setValue(id, 'id').setValue(hour, 'hour').setValue(minute, 'minute');
    setCoupleTime(store, pairloTime);
  };
