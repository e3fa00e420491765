import { ConnectionHandler, type RecordSourceSelectorProxy } from 'relay-runtime';

/** Puts a new bookmark where its number belongs in the bookmark list, once that has been loaded. */
export const addQnaBookmarkUpdater = (store: RecordSourceSelectorProxy) => {
  const question = store.getRootField('addQnaBookmark')?.getLinkedRecord('qna');
  const bookmarks = ConnectionHandler.getConnection(store.getRoot(), 'QnaBookmarks_qnaBookmarks');
  if (!question || !bookmarks) return;

  const edges = bookmarks.getLinkedRecords('edges') ?? [];
  const nodes = edges.map((edge) => edge.getLinkedRecord('node'));
  // A cancelled bookmark stays in the list, hidden by its mark, and shows again by itself.
  if (nodes.some((node) => node?.getDataID() === question.getDataID())) return;

  const edge = ConnectionHandler.createEdge(store, bookmarks, question, 'QnaBookmarkEdge');
  const place = nodes.findIndex(
    (node) => Number(node?.getValue('number')) < Number(question.getValue('number')),
  );
  bookmarks.setLinkedRecords(edges.toSpliced(place < 0 ? edges.length : place, 0, edge), 'edges');
};
