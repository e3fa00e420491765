import {
  createContext,
  type Dispatch,
  type ReactNode,
  type RefObject,
  type SetStateAction,
  use,
  useRef,
  useState,
} from 'react';
import type { MarkedDays } from './dayData';

type CalendarContext = {
  calendarData: { selectedDay: Date };
  setCalendarData: Dispatch<SetStateAction<{ selectedDay: Date }>>;
  /** The chosen day, for those who needn't be drawn again with it. */
  selectedDayRef: RefObject<Date>;
  /** What the older calendar's days were marked by last. */
  markedDaysRef: RefObject<MarkedDays>;
};

const LOADED_AT = new Date();

const Context = createContext<CalendarContext>({
  calendarData: { selectedDay: LOADED_AT },
  setCalendarData: () => {},
  selectedDayRef: { current: LOADED_AT },
  markedDaysRef: { current: new Map() },
});

/** What the pages of the calendar tab share, whichever generation they are of. */
export function KinlogCalendarContextProvider({ children }: { children: ReactNode }) {
  const [calendarData, setCalendarData] = useState(() => ({ selectedDay: new Date() }));
  const selectedDayRef = useRef(calendarData.selectedDay);
  const markedDaysRef = useRef<MarkedDays>(new Map());
  return (
    <Context value={{ calendarData, setCalendarData, selectedDayRef, markedDaysRef }}>
      {children}
    </Context>
  );
}

export const useKinlogCalendarContext = () => use(Context);
