import { pages as alarmPages } from '../../features/alarm/pages';
import { HomePage } from '../../features/home/HomePage';
import { PageStack } from '../routes/PageStack';
import { ScreenName } from '../routes/routeNames';

const pages = { [ScreenName.HOME_PAGE]: { page: HomePage }, ...alarmPages };

export function HomeStackNavigator() {
  return <PageStack pages={pages} first={ScreenName.HOME_PAGE} />;
}
