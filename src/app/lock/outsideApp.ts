import { useLockStore } from './useLockStore';

let worksOutside = 0;

/** Runs what sends the user out of the app on the app's own account: coming back from there asks for no code. */
export const outsideApp = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  const { setIsSkip } = useLockStore.getState();
  worksOutside++;
  setIsSkip(true);
  try {
    return await work();
  } finally {
    worksOutside--;
    if (!worksOutside) setIsSkip(false);
  }
};
