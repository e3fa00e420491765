import type { LanguageCode } from '#/locales/i18n';
import { AnswerStatus } from '#/operations/qna/questionModel';

type Question = {
  /** Whether the user has been asked before. */
  storageItem?: boolean;
  answerStatus: AnswerStatus;
  coupleLocale?: LanguageCode;
  qnaNumber?: number;
};

/** Whether this is the moment to ask for a review: once, after some questions that both have answered. */
export const checkReviewable = ({
  storageItem,
  answerStatus,
  coupleLocale = 'en',
  qnaNumber = 1,
}: Question) => {
  const isMoment = coupleLocale === 'ko' ? qnaNumber === 11 : qnaNumber >= 10;
  return { isReviewable: !storageItem && answerStatus === AnswerStatus.BOTH && isMoment };
};
