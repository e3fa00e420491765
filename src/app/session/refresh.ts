import {
  commitLocalUpdate,
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';
import { coupleQuery } from '#/operations/couple/Couple';
import { userMetadataQuery } from '#/operations/user/User';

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

export const refreshHome = (environment: Environment) => {
  refresh(environment, coupleQuery);
  refresh(environment, userMetadataQuery);
};
