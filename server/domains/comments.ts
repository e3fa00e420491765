/*
 * Stores the talk under a couple's questions and tells the partner of it. A new comment is written
 * first, because its id goes into the push, and it also leaves an entry in the couple's history.
 * Removing one is for its author alone and reaches the partner as a silent signal. Questions are
 * looked up through questionOf, and phones see global ids while the tables hold plain ones.
 */
import type { Move } from '../frame/domain.ts';
import { globalId, recordId } from '../frame/ids.ts';
import { checkedText } from '../frame/input.ts';
import { type Paging, page } from '../frame/paging.ts';
import { perRow } from '../frame/perRow.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf } from './caller.ts';
import { recordHistory } from './histories.ts';
import { pushToPartner, signalPartner } from './pushes.ts';
import { type Question, questionOf, sameQuestions } from './questions.ts';

type Comment = { id: number; questionId: number; userId: number; text: string; createdAt: string };

/**
 * Counts for many questions in one query. A question without comments forms no group and so gets
 * no row.
 */
const countComments = perRow<{ count: number }>(
  ({ database }, ids) => database.all`
    SELECT questionId AS rowId, COUNT(*) AS count FROM comments
    WHERE questionId IN (SELECT value FROM json_each(${ids})) GROUP BY questionId`,
);

export const bringAlong = (context: Context, couples: Move) => {
  for (const { from, to } of sameQuestions(context, couples)) {
    // A question can have many comments, even of one user, so they simply join those that are
    // there.
    context.database.change`
      UPDATE comments SET questionId = ${to} WHERE questionId = ${from}`;
  }
};

export const resolvers = {
  Query: {
    qnaComments(_, { input, ...paging }: Input<{ qnaId: string }> & Paging, context) {
      const { id } = questionOf(context, input.qnaId);
      // The id serves as the place of a comment in the paging.
      return page<Comment>(context, paging)`
        SELECT id AS place, * FROM comments WHERE questionId = ${id}`;
    },
  },

  Mutation: {
    createQnaComment(_, { input }: Input<{ qnaId: string; text: string }>, context) {
      const { database, now } = context;
      const couple = coupleOf(context);
      const question = questionOf(context, input.qnaId);
      // Checked before anything is written, so a refused text leaves no comment, history or push.
      const text = checkedText(input.text, 'comment');
      const userId = context.callerId;
      const id = database.insert`
        INSERT INTO comments (questionId, userId, text, createdAt)
        VALUES (${question.id}, ${userId}, ${text}, ${now})`;
      const { qnaId } = input;
      recordHistory(context, couple, 'CreateQnaCommentHistorySubset', {
        qnaId,
        number: `${question.number}`,
      });
      // Written from the partner's side, hence isMine is false. All values are texts here, even
      // that one.
      pushToPartner(context, couple, 'CREATE_QNA_COMMENT', {
        qnaId,
        qnaCommentId: globalId('QnaCommentNode', id),
        qnaCommentCreatedAt: now.toISOString(),
        qnaCommentIsMine: 'false',
        qnaCommentText: text,
      });
      // Put together from what was just stored, without reading the row again. It has the userId
      // that isMine needs.
      return { id, userId, text, createdAt: now.toISOString() };
    },

    deleteQnaComment(_, { input }: Input<{ id: string }>, context) {
      const { database } = context;
      const id = recordId('QnaCommentNode', input.id);
      // The comment must be in the caller's couple and by the caller. One by the partner is
      // refused in the same words as one that doesn't exist.
      const comment = database.one<Comment>`
        SELECT comments.* FROM comments JOIN questions ON questions.id = questionId
        WHERE comments.id = ${id} AND coupleId = ${coupleOf(context).id}
          AND userId = ${context.callerId}`;
      if (!comment) throw new Refusal('You have written no such comment.');
      database.change`DELETE FROM comments WHERE id = ${id}`;
      const qnaId = globalId('QnaNode', comment.questionId);
      // The partner's phone looks at the question again, and at its talk.
      signalPartner(context, coupleOf(context), 'EDIT_QNA_ANSWER', { qnaId });
      // The row was read before it was deleted, so the phone still learns which comment is gone.
      return comment;
    },
  },

  QnaNode: {
    // Turns the missing row of a question without comments into 0.
    commentCount: (question: Question, _, context) =>
      countComments(context, question)[0]?.count ?? 0,
  },

  QnaCommentNode: {
    isMine: ({ userId }: Comment, _, context) => userId === context.callerId,
  },
} satisfies Resolvers;
