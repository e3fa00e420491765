/*
 * Builds the calendar tab: a page stack inside the providers of calendar data and of the Kinlog
 * calendar, with the reminders and the day sheet beside it. The availability of the Kinlog renewal
 * decides over the first page, over which reminders load and over whether the day sheet can show.
 */
import { Suspense, useState } from 'react';
import { useClock } from '#/app/hooks/useClock';
import { branch } from '#/app/routes/branch';
import { JoinLater } from '#/app/routes/JoinLater';
import { PageStack } from '#/app/routes/PageStack';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import { CalendarDataProvider } from '#/features/calendar/grid/CalendarDataProvider';
import { KinlogCalendarContextProvider } from '#/features/calendar/grid/calendarContext';
import { useIsKinlogRenewalAvailable } from '#/features/calendar/useIsKinlogRenewalAvailable';
import { useKinlogDayBottomSheetStore } from '#/features/kinlog/daySheet/useKinlogDayBottomSheetStore';
import { KinlogDayBottomSheet, kinlogPages } from '#/features/kinlog/pages';
import { getStartPage } from '#/features/kinlog/startPage';
import { schedulePages } from '#/features/schedules/pages';
import { getTimeZone } from '#/platform/timeZone';

/**
 * Where two groups name the same page, the later one wins.
 */
const pages: Pages = {
  ...kinlogPages,
  [ScreenName.CALENDAR_MONTH_PAGE]: {
    page: branch(async () => (await import('./CalendarMonthPage')).CalendarMonthPage),
  },
  ...schedulePages,
};

/**
 * Both loaders stand outside the component, so that JoinLater gets the same function at each
 * render.
 */
const loadReminders = async () =>
  (await import('#/features/kinlog/KinlogReminders')).KinlogReminders;
const loadScheduleReminders = async () =>
  (await import('#/features/schedules/ScheduleReminders')).ScheduleReminders;

/** The Kinlog tab. Its pages share one chosen day and the marks of all days. */
export function CalendarStackNavigator() {
  const { isKinlogRenewalAvailable } = useIsKinlogRenewalAvailable();
  // The start page is asked for once, on mounting, and kept, so a later change of the answer
  // doesn't move the first page of a running stack.
  const [firstKinlogPage] = useState(getStartPage);
  const isDayOpen = useKinlogDayBottomSheetStore((state) => state.isVisible);
  // What has been drawn in one time zone lies on other days in the next.
  const timeZone = useClock(getTimeZone);
  // A new time zone changes the key, which unmounts all below it: the pages, the chosen day and
  // the marks start afresh. The first page is held above the key and stays the same. The day sheet
  // has a Suspense of its own, so that waiting for it doesn't hide the pages.
  return (
    <CalendarDataProvider key={timeZone}>
      <KinlogCalendarContextProvider>
        <PageStack
          pages={pages}
          first={isKinlogRenewalAvailable ? firstKinlogPage : ScreenName.CALENDAR_MONTH_PAGE}
          screenOptions={{ gestureEnabled: false }}
        />
        <JoinLater
          load={isKinlogRenewalAvailable ? loadReminders : loadScheduleReminders}
          props={{}}
        />
        {isKinlogRenewalAvailable && isDayOpen && (
          <Suspense>
            <KinlogDayBottomSheet />
          </Suspense>
        )}
      </KinlogCalendarContextProvider>
    </CalendarDataProvider>
  );
}
