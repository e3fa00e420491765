import { type PreloadedQuery, usePaginationFragment, usePreloadedQuery } from 'react-relay';
import type { CoupleMemoListPaginationQuery } from '#/__generated__/CoupleMemoListPaginationQuery.graphql';
import type { CoupleMemoPaginationFragment$key } from '#/__generated__/CoupleMemoPaginationFragment.graphql';
import type { CoupleMemosQuery } from '#/__generated__/CoupleMemosQuery.graphql';
import { coupleMemoPaginationFragment, coupleMemosQuery } from '#/operations/coupleMemo/CoupleMemo';

export const MEMO_FETCH_COUNT = 10;

/** The couple's memos, newest first, as far as they are loaded. */
export const useMemoList = (queryRef: PreloadedQuery<CoupleMemosQuery>) => {
  const { data, hasNext, isLoadingNext, loadNext } = usePaginationFragment<
    CoupleMemoListPaginationQuery,
    CoupleMemoPaginationFragment$key
  >(coupleMemoPaginationFragment, usePreloadedQuery<CoupleMemosQuery>(coupleMemosQuery, queryRef));
  const loadOlder = () => {
    if (hasNext && !isLoadingNext) loadNext(MEMO_FETCH_COUNT);
  };
  const memos = data.coupleMemos?.edges.flatMap(({ node }) => node ?? []) ?? [];
  return { memos, isLoadingNext, loadOlder };
};
