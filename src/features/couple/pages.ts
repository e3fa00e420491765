import type { Pages } from '../../app/routes/pages';
import type { Inside } from '../../app/routes/params';
import { NavigatorName, ScreenName } from '../../app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [NavigatorName.SETTING_STACK]: Inside<
        | typeof ScreenName.COUPLE_PROFILE_PAGE
        | typeof ScreenName.COUPLE_CONNECTION_INFO_PAGE
        | typeof ScreenName.COUPLE_INFO_PAGE
        | typeof ScreenName.SETTING_PAGE
        | typeof ScreenName.SYSTEM_INFO_PAGE
        | typeof ScreenName.DATA_REFRESH_PAGE
        | typeof ScreenName.CS_CATEGORY_PAGE
        | typeof ScreenName.ITEM_STORAGE_PAGE
        | typeof ScreenName.LANGUAGE_PAGE
        | typeof ScreenName.NOTIFICATION_SETTING_PAGE
      >;
      [ScreenName.COUPLE_PROFILE_PAGE]: undefined;
      [ScreenName.COUPLE_CONNECTION_INFO_PAGE]: undefined;
      [ScreenName.COUPLE_INFO_PAGE]: undefined;
      [ScreenName.COUPLE_START_DATE_EDIT_PAGE]: object | undefined;
      [ScreenName.USER_NICKNAME_EDIT_PAGE]: object | undefined;
      [ScreenName.USER_BIRTH_EDIT_PAGE]: object | undefined;
      [ScreenName.USER_BLOOD_EDIT_PAGE]: object | undefined;
      [ScreenName.COUPLE_DISCONNECT_PAGE]: object | undefined;
      [ScreenName.COUPLE_RESTORE_PAGE]: object | undefined;
      [ScreenName.WITHDRAWAL_PAGE]: object | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.COUPLE_START_DATE_EDIT_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.USER_NICKNAME_EDIT_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.USER_BIRTH_EDIT_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.USER_BLOOD_EDIT_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.COUPLE_DISCONNECT_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.COUPLE_RESTORE_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.WITHDRAWAL_PAGE]: { title: 'kinlog.withUs' },
};

/** In the couple tab. */
export const couplePages: Pages = {
  [ScreenName.COUPLE_PROFILE_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.COUPLE_CONNECTION_INFO_PAGE]: { title: 'kinlog.withUs' },
  [ScreenName.COUPLE_INFO_PAGE]: { title: 'kinlog.withUs' },
};
