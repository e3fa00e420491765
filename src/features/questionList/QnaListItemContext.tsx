/*
 * Connects one question's fragment to its row, translating answer status and feature flag into the
 * plain props the row expects.
 */
import { useFragment } from 'react-relay';
import type { QnaListItemFragment$key } from '#/__generated__/QnaListItemFragment.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { qnaListItemFragment } from '#/operations/qna/Qna';
import { AnswerStatus } from '#/operations/qna/questionModel';
import { ContentsListItem } from './ContentsListItem';

type Props = { fragmentKey: QnaListItemFragment$key; onPress: (qnaId: string) => void };

export function QnaListItemContext({ fragmentKey, onPress }: Props) {
  const { isBookmarkAvailable } = useNewFeature().newFeaturesAvailable;
  const question = useFragment(qnaListItemFragment, fragmentKey);
  // Any status other than BOTH greys the number. The highlight needs the bookmark feature as well
  // as the question's own mark, so without the feature no row is highlighted.
  return (
    <ContentsListItem
      number={question.number}
      description={question.title}
      disabled={question.answerStatus !== AnswerStatus.BOTH}
      isBookmarked={isBookmarkAvailable && question.isBookmarked}
      onPress={() => onPress(question.id)}
    />
  );
}
