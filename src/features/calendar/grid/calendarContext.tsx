import {
  type Dispatch,
  type ReactNode,
  type RefObject,
  type SetStateAction,
  useRef,
  useState,
} from 'react';
import { commonUtils } from '#/utils/commonUtils';
import type { MarkedDays } from './dayData';

type CalendarContext = {
  calendarData: { selectedDay: Date };
  setCalendarData: Dispatch<SetStateAction<{ selectedDay: Date }>>;
  /** The chosen day, for those who needn't be drawn again with it. */
  selectedDayRef: RefObject<Date>;
  /** What the older calendar's days were marked by last. */
  markedDaysRef: RefObject<MarkedDays>;
};

const [useKinlogCalendarContext, Provider] = commonUtils.createCtx<CalendarContext>();

export { useKinlogCalendarContext };

/** What the pages of the calendar tab share, whichever generation they are of. */
export function KinlogCalendarContextProvider({ children }: { children: ReactNode }) {
  const [calendarData, setCalendarData] = useState(() => ({ selectedDay: new Date() }));
  const selectedDayRef = useRef(calendarData.selectedDay);
  const markedDaysRef = useRef<MarkedDays>(new Map());
  return (
    <Provider value={{ calendarData, setCalendarData, selectedDayRef, markedDaysRef }}>
      {children}
    </Provider>
  );
}
