/*
 * Lets the user swipe through the bookmarked questions, beginning with the one named in the
 * route's parameters. Control runs through three components: the page asks for the queries, Pager
 * reads them and turns presses into navigation, and BookmarkList fixes the set of cards and finds
 * the first one to show.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaBookmarksPaginationFragment$key } from '#/__generated__/QnaBookmarksPaginationFragment.graphql';
import type { QnaBookmarksQuery } from '#/__generated__/QnaBookmarksQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { usePageParams } from '#/app/routes/params';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { QuestionPager, type QuestionPagerProps } from '#/features/questions/pager/QuestionPager';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaBookmarksQuery } from '#/operations/qna/Qna';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';
import { useBookmarks } from './useBookmarks';

export function BookmarkSwipableListPage() {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  const bookmarks = useLoadedQuery<QnaBookmarksQuery>(qnaBookmarksQuery, {
    first: BOOKMARK_MAX_LIMIT_COUNT,
    last: 0,
  });
  // Both references must exist before Pager mounts, as its hooks read them without a check.
  return couple && bookmarks && <Pager couple={couple} bookmarks={bookmarks} />;
}

type Queries = {
  couple: PreloadedQuery<CoupleQuery>;
  bookmarks: PreloadedQuery<QnaBookmarksQuery>;
};

/**
 * The answer and comment pages belong to another navigator, so the handlers name the stack first
 * and then the screen inside it, with the parameters going to that screen.
 */
function Pager(queries: Queries) {
  const navigation = useNavigation();
  // The route may be opened without parameters, hence the optional access below.
  const params = usePageParams(ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE);
  const bookmarks = usePreloadedQuery<QnaBookmarksQuery>(qnaBookmarksQuery, queries.bookmarks);
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, queries.couple);
  if (!couple) throw new Error('Nobody is signed in');

  return (
    <BookmarkList
      startQnaId={params?.startQnaId}
      bookmarksFragmentRef={bookmarks}
      coupleFragmentRef={couple}
      onPressEditQnaItem={(qnaId) =>
        navigation.navigate(NavigatorName.QNA_STACK, {
          screen: ScreenName.QNA_ANSWER_PAGE,
          params: { qnaId },
        })
      }
      onPressComment={(qnaId) =>
        navigation.navigate(NavigatorName.QNA_STACK, {
          screen: ScreenName.QNA_COMMENT_PAGE,
          params: { qnaId },
        })
      }
      onPressClose={() => navigation.goBack()}
    />
  );
}

/**
 * What QuestionPager needs, less the questions, which BookmarkList works out itself. The remaining
 * properties are passed through untouched.
 */
type ListProps = Omit<QuestionPagerProps, 'questions'> & {
  startQnaId?: string;
  bookmarksFragmentRef: QnaBookmarksPaginationFragment$key;
};

/** The cards stay while the page is open, so that a bookmark cancelled by mistake can be set again. */
function BookmarkList({ startQnaId, bookmarksFragmentRef, ...pager }: ListProps) {
  const bookmarks = useBookmarks(bookmarksFragmentRef);
  // useState takes its argument on the first render alone, so later results of useBookmarks are
  // ignored. Opened with A, B and C, the pager keeps all three after B is cancelled, while
  // useBookmarks by then returns A and C.
  const [questions] = useState(bookmarks);
  // Without an id, or with one that is not among the bookmarks, this is undefined and the pager
  // gets no start. It is searched in the fixed list, so it stays the same card while the page is
  // open.
  const start = questions.find(({ id }) => id === startQnaId);
  return <QuestionPager {...pager} questions={questions} start={start} />;
}
