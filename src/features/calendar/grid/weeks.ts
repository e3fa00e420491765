import { addDays } from 'date-fns/addDays';
import { addYears } from 'date-fns/addYears';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { CALENDAR_VALUES } from '#/features/calendar/calendarUtils';
import { LOAD_DATE } from './months';

/** The days that weeks can be turned to, for as long as the app runs. */
export const FIRST_DAY = startOfMonth(addYears(LOAD_DATE, -CALENDAR_VALUES.MAX_TIME));
export const LAST_DAY = lastDayOfMonth(startOfMonth(addYears(LOAD_DATE, CALENDAR_VALUES.MAX_TIME)));

/** Weeks are named by their Sunday, and counted from the first of them on. */
export const sundayOf = (day: Date) => startOfWeek(day);
const FIRST_SUNDAY = sundayOf(FIRST_DAY);
export const countWeek = (day: Date) => differenceInCalendarDays(sundayOf(day), FIRST_SUNDAY) / 7;
export const sundayAt = (count: number) => addDays(FIRST_SUNDAY, 7 * count);
export const LAST_WEEK = countWeek(LAST_DAY);

export const getDaysOfWeek = (sunday: Date) =>
  Array.from({ length: 7 }, (_, index) => addDays(sunday, index));

/** The month that a week belongs to: that of its Sunday, unless the calendar begins only after it. */
export const monthOfWeek = (sunday: Date) => (sunday < FIRST_DAY ? FIRST_DAY : sunday);
