import type { Pages } from '../../app/routes/pages';
import { ScreenName } from '../../app/routes/routeNames';
import { SettingPage } from './SettingPage';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SETTING_PAGE]: undefined;
      [ScreenName.SYSTEM_INFO_PAGE]: undefined;
      [ScreenName.DATA_REFRESH_PAGE]: undefined;
      [ScreenName.CS_CATEGORY_PAGE]: undefined;
      [ScreenName.LANGUAGE_PAGE]: undefined;
      [ScreenName.NOTIFICATION_SETTING_PAGE]: undefined;
    }
  }
}

/** In the couple tab. */
export const settingPages: Pages = {
  [ScreenName.SETTING_PAGE]: { page: SettingPage },
  [ScreenName.SYSTEM_INFO_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.DATA_REFRESH_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.CS_CATEGORY_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.LANGUAGE_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.NOTIFICATION_SETTING_PAGE]: { title: 'kinlog.withUs' },
};
