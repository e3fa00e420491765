import { use } from 'react';
import { useLazyLoadQuery as useRelayLazyLoadQuery } from 'react-relay';
import type { FetchPolicy, GraphQLTaggedNode, OperationType } from 'relay-runtime';
import { LoadAttempt } from '#/app/errors/loadAttempt';

/** Relay's own, which keeps a failed request for good, but after a failure it asks anew. */
export const useLazyLoadQuery = <Query extends OperationType>(
  document: GraphQLTaggedNode,
  variables: Query['variables'],
  options?: { fetchPolicy?: FetchPolicy },
): Query['response'] => {
  const fetchKey = use(LoadAttempt);
  return useRelayLazyLoadQuery<Query>(document, variables, { ...options, fetchKey });
};
