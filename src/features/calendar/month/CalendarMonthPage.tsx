import { PageToCome } from '#/app/routes/PageToCome';
import { useIsKinlogRenewalAvailable } from '../useIsKinlogRenewalAvailable';
import { KinlogCalendarPage } from './KinlogCalendarPage';

/** Where reminders lead. */
export function CalendarMonthPage() {
  const { isKinlogRenewalAvailable } = useIsKinlogRenewalAvailable();
  return isKinlogRenewalAvailable ? <KinlogCalendarPage /> : <PageToCome title="home.tabKinlog" />;
}
