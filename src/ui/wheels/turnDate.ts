import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { min } from 'date-fns/min';
import { EARLIEST_YEAR } from '#/rules';

export type DatePart = 'year' | 'month' | 'day';

const upTo = (last: number, first = 1) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** What each wheel offers beside `date`: days that exist, and none after `latest`. */
export const datePartsBeside = (date: Date, latest: Date): Record<DatePart, number[]> => {
  const isLatestYear = date.getFullYear() === latest.getFullYear();
  const isLatestMonth = isLatestYear && date.getMonth() === latest.getMonth();
  return {
    year: upTo(latest.getFullYear(), EARLIEST_YEAR),
    month: upTo(isLatestYear ? latest.getMonth() + 1 : 12),
    day: upTo(isLatestMonth ? latest.getDate() : getDaysInMonth(date)),
  };
};

export const partOf = (date: Date, part: DatePart) =>
  ({ year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() })[part];

/** Turns one wheel. A day that the new month or `latest` doesn't have becomes the last one that it has. */
export const turnDate = (date: Date, part: DatePart, value: number, latest: Date) => {
  const parts = { year: partOf(date, 'year'), month: partOf(date, 'month'), [part]: value };
  const month = new Date(parts.year, parts.month - 1);
  const day = Math.min(part === 'day' ? value : date.getDate(), getDaysInMonth(month));
  return min([new Date(parts.year, parts.month - 1, day), latest]);
};
