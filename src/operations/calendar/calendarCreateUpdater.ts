import { ConnectionHandler, type RecordProxy, type RecordSourceSelectorProxy } from 'relay-runtime';
import { openCalendars } from './openCalendars';

const schedulesIn = (list: RecordProxy) =>
  (list.getLinkedRecords('edges') ?? []).flatMap((edge) => edge?.getLinkedRecord('node') ?? []);

/** Puts new schedules into the lists of their days. Those that nobody uses are loaded anew on their next use. */
export const calendarCreateUpdater = (store: RecordSourceSelectorProxy) => {
  const created = store.getRootField('createCalendars');
  if (!created) return;
  for (const variables of openCalendars.getVariablesList()) {
    const list = store.getRoot().getLinkedRecord('calendars', variables);
    if (!list) continue;
    const { greaterThanOrEqualTo: first, lessThanOrEqualTo: last } = variables.input.startAt;
    const known = schedulesIn(list);
    const added = schedulesIn(created).filter((schedule) => {
      const startAt = String(schedule.getValue('startAt'));
      return startAt >= (first ?? '') && startAt <= (last ?? '9') && !known.includes(schedule);
    });
    const edges = [...known, ...added].map((schedule) =>
      ConnectionHandler.createEdge(store, list, schedule, 'CalendarEdge'),
    );
    list.setLinkedRecords(edges, 'edges');
    list.setValue(Number(list.getValue('count')) + added.length, 'count');
  }
};
