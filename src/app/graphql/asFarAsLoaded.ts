import {
  ConnectionHandler,
  commitLocalUpdate,
  type IEnvironment,
  type RequestDescriptor,
  type Variables,
} from 'relay-runtime';

/** The days of all that a query has loaded in pages; most lists hold things without one. */
const loadedDays = (environment: IEnvironment, { node, variables }: RequestDescriptor) => {
  const days: unknown[] = [];
  commitLocalUpdate(environment, (store) => {
    for (const field of node.operation.selections) {
      if (field.kind !== 'LinkedHandle') continue;
      const filters = (field.filters ?? []).map((name) => [name, variables[name]]);
      const list = ConnectionHandler.getConnection(
        store.getRoot(),
        field.key,
        Object.fromEntries(filters),
      );
      for (const edge of list?.getLinkedRecords('edges') ?? [])
        days.push(edge.getLinkedRecord('node')?.getValue('plainDateString'));
    }
  });
  return days;
};

/**
 * The variables that ask for a list in pages as far as it has been loaded: its first page alone would take away what is
 * being read.
 */
export const asFarAsLoaded = (environment: IEnvironment, request: RequestDescriptor): Variables => {
  const { variables } = request;
  const days = variables.first ? loadedDays(environment, request) : [];
  if (!days.length) return variables;
  // The timeline begins with today and grows both ways.
  const today = variables.input?.todayPlainDateString;
  const later = days.filter((day) => today && typeof day === 'string' && day > today).length;
  return {
    ...variables,
    first: Math.max(variables.first, days.length - later),
    last: Math.max(variables.last ?? 0, later),
  };
};
