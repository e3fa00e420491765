import { StyleSheet, View } from 'react-native';
import { usePaginationFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { QnasListPaginationQuery } from '#/__generated__/QnasListPaginationQuery.graphql';
import type { QnasPaginationFragment$key } from '#/__generated__/QnasPaginationFragment.graphql';
import { useNextPage } from '#/app/hooks/useNextPage';
import { qnasPaginationFragment } from '#/operations/qna/Qna';
import { QNA_FETCH_COUNT } from '#/operations/qna/questionModel';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { QuestionPager, type QuestionPagerActions } from './QuestionPager';

type Props = QuestionPagerActions & {
  startQnaId?: string;
  qnasFragmentRef: QnasPaginationFragment$key;
  coupleFragmentRef: Couple_MeAndPartnerFragment$key;
};

/** All questions of the couple, newest first. */
export function QnaListSwipeOrganizer({ qnasFragmentRef, ...pager }: Props) {
  const { data, ...paging } = usePaginationFragment<
    QnasListPaginationQuery,
    QnasPaginationFragment$key
  >(qnasPaginationFragment, qnasFragmentRef);
  const questions = data.qnas?.edges.flatMap(({ node }) => node ?? []) ?? [];
  const loadOlder = useNextPage(paging, QNA_FETCH_COUNT);

  return (
    <QuestionPager {...pager} questions={questions} onReachEnd={loadOlder}>
      {paging.isLoadingNext && (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <LoadingAnimation size={80} />
        </View>
      )}
    </QuestionPager>
  );
}

const styles = { loading: { justifyContent: 'center', pointerEvents: 'none' } } as const;
