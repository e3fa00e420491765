import {
  commitLocalUpdate,
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';

/** Asks anew after a change: `fetchQuery` would join a request that is under way and may have left before it. */
export const askAnew = (environment: Environment, query: GraphQLTaggedNode, variables = {}) =>
  environment.execute({
    operation: createOperationDescriptor(getRequest(query), variables, { force: true }),
  });

export const refresh = (
  environment: Environment,
  query: GraphQLTaggedNode,
  variables = {},
  place?: (store: RecordSourceProxy) => void,
) => {
  askAnew(environment, query, variables).subscribe({
    next: () => place && commitLocalUpdate(environment, place),
    error() {},
  });
};
