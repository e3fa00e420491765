import { useEffect, useState } from 'react';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { useAppState } from './useAppState';

const getToday = () => dateTimeUtils.formatDateToPlainDateString(new Date());

const untilMidnight = () => {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1).getTime() - now.getTime();
};

/** The local day, yyyyMMdd, also once the app has slept over midnight. */
export const useToday = () => {
  const [today, setToday] = useState(getToday);
  useAppState({ onForeground: () => setToday(getToday()) });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day waits for its own end.
  useEffect(() => {
    const timer = setTimeout(() => setToday(getToday()), untilMidnight());
    return () => clearTimeout(timer);
  }, [today]);
  return today;
};
