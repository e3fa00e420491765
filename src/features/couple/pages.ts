/*
 * Declares the params of the couple pages for typed navigation and registers the edit and parting
 * pages with their loaders. The types merge into React Navigation's global param list, which is
 * what checks navigate calls. The entries in pages import a component when it is needed and name
 * the pages it is opened from. A page added here needs both its param type and its entry.
 */
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import type { Inside } from '#/app/routes/params';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';

/**
 * The file's imports make it a module, so the interface can be reached only through declare
 * global.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * The stack's params are built from the screens listed in this union, so a screen missing
       * from it is not accepted as a target inside the stack.
       */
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
      /**
       * The three couple pages from here on get just their param types in this file; pages below
       * has no entries for them.
       */
      [ScreenName.COUPLE_PROFILE_PAGE]: undefined;
      [ScreenName.COUPLE_CONNECTION_INFO_PAGE]: undefined;
      [ScreenName.COUPLE_INFO_PAGE]: undefined;
      /** yyyyMMdd, or empty. */
      [ScreenName.COUPLE_START_DATE_EDIT_PAGE]: { date: string } | undefined;
      /**
       * undefined is allowed, so the page has to cope without params; it then starts from an empty
       * nickname.
       */
      [ScreenName.USER_NICKNAME_EDIT_PAGE]: { nickname: string } | undefined;
      /** yyyyMMdd, or empty. */
      [ScreenName.USER_BIRTH_EDIT_PAGE]: { date: string } | undefined;
      /**
       * Takes no params, unlike the nickname and birthday pages, so the action sheet passes no
       * current value.
       */
      [ScreenName.USER_BLOOD_EDIT_PAGE]: undefined;
      [ScreenName.COUPLE_DISCONNECT_PAGE]: undefined;
      [ScreenName.COUPLE_RESTORE_PAGE]: undefined;
      [ScreenName.WITHDRAWAL_PAGE]: undefined;
    }
  }
}

/**
 * Each import sits inside an async function, so a page's code is not loaded along with this list.
 * The modules use named exports, hence the property picked from each one. The withdrawal page
 * names two origins because the system info page leads there as well as the connection page.
 */
export const pages: Pages = {
  [ScreenName.COUPLE_START_DATE_EDIT_PAGE]: {
    page: branch(
      async () => (await import('./edits/CoupleStartDateEditPage')).CoupleStartDateEditPage,
    ),
    openedFrom: [ScreenName.COUPLE_INFO_PAGE],
  },
  [ScreenName.USER_NICKNAME_EDIT_PAGE]: {
    page: branch(async () => (await import('./edits/UserNicknameEditPage')).UserNicknameEditPage),
    openedFrom: [ScreenName.COUPLE_INFO_PAGE],
  },
  [ScreenName.USER_BIRTH_EDIT_PAGE]: {
    page: branch(async () => (await import('./edits/UserBirthEditPage')).UserBirthEditPage),
    openedFrom: [ScreenName.COUPLE_INFO_PAGE],
  },
  [ScreenName.USER_BLOOD_EDIT_PAGE]: {
    page: branch(async () => (await import('./edits/UserBloodEditPage')).UserBloodEditPage),
    openedFrom: [ScreenName.COUPLE_INFO_PAGE],
  },
  [ScreenName.COUPLE_DISCONNECT_PAGE]: {
    page: branch(async () => (await import('./parting/CoupleDisconnectPage')).CoupleDisconnectPage),
    openedFrom: [ScreenName.COUPLE_CONNECTION_INFO_PAGE],
  },
  [ScreenName.COUPLE_RESTORE_PAGE]: {
    page: branch(async () => (await import('./parting/CoupleRestorePage')).CoupleRestorePage),
    openedFrom: [ScreenName.COUPLE_CONNECTION_INFO_PAGE],
  },
  [ScreenName.WITHDRAWAL_PAGE]: {
    page: branch(async () => (await import('./parting/WithdrawalPage')).WithdrawalPage),
    openedFrom: [ScreenName.COUPLE_CONNECTION_INFO_PAGE, ScreenName.SYSTEM_INFO_PAGE],
  },
};
