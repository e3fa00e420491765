/*
 * Ties the month and week pages to their screen names and declares the params each may be opened
 * with. Each page's module is imported inside the function handed to branch, so its code loads
 * when that function runs, not along with this table.
 */
import { branch } from '#/app/routes/branch';
import { FROM_THE_SIDE, type Pages } from '#/app/routes/pages';
import type { Inside } from '#/app/routes/params';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [NavigatorName.CALENDAR_STACK]: Inside<
        | typeof ScreenName.CALENDAR_MONTH_PAGE
        | typeof ScreenName.CALENDAR_WEEK_PAGE
        | typeof ScreenName.KINLOG_TIMELINE_PAGE
        | typeof ScreenName.KINLOG_CALENDAR_PAGE
      >;
      /**
       * A calendar push gives notiDate alone; a plain visit may give nothing at all, so the page
       * must cope with both.
       */
      [ScreenName.CALENDAR_MONTH_PAGE]: { notiDate?: string; notiId?: string } | undefined;
      [ScreenName.CALENDAR_WEEK_PAGE]: { notiId?: string } | undefined;
    }
  }
}

/** In the Kinlog tab, of both generations. */
export const calendarPages: Pages = {
  [ScreenName.CALENDAR_MONTH_PAGE]: {
    page: branch(async () => (await import('./month/CalendarMonthPage')).CalendarMonthPage),
  },
  [ScreenName.CALENDAR_WEEK_PAGE]: {
    page: branch(async () => (await import('./week/CalendarWeekPage')).CalendarWeekPage),
    openedFrom: [ScreenName.CALENDAR_MONTH_PAGE],
    options: FROM_THE_SIDE,
  },
};
