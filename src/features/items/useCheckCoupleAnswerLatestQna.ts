import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { QnaListItemFragment$key } from '#/__generated__/QnaListItemFragment.graphql';
import type { QnasPaginationFragment$key } from '#/__generated__/QnasPaginationFragment.graphql';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import { qnaListItemFragment, qnasPaginationFragment, qnasQuery } from '#/operations/qna/Qna';
import { AnswerStatus } from '#/operations/qna/questionModel';

/** Whether both have answered their newest question. One that has just come counts as unanswered. */
export const useCheckCoupleAnswerLatestQna = (qnasQueryRef: PreloadedQuery<QnasQuery>) => {
  const { qnas } = useFragment<QnasPaginationFragment$key>(
    qnasPaginationFragment,
    usePreloadedQuery<QnasQuery>(qnasQuery, qnasQueryRef),
  );
  const newest = useFragment<QnaListItemFragment$key>(
    qnaListItemFragment,
    qnas?.edges[0]?.node ?? null,
  );
  return newest?.answerStatus === AnswerStatus.BOTH;
};
