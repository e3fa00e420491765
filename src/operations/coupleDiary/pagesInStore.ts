import type { RecordProxy, RecordSourceProxy } from 'relay-runtime';

/** Every page of the loaded list; none before it was loaded. */
export const pagesInStore = (store: RecordSourceProxy): RecordProxy[] =>
  store
    .getRoot()
    .getLinkedRecord('coupleDiaries')
    ?.getLinkedRecords('edges')
    ?.flatMap((edge) => edge.getLinkedRecord('node') ?? []) ?? [];
