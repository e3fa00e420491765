import { create } from 'zustand';
import { isAsking, useQuestions } from './standIn/dialogs';

export type SnackbarOptions = {
  text: string;
  /** `onPress` belongs to a button that leads on; without it a press on the whole snackbar counts. */
  hasButton?: boolean;
  onPress?: () => void;
  duration?: 'short' | 'long';
};

export const useSnackbar = create<{ shown?: SnackbarOptions }>(() => ({}));

const DURATION = { short: 1500, long: 2750 };
let timer: ReturnType<typeof setTimeout> | undefined;

export const hideSnackbar = () => useSnackbar.setState({ shown: undefined });

/** A snackbar would cover what the phone asks: it waits for the answer, and has its whole time then. */
const startTime = () => {
  clearTimeout(timer);
  const { shown } = useSnackbar.getState();
  if (shown && !isAsking(useQuestions.getState()))
    timer = setTimeout(hideSnackbar, DURATION[shown.duration ?? 'short']);
};
useQuestions.subscribe(startTime);

/** A new snackbar takes the place of the one that is shown. */
export const showSnackbar = (options: SnackbarOptions) => {
  useSnackbar.setState({ shown: options });
  startTime();
};
