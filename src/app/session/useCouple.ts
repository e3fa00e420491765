import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { coupleQuery } from '#/operations/couple/Couple';

/** The couple as the phone knows it. The home page has loaded it, unless an address led past that. */
export const useCouple = () => {
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  if (!couple) throw new Error('Nobody is signed in');
  return couple;
};
