import { createContext, type ReactNode, use, useState, useSyncExternalStore } from 'react';
import { CalendarData } from './CalendarData';

const Context = createContext(new CalendarData());

/** One calendar's marks, for all pages inside. */
export function CalendarDataProvider({ children }: { children: ReactNode }) {
  const [data] = useState(() => new CalendarData());
  return <Context value={data}>{children}</Context>;
}

export const useCalendarData = () => use(Context);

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
