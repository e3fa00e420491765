import { ConnectionHandler, type RecordSourceProxy } from 'relay-runtime';
import { commonUtils } from '#/utils/commonUtils';
import { commentCreateUpdater } from './commentCountUpdaters';
import { talkIn } from './invalidateTalk';

type PushedComment = { id: string; qnaId: string; text: string; createdAt: Date };

/** Puts the partner's comment in its place by time. One that the list holds already stays; one without a time is left out. */
export const insertPushedComment = (
  store: RecordSourceProxy,
  { id, qnaId, text, createdAt }: PushedComment,
) => {
  const comments = talkIn(store, qnaId);
  if (!comments || store.get(id) || Number.isNaN(createdAt.getTime())) return;

  const comment = store.create(id, 'QnaCommentNode');
  comment.setValue(id, 'id');
  comment.setValue(text, 'text');
  comment.setValue(createdAt.toISOString(), 'createdAt');
  comment.setValue(false, 'isMine');
  const edge = ConnectionHandler.createEdge(store, comments, comment, 'QnaCommentEdge');
  edge.setValue(id, 'cursor');

  const edges = comments.getLinkedRecords('edges') ?? [];
  const dates = edges.map(
    (other) => new Date(String(other.getLinkedRecord('node')?.getValue('createdAt'))),
  );
  const place = commonUtils.findInsertIndexForDescendingDates({ targetDate: createdAt, dates });
  comments.setLinkedRecords(edges.toSpliced(place, 0, edge), 'edges');
  commentCreateUpdater(store, qnaId);
};
