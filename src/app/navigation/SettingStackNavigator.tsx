/*
 * Joins the couple, settings and item pages into one stack that opens on the couple's profile; for
 * a name in two groups the later one wins.
 */
import { PageStack } from '#/app/routes/PageStack';
import { ScreenName } from '#/app/routes/routeNames';
import { couplePages } from '#/features/couple/tabPages';
import { pages as itemPages } from '#/features/items/pages';
import { settingPages } from '#/features/settings/pages';

const pages = { ...couplePages, ...settingPages, ...itemPages };

/** The couple tab. */
export function SettingStackNavigator() {
  return <PageStack pages={pages} first={ScreenName.COUPLE_PROFILE_PAGE} />;
}
