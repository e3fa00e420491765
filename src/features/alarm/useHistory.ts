import { usePaginationFragment, useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { HistoryListQuery } from '#/__generated__/HistoryListQuery.graphql';
import type { HistoryPaginationFragment$key } from '#/__generated__/HistoryPaginationFragment.graphql';
import type { HistoryPaginationQuery } from '#/__generated__/HistoryPaginationQuery.graphql';
import { useNextPage } from '#/app/hooks/useNextPage';
import { historyListQuery, historyPaginationFragment } from '#/operations/history/History';

export const PAGE_SIZE = 10;

/** What has happened, newest first. */
export const useHistory = (fragmentKey: HistoryPaginationFragment$key) => {
  const environment = useRelayEnvironment();
  const { data, ...paging } = usePaginationFragment<
    HistoryPaginationQuery,
    HistoryPaginationFragment$key
  >(historyPaginationFragment, fragmentKey);
  const entries = data.histories?.edges.flatMap(({ node }) => node ?? []) ?? [];
  const loadOlder = useNextPage(paging, { count: PAGE_SIZE, length: entries.length });
  return {
    entries,
    isLoadingOlder: paging.isLoadingNext,
    loadOlder,
    /** The first page takes the place of the list, which stays in sight until then. */
    async fetchHistory() {
      await fetchQuery<HistoryListQuery>(environment, historyListQuery, {
        first: PAGE_SIZE,
      }).toPromise();
    },
  };
};
