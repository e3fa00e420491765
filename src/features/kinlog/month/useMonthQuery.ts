/*
 * Loads the entries of a month and returns the query reference. The first load is direct; later
 * ones go through loadQuietly, and the reference is disposed of on unmount.
 */
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { useEffect, useEffectEvent } from 'react';
import type { YearMonth } from '#/features/calendar/grid/months';
import { getDaysInput } from '#/features/kinlog/getDaysInput';
import { useKinlogsPaginationQueryLoader } from '#/features/kinlog/useKinlogsPaginationQueryLoader';
import { useQuietLoad } from '#/features/kinlog/useQuietLoad';

/** The entries of the month in view; those of the month before until they have arrived. */
export const useMonthQuery = ({ year, month }: YearMonth) => {
  const [reference, load, dispose] = useKinlogsPaginationQueryLoader();
  const loadQuietly = useQuietLoad(load);
  useEffect(() => dispose, [dispose]);

  const loadMonth = useEffectEvent((first: Date) => {
    const variables = getDaysInput(first, lastDayOfMonth(first));
    if (reference) return loadQuietly(variables);
    load(variables);
  });
  // Only the year and month start a load. The effect event reads the reference without depending
  // on it, so its arrival doesn't load again.
  useEffect(() => loadMonth(new Date(year, month, 1)), [year, month]);
  return reference;
};
