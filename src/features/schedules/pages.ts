import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.CALENDAR_WEEK_PAGE]: { notiId?: string } | undefined;
    }
  }
}

/** In the Kinlog tab. */
export const schedulePages: Pages = {
  [ScreenName.CALENDAR_WEEK_PAGE]: {
    page: branch(async () => (await import('./week/CalendarWeekPage')).CalendarWeekPage),
    openedFrom: [ScreenName.CALENDAR_MONTH_PAGE],
    options: { animation: 'slide_from_right' },
  },
};
