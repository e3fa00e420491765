import { type LoadQueryOptions, useQueryLoader } from 'react-relay';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { kinlogsPaginationQuery } from '#/operations/kinlog/Kinlog';
import { kinlogConnectionRegistry } from '#/operations/kinlog/kinlogConnectionRegistry';

type Variables = KinlogsPaginationQuery['variables'];

/** Loads a list of entries, which from then on follows whatever either partner changes. */
export const useKinlogsPaginationQueryLoader = () => {
  const [reference, load, dispose] = useQueryLoader<KinlogsPaginationQuery>(kinlogsPaginationQuery);
  const loadKinlogs = (variables: Variables, options?: LoadQueryOptions) => {
    load(variables, options);
    kinlogConnectionRegistry.appendVariables(variables);
  };
  return [reference, loadKinlogs, dispose] as const;
};
