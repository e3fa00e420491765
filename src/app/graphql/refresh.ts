import {
  commitLocalUpdate,
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';
import { NoAnswerError } from '#/app/errors/failures';
import { onConnectionReturn } from '#/platform/connection';

/** Asks anew after a change: `fetchQuery` would join a request that is under way and may have left before it. */
export const askAnew = (environment: Environment, query: GraphQLTaggedNode, variables = {}) =>
  environment.execute({
    operation: createOperationDescriptor(getRequest(query), variables, { force: true }),
  });

/** A lost answer is asked for once more when the connection is back, as nothing else may tell of the change. */
export const refresh = (
  environment: Environment,
  query: GraphQLTaggedNode,
  variables = {},
  place?: (store: RecordSourceProxy) => void,
) => {
  const ask = (onLost: () => void) =>
    askAnew(environment, query, variables).subscribe({
      next: () => place && commitLocalUpdate(environment, place),
      error: (error: Error) => error instanceof NoAnswerError && onLost(),
    });
  ask(() => onConnectionReturn(() => ask(() => {})));
};
