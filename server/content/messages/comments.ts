/*
 * Tells of a new comment in two ways, as a push and as a line of the alarm list.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * The body is the comment itself, so the partner can read it without opening the question.
 */
export const pushes = {
  CREATE_QNA_COMMENT: {
    en: { title: '{nickname} wrote a comment', body: '{qnaCommentText}' },
    ko: { title: '{nickname}님이 댓글을 남겼어요', body: '{qnaCommentText}' },
    ja: { title: '{nickname}さんがコメントしました', body: '{qnaCommentText}' },
    tw: { title: '{nickname}留言了', body: '{qnaCommentText}' },
    es: { title: '{nickname} ha escrito un comentario', body: '{qnaCommentText}' },
    de: { title: '{nickname} hat kommentiert', body: '{qnaCommentText}' },
    fr: { title: '{nickname} a laissé un commentaire', body: '{qnaCommentText}' },
  },
} satisfies Pushes;

/**
 * Names the question instead of quoting the comment. The `#` stands outside the braces and stays:
 * number 12 gives "question #12".
 */
export const histories = {
  CreateQnaCommentHistorySubset: {
    en: '{nickname} has commented on question #{number}.',
    ko: '{nickname}님이 {number}번째 질문에 댓글을 남겼어요.',
    ja: '{nickname}さんが{number}番目の質問にコメントしました。',
    tw: '{nickname}在第 {number} 個問題留言了。',
    es: '{nickname} ha comentado la pregunta #{number}.',
    de: '{nickname} hat Frage #{number} kommentiert.',
    fr: '{nickname} a commenté la question #{number}.',
  },
} satisfies Histories;
