/*
 * Shows the Kinlog calendar where the Kinlog renewal is available and the month of schedules
 * elsewhere; the schedules come through a dynamic import, the Kinlog page through a static one.
 */
import { branch } from '#/app/routes/branch';
import { useIsKinlogRenewalAvailable } from '#/features/calendar/useIsKinlogRenewalAvailable';
import { KinlogCalendarPage } from '#/features/kinlog/month/KinlogCalendarPage';

const ScheduleMonthPage = branch(
  async () => (await import('#/features/schedules/ScheduleMonthPage')).ScheduleMonthPage,
);

/** Where reminders lead. */
export function CalendarMonthPage() {
  const { isKinlogRenewalAvailable } = useIsKinlogRenewalAvailable();
  return isKinlogRenewalAvailable ? <KinlogCalendarPage /> : <ScheduleMonthPage />;
}
