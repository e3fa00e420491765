import { format } from 'date-fns/format';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import { FALLBACK_LNG } from '#/locales/i18n';

type TimeOfDay = { hour: number; minute: number };

const DAY_IN_MINUTES = 1_440;

const timeAt = (minutes: number): TimeOfDay => {
  const sinceMidnight = (minutes + DAY_IN_MINUTES) % DAY_IN_MINUTES;
  return { hour: Math.floor(sinceMidnight / 60), minute: sinceMidnight % 60 };
};

// All of these go by the phone's present distance from UTC. A date would bring in the one of its own hours, and on
// the day that the clocks change one hour of the day would be missing and another there twice.
const minutesBehindUtc = () => new Date().getTimezoneOffset();

export const toLocalTime = ({ hour, minute }: TimeOfDay) =>
  timeAt(hour * 60 + minute - minutesBehindUtc());

/** The hours, UTC, that a local hour lies in: two of them where half hours lie between the zones. */
export const utcHoursOf = (localHour: number) => {
  const [start, end] = [0, 59].map(
    (minute) => timeAt(localHour * 60 + minute + minutesBehindUtc()).hour,
  ) as [number, number];
  return start === end ? [start] : [start, end];
};

/** A time, UTC, as the couple reads it, such as PM 9:30. */
export const toLocalText = (time: TimeOfDay, coupleLocale: string | null | undefined) => {
  const { hour, minute } = toLocalTime(time);
  const locale = DATE_LOCALE_CODES[(coupleLocale || FALLBACK_LNG).toLowerCase()];
  return format(new Date(2000, 0, 1, hour, minute), 'aa h:mm', { locale });
};
