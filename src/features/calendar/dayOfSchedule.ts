import { sameClockHere } from '#/operations/calendar/sameClockHere';

/**
 * A schedule's day as the phone's calendar has it. The store keeps `localizedCalendarDate` as it was where it was loaded,
 * and its user may have travelled since.
 */
export const dayOfSchedule = ({
  localizedCalendarDate,
  startAt,
}: {
  startAt: string;
  localizedCalendarDate?: string | null;
}) => {
  const start = new Date(startAt);
  return localizedCalendarDate ? sameClockHere(start) : start;
};
