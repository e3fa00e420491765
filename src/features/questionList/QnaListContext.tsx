/*
 * Lists the couple's questions and loads older ones as the end nears. Relay's store is the single
 * source of rows: both paging and pulling write to it, and the pagination fragment renders the
 * result again.
 */
import { useState } from 'react';
import { fetchQuery, usePaginationFragment, useRelayEnvironment } from 'react-relay';
import type { QnasListPaginationQuery } from '#/__generated__/QnasListPaginationQuery.graphql';
import type { QnasPaginationFragment$key } from '#/__generated__/QnasPaginationFragment.graphql';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { useNextPage } from '#/app/hooks/useNextPage';
import { qnasPaginationFragment, qnasQuery } from '#/operations/qna/Qna';
import { QNA_FETCH_COUNT } from '#/operations/qna/questionModel';
import { LongList } from '#/ui/lists/LongList';
import { QnaListItemContext } from './QnaListItemContext';

type Props = {
  fragmentRef: QnasPaginationFragment$key;
  hasRoomForBanner: boolean;
  onPressItem: (qnaId: string) => void;
};

/** Every question of the couple, newest first. */
export function QnaListContext({ fragmentRef, hasRoomForBanner, onPressItem }: Props) {
  const environment = useRelayEnvironment();
  const { data, ...paging } = usePaginationFragment<
    QnasListPaginationQuery,
    QnasPaginationFragment$key
  >(qnasPaginationFragment, fragmentRef);
  // Null nodes are dropped and a missing connection gives an empty list, so [a, null, b] becomes
  // [a, b] and rows needn't check.
  const questions = data.qnas?.edges.flatMap(({ node }) => node ?? []) ?? [];

  const { hasNext, isLoadingNext } = paging;
  // Counts requests for older pages to keep the first one quiet: at 1 the spinner stays hidden,
  // from 2 on it shows while a page loads.
  const [pagesAsked, setPagesAsked] = useState(0);
  const loadNextPage = useNextPage(paging, {
    count: QNA_FETCH_COUNT,
    length: questions.length,
  });
  const loadOlder = () => {
    // Counted only if a page can really be asked for, since the list may report its end repeatedly
    // during a load.
    if (hasNext && !isLoadingNext) setPagesAsked(pagesAsked + 1);
    loadNextPage();
  };
  const refresh = async () => {
    // A pull while an older page is loading does nothing, which keeps the two requests apart.
    if (isLoadingNext) return;
    const variables = { first: QNA_FETCH_COUNT, last: 0 };
    // The response isn't used directly; the fetch updates the store. A failure goes to the handler
    // from explainFailure.
    await fetchQuery<QnasQuery>(environment, qnasQuery, variables)
      .toPromise()
      .catch(explainFailure());
  };

  return (
    <LongList
      data={questions}
      renderItem={({ item }) => <QnaListItemContext fragmentKey={item} onPress={onPressItem} />}
      onEndReached={loadOlder}
      onEndReachedThreshold={0.8}
      onPull={refresh}
      refreshing={isLoadingNext && pagesAsked > 1}
      contentContainerStyle={[styles.rows, hasRoomForBanner && styles.roomForBanner]}
    />
  );
}

const styles = {
  rows: { paddingTop: 14, paddingBottom: 20 },
  roomForBanner: { paddingBottom: 90 },
} as const;
