import { commitLocalUpdate, fetchQuery, type IEnvironment } from 'relay-runtime';
import type { CalendarQuery } from '#/__generated__/CalendarQuery.graphql';
import { calendarQuery } from './Calendar';

/** Asks the server. Those that are gone have left every list by then. */
export const areSchedulesThere = async (environment: IEnvironment, ids: readonly string[]) => {
  const ask = (id: string) =>
    fetchQuery<CalendarQuery>(
      environment,
      calendarQuery,
      { id },
      { networkCacheConfig: { force: true } },
    ).toPromise();
  const answers = await Promise.all(ids.map(ask));
  const gone = ids.filter((_, index) => !answers[index]?.calendar);
  commitLocalUpdate(environment, (store) => {
    for (const id of gone) store.delete(id);
  });
  return !gone.length;
};
