/*
 * Keeps each user's own bookmarks on the questions of their couple. Adding and cancelling both
 * find the question through questionOf and answer with it, and isBookmarked then reads the marks
 * for it. When couples move, bringAlong carries the marks over to the same questions of the other
 * couple.
 */
import { BOOKMARK_MAX_LIMIT_COUNT } from '../../src/rules.ts';
import type { Move } from '../frame/domain.ts';
import { type Paging, page } from '../frame/paging.ts';
import { perRow } from '../frame/perRow.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf } from './caller.ts';
import { type Question, questionOf, sameQuestions } from './questions.ts';

/**
 * Takes the ids of many questions in one query. A question without a mark of the caller gets no
 * row, which isBookmarked reads as false.
 */
const ownMarks = perRow<object>(
  ({ database, callerId }, ids) => database.all`
    SELECT questionId AS rowId FROM bookmarks
    WHERE questionId IN (SELECT value FROM json_each(${ids})) AND userId = ${callerId}`,
);

export const bringAlong = (context: Context, couples: Move) => {
  for (const { from, to } of sameQuestions(context, couples)) {
    // Where the user has marked the other question already, the row stays as it is instead of
    // stopping the move.
    context.database.change`
      UPDATE OR IGNORE bookmarks SET questionId = ${to} WHERE questionId = ${from}`;
  }
};

export const resolvers = {
  Query: {
    qnaBookmarks(_, paging: Paging, context) {
      return page<Question>(context, paging)`
        SELECT number AS place, questions.* FROM questions JOIN bookmarks ON questionId = questions.id
        WHERE coupleId = ${coupleOf(context).id} AND userId = ${context.callerId}`;
    },
  },

  Mutation: {
    addQnaBookmark(_, { input }: Input<{ qnaId: string }>, context) {
      const { database } = context;
      const question = questionOf(context, input.qnaId);
      const { callerId: id } = context;
      // A question that is marked already is left alone, so sending the request twice does no
      // harm.
      database.change`
        INSERT INTO bookmarks (questionId, userId) VALUES (${question.id}, ${id})
        ON CONFLICT DO NOTHING`;
      // Counts after the insert, so the new mark is included and the limit itself is still
      // allowed. Marks on another couple's questions take no room.
      const bookmarked = database.all`
        SELECT questionId FROM bookmarks JOIN questions ON questions.id = questionId
        WHERE userId = ${id} AND coupleId = ${question.coupleId}`;
      if (bookmarked.length > BOOKMARK_MAX_LIMIT_COUNT) {
        throw new Refusal(`There is room for ${BOOKMARK_MAX_LIMIT_COUNT} bookmarks.`, 'QA0003');
      }
      return { qna: question };
    },

    cancelQnaBookmark(_, { input }: Input<{ qnaId: string }>, context) {
      const question = questionOf(context, input.qnaId);
      context.database.change`
        DELETE FROM bookmarks
        WHERE questionId = ${question.id} AND userId = ${context.callerId}`;
      return { qna: question };
    },
  },

  QnaNode: {
    isBookmarked: (question: Question, _, context) => ownMarks(context, question).length > 0,
  },
} satisfies Resolvers;
