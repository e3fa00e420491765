/*
 * Shows the user's bookmarked questions as a list under a header with a back button. The page
 * draws header and background at once; LoadedBookmarks asks for the two queries, and BookmarkList
 * reads their results and hands them on to Bookmarks as fragment references. A press on an item
 * leads to the swipe page, opened at that question.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaBookmarksQuery } from '#/__generated__/QnaBookmarksQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaBookmarksQuery } from '#/operations/qna/Qna';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Bookmarks } from './Bookmarks';

export function BookmarkListPage() {
  const navigation = useNavigation();
  // The empty dependency list ties the event to mounting, so a new render, or coming back to a
  // page that stayed mounted, does not count as another entry.
  useEffect(() => {
    track(EventKey.QNA_BOOKMARK_LIST_ENTER);
  }, []);

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.MEMORY_LOGO}
        leftIcon={ICONS.BACK}
        onPressLeft={() => navigation.goBack()}
      />
      <SuspenseOrganizer>
        <LoadedBookmarks />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

function LoadedBookmarks() {
  // The whole limit is asked for at once, since nothing here loads a further page. The swipe page
  // passes the same variables, so both pages ask for the same list.
  const bookmarks = useLoadedQuery<QnaBookmarksQuery>(qnaBookmarksQuery, {
    first: BOOKMARK_MAX_LIMIT_COUNT,
    last: 0,
  });
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  // usePreloadedQuery needs a real reference, so nothing is drawn until both are there.
  return bookmarks && couple && <BookmarkList bookmarks={bookmarks} couple={couple} />;
}

type Queries = {
  bookmarks: PreloadedQuery<QnaBookmarksQuery>;
  couple: PreloadedQuery<CoupleQuery>;
};

/**
 * A component of its own because hooks can't be called conditionally: it mounts only when both
 * references exist, and may then suspend until the data has come.
 */
function BookmarkList(queries: Queries) {
  const navigation = useNavigation();
  const bookmarks = usePreloadedQuery<QnaBookmarksQuery>(qnaBookmarksQuery, queries.bookmarks);
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, queries.couple);
  // Thrown while rendering, so an error boundary gets it. Below this line couple is known to be
  // set.
  if (!couple) throw new Error('Nobody is signed in');
  return (
    <Bookmarks
      bookmarksFragmentRef={bookmarks}
      coupleFragmentRef={couple}
      onPressItem={(startQnaId) =>
        navigation.navigate(ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE, { startQnaId })
      }
    />
  );
}
