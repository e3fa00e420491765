import {
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
} from 'relay-runtime';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery } from '#/operations/qna/Qna';
import { userMetadataQuery } from '#/operations/user/User';

/** Asks anew after a change: `fetchQuery` would join a request that is under way and may have left before it. */
export const refresh = (environment: Environment, query: GraphQLTaggedNode, variables = {}) => {
  const operation = createOperationDescriptor(getRequest(query), variables, { force: true });
  environment.execute({ operation }).subscribe({ error() {} });
};

export const refreshHome = (environment: Environment) => {
  refresh(environment, coupleQuery);
  refresh(environment, userMetadataQuery);
};

export const refreshQuestion = (environment: Environment, id: string) =>
  refresh(environment, qnaQuery, { id });
