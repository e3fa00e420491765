import { useEffect, useState } from 'react';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { useCalendarData } from '#/features/calendar/grid/CalendarDataProvider';
import { useKinlogCalendarContext } from '#/features/calendar/grid/calendarContext';
import type { MarkedDay } from '#/features/calendar/grid/dayData';
import { useHour } from '#/features/calendar/useHour';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useSchedules } from './useSchedules';

/** A quick answer comes before any loading animation. */
const PATIENCE_MS = 200;

/** Both at midnight. */
type Props = { firstDay: Date; lastDay: Date };

/**
 * Marks the days from one to another by their schedules. All others keep their marks. Only the first answer is waited
 * for; later ones bring their seals into the calendar that stands.
 */
export function ScheduleMarks({ firstDay, lastDay }: Props) {
  const { schedules, failure } = useSchedules(firstDay, lastDay);
  const calendar = useCalendarData();
  const { markedDaysRef } = useKinlogCalendarContext();
  const from = firstDay.getTime();
  const to = lastDay.getTime();
  const hour = useHour();

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was new may be so no more.
  useEffect(() => {
    if (!schedules) return;
    const isInside = ([, { startAt }]: [string, MarkedDay]) =>
      startAt.getTime() >= from && startAt.getTime() <= to;
    const marks = [...markedDaysRef.current];
    const { actions, markedDays } = calendarUtils.getRestoreSealsActions({
      markedDays: new Map(marks.filter(isInside)),
      events: schedules,
    });
    markedDaysRef.current = new Map([...marks.filter((mark) => !isInside(mark)), ...markedDays]);
    calendar.apply(actions);
  }, [schedules, from, to, calendar, markedDaysRef, hour]);

  const [hasStarted, setHasStarted] = useState(false);
  if (schedules && !hasStarted) setHasStarted(true);
  if (failure && !hasStarted) throw failure;
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return <LoadingView visible={isSlow && !hasStarted} style={styles.veil} />;
}

const styles = { veil: { backgroundColor: 'rgba(169, 169, 169, 0.3)' } } as const;
