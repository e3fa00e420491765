/*
 * Hosts the question list as the one page, and thus the first, of its own stack.
 */
import { PageStack } from '#/app/routes/PageStack';
import { ScreenName } from '#/app/routes/routeNames';
import { QnaListPage } from './QnaListPage';

const pages = { [ScreenName.QNA_LIST_PAGE]: { page: QnaListPage } };

/** The second tab. */
export function QnATabNavigator() {
  return <PageStack pages={pages} first={ScreenName.QNA_LIST_PAGE} />;
}
