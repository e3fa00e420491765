import { commitLocalUpdate, fetchQuery, type IEnvironment } from 'relay-runtime';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { coupleQuery } from '#/operations/couple/Couple';
import { petIn } from '#/operations/couplePetSkin/outfitLists';

/** Asks the server. Every page that shows the name has it by then. */
export const isPetNamed = async (environment: IEnvironment) => {
  const force = { networkCacheConfig: { force: true } };
  await fetchQuery<CoupleQuery>(environment, coupleQuery, {}, force).toPromise();
  let isNamed = false;
  commitLocalUpdate(environment, (store) => {
    isNamed = Boolean(petIn(store)?.getValue('petName'));
  });
  return isNamed;
};
