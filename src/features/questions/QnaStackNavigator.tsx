import { PageStack } from '#/app/routes/PageStack';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import { QnaAnswerPage } from './answer/QnaAnswerPage';
import { QnaCommentPage } from './comments/QnaCommentPage';
import { QnaListSwipePage } from './pager/QnaListSwipePage';

const pages: Pages = {
  [ScreenName.QNA_SWIPE_LIST_PAGE]: { page: QnaListSwipePage },
  // It asks before it closes, which a swipe would skip.
  [ScreenName.QNA_ANSWER_PAGE]: { page: QnaAnswerPage, options: { gestureEnabled: false } },
  [ScreenName.QNA_COMMENT_PAGE]: {
    page: QnaCommentPage,
    options: { animation: 'slide_from_right' },
  },
};

/** Where the couple reads its questions one by one, answers and comments. */
export function QnaStackNavigator() {
  return <PageStack pages={pages} first={ScreenName.QNA_SWIPE_LIST_PAGE} />;
}
