import { createUserStore } from '#/app/session/createUserStore';

type Day = { eventDate: Date; fromPage: 'TimelinePage' | 'CalendarPage' };

type DaySheet = {
  isVisible: boolean;
  eventDate: Day['eventDate'] | null;
  /** For analytics. */
  fromPage: Day['fromPage'] | null;
  open: (day: Day) => void;
  close: () => void;
};

/** Which day lies open above the timeline or the month. */
export const useKinlogDayBottomSheetStore = createUserStore<DaySheet>((set) => ({
  isVisible: false,
  eventDate: null,
  fromPage: null,
  open: (day) => set({ isVisible: true, ...day }),
  close: () => set({ isVisible: false, eventDate: null }),
}));
