import { PageStack } from '../../app/routes/PageStack';
import { ScreenName } from '../../app/routes/routeNames';
import { questionListPages } from './pages';

export function QnATabNavigator() {
  return <PageStack pages={questionListPages} first={ScreenName.QNA_LIST_PAGE} />;
}
