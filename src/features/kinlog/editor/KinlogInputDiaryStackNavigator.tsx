import { PageStack } from '#/app/routes/PageStack';
import { FROM_THE_SIDE, type Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import { KinlogInputDiaryDatePage } from './KinlogInputDiaryDatePage';
import { KinlogInputDiarySealPage } from './KinlogInputDiarySealPage';
import { KinlogInputDiaryTextPage } from './KinlogInputDiaryTextPage';

const pages: Pages = {
  [ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE]: { page: KinlogInputDiaryTextPage },
  [ScreenName.KINLOG_INPUT_DIARY_SEAL_PAGE]: {
    page: KinlogInputDiarySealPage,
    options: FROM_THE_SIDE,
  },
  [ScreenName.KINLOG_INPUT_DIARY_DATE_PAGE]: {
    page: KinlogInputDiaryDatePage,
    options: FROM_THE_SIDE,
  },
};

/** Writes or changes a diary entry in three steps. */
export function KinlogInputDiaryStackNavigator() {
  return <PageStack pages={pages} first={ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE} />;
}
