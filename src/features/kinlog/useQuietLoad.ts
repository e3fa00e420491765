import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { askPatiently } from '#/app/graphql/askPatiently';
import { kinlogsPaginationQuery } from '#/operations/kinlog/Kinlog';
import type { useKinlogsPaginationQueryLoader } from './useKinlogsPaginationQueryLoader';

type Load = ReturnType<typeof useKinlogsPaginationQueryLoader>[1];

/**
 * Lets a loader take up a list once it has arrived, so that nobody waits for it or sees it fail. A lost connection only
 * delays it. Gives the function that no longer wants the list.
 */
export const useQuietLoad = (load: Load) => {
  const environment = useRelayEnvironment();
  return (variables: KinlogsPaginationQuery['variables']) => {
    // Two requests for one list become one.
    const ask = () =>
      fetchQuery<KinlogsPaginationQuery>(environment, kinlogsPaginationQuery, variables, {
        fetchPolicy: 'store-or-network',
      }).toPromise();
    return askPatiently(ask, {
      onAnswer: () => load(variables, { fetchPolicy: 'store-only' }),
    });
  };
};
