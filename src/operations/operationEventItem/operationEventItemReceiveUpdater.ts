import type { RecordSourceProxy } from 'relay-runtime';

/** Takes a gift off the list of those that wait. */
export const operationEventItemReceiveUpdater = (store: RecordSourceProxy, id: string) => {
  const waiting = store
    .getRoot()
    .getLinkedRecord('operationEventItems', { input: { notUsed: true } });
  const edges = waiting?.getLinkedRecords('edges');
  if (!edges) return;
  waiting?.setLinkedRecords(
    edges.filter((edge) => edge?.getLinkedRecord('node')?.getValue('id') !== id),
    'edges',
  );
};
