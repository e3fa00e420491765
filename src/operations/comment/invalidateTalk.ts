import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';

/** The comments on a question, as far as they have been loaded. */
export const talkIn = (store: RecordSourceProxy, qnaId: string) =>
  ConnectionHandler.getConnection(store.getRoot(), 'Qna_CommentsList_qnaComments', {
    input: { qnaId },
  });

/** Once the partner may have deleted a comment on this question. */
export const invalidateTalk = (store: RecordSourceProxy, { qnaId }: { qnaId: string }) => {
  talkIn(store, qnaId)?.invalidateRecord();
};
