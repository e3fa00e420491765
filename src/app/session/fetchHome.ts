import { type Environment, fetchQuery } from 'relay-runtime';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { UserMetadataQuery } from '#/__generated__/UserMetadataQuery.graphql';
import { coupleQuery } from '#/operations/couple/Couple';
import { userMetadataQuery } from '#/operations/user/User';

/** Brings what the home page reads. Settles either way: the page itself shows what is missing. */
export const fetchHome = (environment: Environment) =>
  Promise.allSettled([
    fetchQuery<CoupleQuery>(environment, coupleQuery, {}).toPromise(),
    fetchQuery<UserMetadataQuery>(environment, userMetadataQuery, {}).toPromise(),
  ]);
