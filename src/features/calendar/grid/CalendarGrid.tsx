import { MonthlyGrid, type MonthlyProps } from './MonthlyGrid';

/** Days by their seals; also where days are picked. */
export const CalendarGrid = {
  Monthly: (props: MonthlyProps) => <MonthlyGrid {...props} isKinlog={false} />,
};

/** Days by their photos and seals. */
export const KinlogCalendarGrid = {
  Monthly: (props: MonthlyProps) => <MonthlyGrid {...props} isKinlog />,
};
