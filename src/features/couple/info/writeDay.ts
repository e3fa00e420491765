import { dateTimeUtils } from '#/utils/dateTimeUtils';

/** "20240131" as 2024.01.31. */
export const writeDay = (day: string | null | undefined) =>
  day && dateTimeUtils.convertToDateFromPlainDateString(day)
    ? day.replace(/^(....)(..)(..)$/, '$1.$2.$3')
    : '-';
