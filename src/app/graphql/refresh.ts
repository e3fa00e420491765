import {
  commitLocalUpdate,
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';
import { askPatiently } from './askPatiently';

/** Asks anew after a change: `fetchQuery` would join a request that is under way and may have left before it. */
export const askAnew = (environment: Environment, query: GraphQLTaggedNode, variables = {}) =>
  environment.execute({
    operation: createOperationDescriptor(getRequest(query), variables, { force: true }),
  });

/** Goes on until an answer comes: whatever tells of a change tells of it once. */
export const refresh = (
  environment: Environment,
  query: GraphQLTaggedNode,
  variables = {},
  place?: (store: RecordSourceProxy) => void,
) => {
  askPatiently(() => askAnew(environment, query, variables).toPromise(), {
    onAnswer: () => place && commitLocalUpdate(environment, place),
  });
};
