import type { RecordSourceSelectorProxy } from 'relay-runtime';
import { commonUtils } from '#/utils/commonUtils';

/** Puts the page at the end of the loaded list. One that was there already stands twice until the next answer. */
export const coupleDiaryDrawUpdater = (store: RecordSourceSelectorProxy) => {
  const page = store.getRootField('drawDiary')?.getLinkedRecord('diary');
  const list = store.getRoot().getLinkedRecord('coupleDiaries');
  if (!page || !list) return;
  const edge = store.create(commonUtils.randomUUID(), 'CoupleDiaryEdge');
  edge.setLinkedRecord(page, 'node');
  list.setLinkedRecords([...(list.getLinkedRecords('edges') ?? []), edge], 'edges');
};
