import { getRelativeSize } from './getRelativeSize';
import { usePairloTheme } from './PairloThemeProvider';

/** Turns sizes of the 375-wide design into this phone's. */
export const useSized = () => {
  const { scale } = usePairloTheme().theme;
  return (value: number) => getRelativeSize(value, scale);
};
