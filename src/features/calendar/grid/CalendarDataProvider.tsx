/*
 * Holds one CalendarData for everything inside and lets a component listen to a single day or week
 * of it. Both hooks read through useSyncExternalStore, so getDay and getWeek have to return the
 * same object until that day or week changes.
 */
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { commonUtils } from '#/utils/commonUtils';
import { CalendarData } from './CalendarData';

const [useCalendarData, Provider] = commonUtils.createCtx<CalendarData>();

export { useCalendarData };

/** One calendar's marks, for all pages inside. */
export function CalendarDataProvider({ children }: { children: ReactNode }) {
  // The initialiser runs on the first render only, so the marks last as long as the provider stays
  // mounted.
  const [data] = useState(() => new CalendarData());
  return <Provider value={data}>{children}</Provider>;
}

export const useDayData = (date: Date) => {
  const data = useCalendarData();
  return useSyncExternalStore(
    (listener) => data.listenToDay(date, listener),
    () => data.getDay(date),
  );
};

/** Of the week that a day lies in. */
export const useWeekData = (date: Date) => {
  const data = useCalendarData();
  return useSyncExternalStore(
    (listener) => data.listenToWeek(date, listener),
    () => data.getWeek(date),
  );
};
