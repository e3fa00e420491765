// The package's own entry would bring all of it into the first load.
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { i18n } from '#/locales/i18n';
import { twoDigits } from './twoDigits';

const MINUTE = 60_000;
const HOUR_IN_MINUTES = 60;
const DAY_IN_MINUTES = 1_440;
const WEEK_IN_MINUTES = 10_080;

const getPickerLocale = (languageCode: string) => (languageCode === 'tw' ? 'zh_TW' : languageCode);

/** Midnight, local time, of a day written as yyyyMMdd. */
const convertToDateFromPlainDateString = (plainDate: string): Date | undefined => {
  const [, year, month, day] = /^(\d{4})(\d{2})(\d{2})$/.exec(plainDate) ?? [];
  if (!year) return undefined;
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  // A day that no calendar has (30 February) would roll over into the next month.
  return formatDateToPlainDateString(date) === plainDate ? date : undefined;
};

const formatDateToPlainDateString = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}${twoDigits(date.getMonth() + 1)}${twoDigits(date.getDate())}`;

/** Whole days until an end that the server wrote in local time but marked as UTC. */
const getLeftDaysUntilGivenDateString = (dateString?: string | null) => {
  if (!dateString) return undefined;
  const date = parseISO(dateString);
  if (!isValid(date)) return undefined;
  const end = new Date(date.getTime() - date.getTimezoneOffset() * MINUTE);
  return differenceInDays(end, new Date());
};

/** The couple's day count: the start day is day 1, or day 0 with `startFromZero`. */
const getDaysDifferenceFromDDay = ({
  startDateString,
  compareDate,
  startFromZero = false,
}: {
  startDateString: string | null;
  compareDate?: Date;
  startFromZero?: boolean;
}) => {
  const start = startDateString && convertToDateFromPlainDateString(startDateString);
  if (!start) return 0;
  const reference = compareDate && isValid(compareDate) ? compareDate : new Date();
  return differenceInDays(reference, start) + (startFromZero ? 0 : 1);
};

const formatLocaleDateString = (
  date: Date | string | number,
  languageCode: string,
  options: Intl.DateTimeFormatOptions = {
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  },
) => new Date(date).toLocaleString(languageCode === 'tw' ? 'zh-TW' : languageCode, options);

export const normalizeRelativeLocalTime = (date: Date) => {
  const now = new Date();
  const minutes = Math.floor((now.getTime() - date.getTime()) / MINUTE);
  if (minutes < 1) return i18n.t('time.now');
  if (minutes < HOUR_IN_MINUTES) return i18n.t('time.minutesAgo', { time: minutes });
  if (minutes < DAY_IN_MINUTES)
    return i18n.t('time.hoursAgo', { time: Math.floor(minutes / HOUR_IN_MINUTES) });
  if (minutes < WEEK_IN_MINUTES)
    return i18n.t('time.daysAgo', { time: Math.floor(minutes / DAY_IN_MINUTES) });

  const month = date.getMonth() + 1;
  return date.getFullYear() === now.getFullYear()
    ? `${month}.${twoDigits(date.getDate())}`
    : `${twoDigits(date.getFullYear() % 100)}.${month}.${date.getDate()}`;
};

/** Today's moment of a daily time that is kept in UTC. Only its local time of day counts. */
const getLocalDateWithUTCTimeValues = ({
  utcHour,
  utcMinute,
}: {
  utcHour: number;
  utcMinute: number;
}) => {
  const date = new Date();
  date.setUTCHours(utcHour, utcMinute, 0, 0);
  return date;
};

const normalizeTimeToMidNightWithISOFormat = (date: Date) =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));

const getCalendarDaysDifference = (later: Date, earlier: Date) =>
  differenceInCalendarDays(later, earlier);

const addOneWeekToDate = (date: Date) => addDays(date, 7);

const getRandomMinute = ({ start, end }: { start: number; end: number }) =>
  Math.floor(Math.random() * (end - start) + start);

export const dateTimeUtils = {
  getPickerLocale,
  getLeftDaysUntilGivenDateString,
  getDaysDifferenceFromDDay,
  formatLocaleDateString,
  normalizeRelativeLocalTime,
  getLocalDateWithUTCTimeValues,
  convertToDateFromPlainDateString,
  normalizeTimeToMidNightWithISOFormat,
  formatDateToPlainDateString,
  getCalendarDaysDifference,
  addOneWeekToDate,
  getRandomMinute,
};
