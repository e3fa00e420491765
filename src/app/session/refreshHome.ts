import type { Environment } from 'relay-runtime';
import { refresh } from '#/app/graphql/refresh';
import { coupleQuery } from '#/operations/couple/Couple';
import { userMetadataQuery } from '#/operations/user/User';

export const refreshHome = (environment: Environment) => {
  refresh(environment, coupleQuery);
  refresh(environment, userMetadataQuery);
};
