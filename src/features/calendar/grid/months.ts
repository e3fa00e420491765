import { addYears } from 'date-fns/addYears';
import { CALENDAR_VALUES } from '#/features/calendar/calendarUtils';

/** The month from 0 on. */
export type YearMonth = { year: number; month: number };

export const getYearMonth = (date: Date): YearMonth => ({
  year: date.getFullYear(),
  month: date.getMonth(),
});

/** Months are counted on, so that neighbours differ by one. */
export const countMonth = ({ year, month }: YearMonth) => year * 12 + month;
export const monthAt = (count: number): YearMonth => ({
  year: Math.floor(count / 12),
  month: count % 12,
});

/** The calendar's middle for as long as the app runs. */
export const LOAD_DATE = new Date();

const endAt = (years: number) => countMonth(getYearMonth(addYears(LOAD_DATE, years)));
export const FIRST_MONTH = endAt(-CALENDAR_VALUES.MAX_TIME);
export const LAST_MONTH = endAt(CALENDAR_VALUES.MAX_TIME);

export const getDaysOfMonth = ({ year, month }: YearMonth) =>
  Array.from(
    { length: new Date(year, month + 1, 0).getDate() },
    (_, index) => new Date(year, month, index + 1),
  );
