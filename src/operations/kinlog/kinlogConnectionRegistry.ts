import { ConnectionHandler, type RecordSourceProxy, stableCopy } from 'relay-runtime';
import type { KinlogsPaginationQuery$variables } from '#/__generated__/KinlogsPaginationQuery.graphql';

type Variables = KinlogsPaginationQuery$variables;

const loaded = new Map<string, Variables>();

/** The lists of entries that pages have loaded: around a day, of a month, of a day. */
export const kinlogConnectionRegistry = {
  appendVariables(variables: Variables) {
    if (!variables.input) return;
    const key = JSON.stringify(stableCopy(variables.input));
    if (!loaded.has(key)) loaded.set(key, variables);
  },

  getVariablesList: () => [...loaded.values()],

  /** Those of them that the store holds now. */
  getConnectionList: (store: RecordSourceProxy) =>
    [...loaded.values()].flatMap(
      ({ input }) =>
        ConnectionHandler.getConnection(store.getRoot(), 'Kinlog_kinlogs', { input }) ?? [],
    ),
};
