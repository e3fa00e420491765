import { startOfDay } from 'date-fns/startOfDay';
import { useClock } from './useClock';

let today = startOfDay(new Date());

const getToday = () => {
  const now = startOfDay(new Date());
  if (now.getTime() !== today.getTime()) today = now;
  return today;
};

/** The midnight that today began with, also once the app has slept over the next one. */
export const useToday = () => useClock(getToday);
