import { MonthlyGrid, type MonthlyProps } from './MonthlyGrid';
import { WeeklyGrid } from './WeeklyGrid';

/** Days by their seals; also where days are picked. */
export const CalendarGrid = {
  Monthly: (props: MonthlyProps) => <MonthlyGrid {...props} isKinlog={false} />,
  Weekly: WeeklyGrid,
};

/** Days by their photos and seals. */
export const KinlogCalendarGrid = {
  Monthly: (props: MonthlyProps) => <MonthlyGrid {...props} isKinlog />,
};
