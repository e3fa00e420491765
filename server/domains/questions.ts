import { ANSWER_LIMITS, GOLD_EMOTIONS } from '../../src/rules.ts';
import { questionTexts, type Topic, topics } from '../content/questions.ts';
import { nextTimeOfDay } from '../frame/clock.ts';
import type { Move } from '../frame/domain.ts';
import { globalId, recordId } from '../frame/ids.ts';
import { checkedText } from '../frame/input.ts';
import { type Paging, page } from '../frame/paging.ts';
import { perRow } from '../frame/perRow.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf, type Language, statusOf } from './caller.ts';
import { recordHistory } from './histories.ts';
import { hasGold } from './purse.ts';
import { pushToPartner } from './pushes.ts';

export type Question = {
  id: number;
  coupleId: number;
  number: number;
  topic: Topic;
  locale: Language;
  createdAt: string;
};

type Answer = { userId: number; emotion: string; text: string };
type AnswerInput = { id: string; text: string; emotion: string };

/** What gold allows where words are longest. */
const LETTER_LIMIT = ANSWER_LIMITS.latin.premiumAnswerLimit;

export const titleIn = ({ topic }: Question, language: Language) => questionTexts[language][topic];

const questionIdOf = ({ id }: Question) => globalId('QnaNode', id);

export const questionOf = (context: Context, id: string) => {
  const question = context.database.one<Question>`
    SELECT * FROM questions
    WHERE id = ${recordId('QnaNode', id)} AND coupleId = ${coupleOf(context).id}`;
  if (!question) throw new Refusal('There is no such question.');
  return question;
};

export const latestQuestion = ({ database }: Context, couple: Couple) => {
  const question = database.one<Question>`
    SELECT * FROM questions WHERE coupleId = ${couple.id} ORDER BY number DESC LIMIT 1`;
  if (!question) throw new Error('A couple is without a question.');
  return question;
};

const answersTo = perRow<Answer>(
  ({ database }, ids) => database.all`
    SELECT questionId AS rowId, * FROM answers
    WHERE questionId IN (SELECT value FROM json_each(${ids}))`,
);

const answersFor = (context: Context, question: Question, userId: number) => {
  const answers = answersTo(context, question);
  return {
    mine: answers.find((answer) => answer.userId === userId),
    partners: answers.find((answer) => answer.userId !== userId),
  };
};

export const answerStatusFor = (context: Context, question: Question, userId: number) => {
  const { mine, partners } = answersFor(context, question, userId);
  if (mine && partners) return 'BOTH';
  if (mine) return 'ONLY_ME';
  return partners ? 'ONLY_PARTNER' : 'NOBODY';
};

/** How many questions both partners have answered: what the pet grows by. */
export const sharedAnswerCount = ({ database }: Context, couple: Couple) =>
  database.all`
    SELECT questionId FROM answers JOIN questions ON questions.id = questionId
    WHERE coupleId = ${couple.id} GROUP BY questionId HAVING COUNT(*) = 2`.length;

export const haveBothAnswered = (context: Context, question: Question) =>
  answersTo(context, question).length === 2;

/** The next question comes to two, at their time, once both have answered the latest one. */
const isNextQuestionDue = (context: Context, couple: Couple) => {
  const latest = latestQuestion(context, couple);
  return (
    statusOf(context, couple) === 'CONNECTED' &&
    haveBothAnswered(context, latest) &&
    nextTimeOfDay(couple.pairloTime ?? 0, new Date(latest.createdAt)) <= context.now
  );
};

/** The first topic that the couple has had least often: all in turn, then again from the start. */
const nextTopic = ({ database }: Context, couple: Couple) => {
  const asked = database.all<{ topic: Topic }>`
    SELECT topic FROM questions WHERE coupleId = ${couple.id}`;
  const timesAsked = (candidate: Topic) => asked.filter(({ topic }) => topic === candidate).length;
  const [next] = topics.toSorted((one, other) => timesAsked(one) - timesAsked(other));
  return next;
};

export const openQuestion = (context: Context, couple: Couple) => {
  const { database, now } = context;
  database.insert`
    INSERT INTO questions (coupleId, number, topic, locale, createdAt)
    SELECT ${couple.id}, COALESCE(MAX(number), 0) + 1, ${nextTopic(context, couple)},
      ${couple.locale}, ${now}
    FROM questions WHERE coupleId = ${couple.id}`;
  return latestQuestion(context, couple);
};

/** Opens it for both at once. */
export const openNextQuestion = (context: Context, couple: Couple) => {
  const question = openQuestion(context, couple);
  recordHistory(context, couple, 'CreateNextQnaHistorySubset', { number: `${question.number}` });
  pushToPartner(context, couple, 'CREATE_NEXT_QNA', { qnaId: questionIdOf(question) });
  return question;
};

/** The questions that both couples have had, by their ids. */
export const sameQuestions = ({ database }: Context, { from, to }: Move) =>
  database.all<Move>`
    SELECT here.id AS "from", MAX(there.id) AS "to"
    FROM questions AS here JOIN questions AS there USING (topic)
    WHERE here.coupleId = ${from} AND there.coupleId = ${to} GROUP BY here.id`;

/** Where they have answered the question there already, that answer stands. */
export const bringAlong = (context: Context, couples: Move) => {
  for (const { from, to } of sameQuestions(context, couples)) {
    context.database.change`
      UPDATE OR IGNORE answers SET questionId = ${to} WHERE questionId = ${from}`;
  }
};

const checkEmotion = (couple: Couple, now: Date, emotion: string, former?: string) => {
  if (
    GOLD_EMOTIONS.some((gold) => gold === emotion) &&
    emotion !== former &&
    !hasGold(couple, now)
  ) {
    throw new Refusal('This emotion belongs to the gold membership.');
  }
};

export const resolvers = {
  Query: {
    qnas(_, paging: Paging, context) {
      return page<Question>(context, paging)`
        SELECT number AS place, * FROM questions WHERE coupleId = ${coupleOf(context).id}`;
    },

    qna: (_, { id }: { id: string }, context) => questionOf(context, id),
  },

  Mutation: {
    createNextQna(_, _args, context) {
      const couple = coupleOf(context);
      if (!isNextQuestionDue(context, couple))
        throw new Refusal('The next question is yet to come.');
      return openNextQuestion(context, couple);
    },

    saveQnaAnswer(_, { input }: Input<AnswerInput>, context) {
      const { database, now, callerId } = context;
      const couple = coupleOf(context);
      const question = questionOf(context, input.id);
      const text = checkedText(input.text.trim(), 'answer', LETTER_LIMIT);
      const { mine } = answersFor(context, question, callerId);
      if (mine) {
        // A phone that lost the first answer's confirmation sends it once more.
        if (mine.text === text && mine.emotion === input.emotion) return question;
        throw new Refusal('You have answered this question already.');
      }
      checkEmotion(couple, now, input.emotion);
      database.insert`
        INSERT INTO answers (questionId, userId, emotion, text, createdAt, updatedAt)
        VALUES (${question.id}, ${callerId}, ${input.emotion}, ${text}, ${now}, ${now})`;
      const qnaId = questionIdOf(question);
      recordHistory(context, couple, 'SaveQnaAnswerHistorySubset', {
        qnaId,
        number: `${question.number}`,
      });
      pushToPartner(context, couple, 'SAVE_QNA_ANSWER', { qnaId });
      return question;
    },

    editQnaAnswer(_, { input }: Input<AnswerInput>, context) {
      const { database, now, callerId } = context;
      const couple = coupleOf(context);
      const question = questionOf(context, input.id);
      const text = checkedText(input.text.trim(), 'answer', LETTER_LIMIT);
      const { mine } = answersFor(context, question, callerId);
      if (!mine) throw new Refusal('You have not answered this question yet.');
      checkEmotion(couple, now, input.emotion, mine.emotion);
      database.change`
        UPDATE answers SET text = ${text}, emotion = ${input.emotion}, updatedAt = ${now}
        WHERE questionId = ${question.id} AND userId = ${callerId}`;
      pushToPartner(context, couple, 'EDIT_QNA_ANSWER', { qnaId: questionIdOf(question) });
      return question;
    },

    forkQnaAnswer(_, _args, context) {
      const couple = coupleOf(context);
      const question = latestQuestion(context, couple);
      if (answerStatusFor(context, question, context.callerId) !== 'ONLY_ME') {
        throw new Refusal('Your partner owes you no answer.');
      }
      pushToPartner(context, couple, 'FORK_QNA_ANSWER', { qnaId: questionIdOf(question) });
      return true;
    },
  },

  CoupleStatusPayload: {
    lastQna: (couple: Couple, _, context) => ({
      isNextQnaCreatable: isNextQuestionDue(context, couple),
      qna: latestQuestion(context, couple),
    }),
  },

  QnaNode: {
    generatedAt: ({ createdAt }: Question) => createdAt,
    title: (question: Question) => titleIn(question, question.locale),
    myAnswer: (question: Question, _, context) =>
      answersFor(context, question, context.callerId).mine,
    partnerAnswer(question: Question, _, context) {
      // Who hasn't written can't read.
      const { mine, partners } = answersFor(context, question, context.callerId);
      return mine && partners;
    },
    answerStatus: (question: Question, _, context) =>
      answerStatusFor(context, question, context.callerId),
  },
} satisfies Resolvers;
