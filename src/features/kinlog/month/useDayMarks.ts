import { useEffect } from 'react';
import type { PreloadedQuery } from 'react-relay';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { getDayKey } from '#/features/calendar/getDayKey';
import { useCalendarData } from '#/features/calendar/grid/CalendarDataProvider';
import { getDaysOfMonth, getYearMonth } from '#/features/calendar/grid/months';
import { useHour } from '#/features/calendar/useHour';
import { kinlogCalendarUtils } from '#/features/kinlog/kinlogCalendarUtils';
import { useKinlogsPaginationFragment } from '#/features/kinlog/useKinlogsPaginationFragment';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

/** Marks the days of a loaded month by its entries. Those of other months keep their marks. */
export const useDayMarks = (month: PreloadedQuery<KinlogsPaginationQuery>) => {
  const { data: entries } = useKinlogsPaginationFragment({
    kinlogsPaginationQueryRef: month,
    withoutTodayPhotoKinlogInput: true,
  });
  const calendar = useCalendarData();
  const hour = useHour();
  const firstDay = month.variables.input?.rangePlainDateString?.greaterThanOrEqualTo ?? '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was new may be so no more.
  useEffect(() => {
    const first = dateTimeUtils.convertToDateFromPlainDateString(firstDay);
    if (!first) return;
    const days = getDaysOfMonth(getYearMonth(first));
    const keys = new Set(days.map(getDayKey));
    const { actions, markedDays } = kinlogCalendarUtils.getRestoreSealsActions({
      // A new entry stands in every loaded list, whatever its day.
      events: entries.filter(({ eventDate }) => keys.has(getDayKey(eventDate))),
    });
    const emptyDays = days.filter((day) => !markedDays.has(getDayKey(day)));
    calendar.apply([...emptyDays.flatMap(kinlogCalendarUtils.getClearDayActions), ...actions]);
  }, [entries, firstDay, calendar, hour]);
};
