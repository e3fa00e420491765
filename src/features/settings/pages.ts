/*
 * Makes the settings pages known to navigation twice: once to the type checker, through a global
 * declaration, and once at run time, through a table from screen name to component. A new page
 * needs an entry in both.
 */
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import { CSCategoryPage } from './CSCategoryPage';
import { DataRefreshPage } from './DataRefreshPage';
import { LanguagePage } from './LanguagePage';
import { NotificationSettingPage } from './NotificationSettingPage';
import { SettingPage } from './SettingPage';
import { SystemInfoPage } from './SystemInfoPage';

declare global {
  namespace ReactNavigation {
    // Merges with React Navigation's own interface, so navigate calls throughout the app are
    // checked against it. Undefined means that the page takes no parameters.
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
  [ScreenName.SYSTEM_INFO_PAGE]: { page: SystemInfoPage },
  [ScreenName.DATA_REFRESH_PAGE]: { page: DataRefreshPage },
  [ScreenName.CS_CATEGORY_PAGE]: { page: CSCategoryPage },
  [ScreenName.LANGUAGE_PAGE]: { page: LanguagePage },
  [ScreenName.NOTIFICATION_SETTING_PAGE]: { page: NotificationSettingPage },
};
