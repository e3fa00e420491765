import { usePaginationFragment, useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { HistoryListQuery } from '#/__generated__/HistoryListQuery.graphql';
import type { HistoryPaginationFragment$key } from '#/__generated__/HistoryPaginationFragment.graphql';
import type { HistoryPaginationQuery } from '#/__generated__/HistoryPaginationQuery.graphql';
import { historyListQuery, historyPaginationFragment } from '#/operations/history/History';

export const PAGE_SIZE = 10;

/** What has happened, newest first. */
export const useHistory = (fragmentKey: HistoryPaginationFragment$key) => {
  const environment = useRelayEnvironment();
  const { data, hasNext, isLoadingNext, loadNext } = usePaginationFragment<
    HistoryPaginationQuery,
    HistoryPaginationFragment$key
  >(historyPaginationFragment, fragmentKey);
  return {
    entries: data.histories?.edges.flatMap(({ node }) => node ?? []) ?? [],
    isLoadingOlder: isLoadingNext,
    loadOlder() {
      if (hasNext && !isLoadingNext) loadNext(PAGE_SIZE);
    },
    /** The first page takes the place of the list, which stays in sight until then. */
    async fetchHistory() {
      await fetchQuery<HistoryListQuery>(environment, historyListQuery, {
        first: PAGE_SIZE,
      }).toPromise();
    },
  };
};
