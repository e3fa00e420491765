import { PageStack } from '#/app/routes/PageStack';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

const pages: Pages = {
  [ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE]: { title: 'home.tabKinlog' },
  [ScreenName.KINLOG_INPUT_DIARY_SEAL_PAGE]: { title: 'home.tabKinlog' },
  [ScreenName.KINLOG_INPUT_DIARY_DATE_PAGE]: { title: 'home.tabKinlog' },
};

/** Writes or changes a diary entry in three steps. */
export function KinlogInputDiaryStackNavigator() {
  return <PageStack pages={pages} first={ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE} />;
}
