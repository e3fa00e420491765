import type { Schedule } from './useSchedules';

/** The nickname of whoever wrote a schedule, unless they have left. */
export const writerOf = ({ user: { subset } }: Schedule) =>
  subset.__typename === 'ActiveUserSubset' ? subset.nickname : undefined;
