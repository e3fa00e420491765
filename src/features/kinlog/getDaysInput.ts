import { dateTimeUtils } from '#/utils/dateTimeUtils';

/** Asks for the entries from one day to another, both included. */
export const getDaysInput = (from: Date, to: Date) => ({
  input: {
    rangePlainDateString: {
      greaterThanOrEqualTo: dateTimeUtils.formatDateToPlainDateString(from),
      lessThanOrEqualTo: dateTimeUtils.formatDateToPlainDateString(to),
    },
  },
});
