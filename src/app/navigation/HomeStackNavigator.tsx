/*
 * Puts the home page and the alarm pages into one stack that opens on the home page.
 */
import { PageStack } from '#/app/routes/PageStack';
import { ScreenName } from '#/app/routes/routeNames';
import { pages as alarmPages } from '#/features/alarm/pages';
import { HomePage } from '#/features/home/HomePage';

const pages = { [ScreenName.HOME_PAGE]: { page: HomePage }, ...alarmPages };

export function HomeStackNavigator() {
  return <PageStack pages={pages} first={ScreenName.HOME_PAGE} />;
}
