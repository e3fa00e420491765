import { createUserStore } from '#/app/session/createUserStore';
import type { CalendarEvent } from '#/features/calendar/scheduleUtils';
import type { KinlogInputDiaryForm } from './diaryForm';

type KinlogInputDiary = {
  /** What the steps have gathered. Each opening of the editor fills it anew. */
  form: KinlogInputDiaryForm | null;
  /** What has been saved, until a snackbar tells of it. */
  snackBarKinlogEvents: CalendarEvent | null;
  /** There once the ad after saving has joined the app. */
  showAd?: () => void;
  setForm: (change: (form: KinlogInputDiaryForm | null) => Partial<KinlogInputDiaryForm>) => void;
  updateSnackBarKinlogEvents: (saved: CalendarEvent) => void;
  initializeSnackBarKinlogEvents: () => void;
  initializeAdActions: (actions: { showAd: () => void }) => void;
};

export const useKinlogInputDiaryStore = createUserStore<KinlogInputDiary>((set) => ({
  form: null,
  snackBarKinlogEvents: null,
  setForm: (change) =>
    set(({ form }) => ({ form: { ...form, ...change(form) } as KinlogInputDiaryForm })),
  updateSnackBarKinlogEvents: (snackBarKinlogEvents) => set({ snackBarKinlogEvents }),
  initializeSnackBarKinlogEvents: () => set({ snackBarKinlogEvents: null }),
  initializeAdActions: (actions) => set(actions),
}));
