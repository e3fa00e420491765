import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { QnaListItemFragment$key } from '#/__generated__/QnaListItemFragment.graphql';
import type { QnasPaginationFragment$key } from '#/__generated__/QnasPaginationFragment.graphql';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import type { UserMetadataQuery } from '#/__generated__/UserMetadataQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { qnaListItemFragment, qnasPaginationFragment, qnasQuery } from '#/operations/qna/Qna';
import { AnswerStatus } from '#/operations/qna/questionModel';
import { userMetadataQuery } from '#/operations/user/User';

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
  // The phone hears of the partner's new question before its list has it.
  const { coupleStatus } = useLazyLoadQuery<UserMetadataQuery>(
    userMetadataQuery,
    {},
    { fetchPolicy: 'store-only' },
  );
  const heardOf = coupleStatus?.lastQna?.qna?.number ?? 0;
  return newest?.answerStatus === AnswerStatus.BOTH && newest.number >= heardOf;
};
