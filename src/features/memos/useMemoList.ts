import { type PreloadedQuery, usePaginationFragment, usePreloadedQuery } from 'react-relay';
import type { CoupleMemoListPaginationQuery } from '#/__generated__/CoupleMemoListPaginationQuery.graphql';
import type { CoupleMemoPaginationFragment$key } from '#/__generated__/CoupleMemoPaginationFragment.graphql';
import type { CoupleMemosQuery } from '#/__generated__/CoupleMemosQuery.graphql';
import { useNextPage } from '#/app/hooks/useNextPage';
import { coupleMemoPaginationFragment, coupleMemosQuery } from '#/operations/coupleMemo/CoupleMemo';

export const MEMO_FETCH_COUNT = 10;

/** The couple's memos, newest first, as far as they are loaded. */
export const useMemoList = (queryRef: PreloadedQuery<CoupleMemosQuery>) => {
  const { data, ...paging } = usePaginationFragment<
    CoupleMemoListPaginationQuery,
    CoupleMemoPaginationFragment$key
  >(coupleMemoPaginationFragment, usePreloadedQuery<CoupleMemosQuery>(coupleMemosQuery, queryRef));
  const memos = data.coupleMemos?.edges.flatMap(({ node }) => node ?? []) ?? [];
  const loadOlder = useNextPage(paging, { count: MEMO_FETCH_COUNT, length: memos.length });
  return { memos, isLoadingNext: paging.isLoadingNext, loadOlder };
};
