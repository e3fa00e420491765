import { isSameDay } from 'date-fns/isSameDay';
import { KINLOG_DAYS_AT_ONCE } from '#/rules';

type Press = {
  /** In the order in which they were picked. */
  days: readonly Date[];
  date: Date;
  /** The only day of an entry moves. */
  isMoving: boolean;
};

/** The days after a press on one of them or on another; nothing when there is no room for more. */
export const pickDay = ({ days, date, isMoving }: Press): readonly Date[] | undefined => {
  if (isMoving) return [date];
  const others = days.filter((day) => !isSameDay(day, date));
  if (others.length < days.length) return others;
  return days.length < KINLOG_DAYS_AT_ONCE ? [...days, date] : undefined;
};
