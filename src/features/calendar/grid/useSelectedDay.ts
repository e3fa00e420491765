/*
 * Moves the one selection to another day in both places that hold it: the marks in the calendar
 * data and the day in the shared context.
 */
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { useCalendarData } from './CalendarDataProvider';
import { useKinlogCalendarContext } from './calendarContext';

/** The day that month and week share, and the way to choose another one. */
export const useSelectedDay = () => {
  const calendar = useCalendarData();
  const { calendarData, setCalendarData, selectedDayRef } = useKinlogCalendarContext();

  const select = (newDate: Date, { needToAnimate = false } = {}) => {
    // The old day comes from the ref, not the state, so a second call before the next render still
    // starts from the day chosen last.
    const { date, actions } = calendarUtils.getSelectSingleDayActions({
      newDate,
      selectedDay: selectedDayRef.current,
      needToAnimate,
    });
    calendar.apply(actions);
    selectedDayRef.current = date;
    setCalendarData({ selectedDay: date });
  };
  return [calendarData.selectedDay, select] as const;
};
