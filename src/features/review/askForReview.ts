import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import type { AnswerStatus } from '#/operations/qna/questionModel';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { checkReviewable } from './checkReviewable';

/** Opens the popup where the couple has come far enough, judged by this question. */
export const askForReview = (question: { answerStatus: AnswerStatus; number: number }) => {
  const { isReviewable } = checkReviewable({
    storageItem: keyValueStorage.getBoolean(STORAGE.REVIEW),
    answerStatus: question.answerStatus,
    coupleLocale: useGlobalStore.getState().coupleLocale,
    qnaNumber: question.number,
  });
  if (isReviewable)
    navigationRef.navigate(NavigatorName.TRUNK_STACK, { screen: ScreenName.REVIEW_PAGE });
};
