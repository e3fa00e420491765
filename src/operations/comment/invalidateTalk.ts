import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';

/** Once the partner has deleted a comment on this question. */
export const invalidateTalk = (store: RecordSourceProxy, { qnaId }: { qnaId: string }) => {
  const filters = { input: { qnaId } };
  ConnectionHandler.getConnection(
    store.getRoot(),
    'Qna_CommentsList_qnaComments',
    filters,
  )?.invalidateRecord();
};
