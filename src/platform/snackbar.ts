import { create } from 'zustand';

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

export const hideSnackbar = () => {
  clearTimeout(timer);
  useSnackbar.setState({ shown: undefined });
};

/** A new snackbar takes the place of the one that is shown. */
export const showSnackbar = (options: SnackbarOptions) => {
  clearTimeout(timer);
  timer = setTimeout(hideSnackbar, DURATION[options.duration ?? 'short']);
  useSnackbar.setState({ shown: options });
};
