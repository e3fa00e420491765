import { DAY } from './clock.ts';

/** Days are texts as "20240131", so they sort by time. */
export const dayAt = (moment: Date) => moment.toISOString().slice(0, 10).replaceAll('-', '');

/** The day that it is in this time zone, or else in UTC. */
export const dayIn = (timeZone: string | undefined, moment: Date) => {
  try {
    // Swedish dates are written as in ISO 8601.
    return moment.toLocaleDateString('sv', { timeZone: timeZone ?? 'UTC' }).replaceAll('-', '');
  } catch {
    return dayAt(moment);
  }
};

/** 00:00 UTC of the day; no valid moment for a text that is no day. */
export const startOfDay = (day: string) => {
  const [, year, month, date] = /^(\d{4})(\d\d)(\d\d)$/.exec(day) ?? [];
  const moment = new Date(`${year}-${month}-${date}`);
  // A day that no calendar has (30 February) would roll over into the next month.
  return moment.getUTCDate() === Number(date) ? moment : new Date(Number.NaN);
};

export const daysAfter = (day: string, count: number) =>
  dayAt(new Date(startOfDay(day).getTime() + count * DAY));

/** 29 February has its anniversaries on the 28th in other years. */
export const yearsAfter = (day: string, count: number) => {
  const year = String(Number(day.slice(0, 4)) + count).padStart(4, '0');
  const sameDate = `${year}${day.slice(4)}`;
  return Number.isNaN(startOfDay(sameDate).getTime()) ? `${year}0228` : sameDate;
};
