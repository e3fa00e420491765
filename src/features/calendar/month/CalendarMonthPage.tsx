/*
 * Picks one of two month pages by whether the renewal is available.
 */
import { branch } from '#/app/routes/branch';
import { useIsKinlogRenewalAvailable } from '#/features/calendar/useIsKinlogRenewalAvailable';
import { KinlogCalendarPage } from './KinlogCalendarPage';

/**
 * The import stands inside a function, so loading this module doesn't by itself load the schedule
 * page.
 */
const ScheduleMonthPage = branch(
  async () => (await import('#/features/calendar/schedules/ScheduleMonthPage')).ScheduleMonthPage,
);

/** Where reminders lead. */
export function CalendarMonthPage() {
  const { isKinlogRenewalAvailable } = useIsKinlogRenewalAvailable();
  return isKinlogRenewalAvailable ? <KinlogCalendarPage /> : <ScheduleMonthPage />;
}
