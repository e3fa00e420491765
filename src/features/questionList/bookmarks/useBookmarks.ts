import { usePaginationFragment } from 'react-relay';
import type { QnaBookmarksListPaginationQuery } from '#/__generated__/QnaBookmarksListPaginationQuery.graphql';
import type { QnaBookmarksPaginationFragment$key } from '#/__generated__/QnaBookmarksPaginationFragment.graphql';
import { qnaBookmarksPaginationFragment } from '#/operations/qna/Qna';

/** What the user keeps, highest number first. A cancelled bookmark stays in the list, marked. */
export const useBookmarks = (fragmentRef: QnaBookmarksPaginationFragment$key) => {
  const { data } = usePaginationFragment<
    QnaBookmarksListPaginationQuery,
    QnaBookmarksPaginationFragment$key
  >(qnaBookmarksPaginationFragment, fragmentRef);
  return data.qnaBookmarks?.edges.flatMap(({ node }) => (node?.isBookmarked ? node : [])) ?? [];
};
