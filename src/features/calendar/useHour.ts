import { useClock } from '#/app/hooks/useClock';

const HOUR_MS = 60 * 60 * 1000;

/** Changes with every hour. Entries are new for some of them, so marks are made anew by it. */
export const useHour = () => useClock(() => Math.floor(Date.now() / HOUR_MS));
