/*
 * Reads the preloaded letters query as a plain array, from whose elements the Letter type is
 * derived.
 */
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { CoupleTimeCapsuleMemosQuery } from '#/__generated__/CoupleTimeCapsuleMemosQuery.graphql';
import { coupleTimeCapsuleMemosQuery } from '#/operations/coupleTimeCapsule/CoupleTimeCapsule';

export const useLetters = (queryRef: PreloadedQuery<CoupleTimeCapsuleMemosQuery>) => {
  const { timeCapsuleMemos } = usePreloadedQuery<CoupleTimeCapsuleMemosQuery>(
    coupleTimeCapsuleMemosQuery,
    queryRef,
  );
  // A null node turns into [] and drops out; a null connection gives an empty list.
  return timeCapsuleMemos?.edges.flatMap(({ node }) => node ?? []) ?? [];
};

export type Letter = ReturnType<typeof useLetters>[number];
