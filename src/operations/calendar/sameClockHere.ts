/**
 * The moment at which the phone's clock shows the date and time that UTC reads at the given one. Taking the zone's
 * offset off would end on the day before where the clocks were put forward in between.
 */
export const sameClockHere = (moment: Date) =>
  new Date(
    moment.getUTCFullYear(),
    moment.getUTCMonth(),
    moment.getUTCDate(),
    moment.getUTCHours(),
    moment.getUTCMinutes(),
    moment.getUTCSeconds(),
    moment.getUTCMilliseconds(),
  );
