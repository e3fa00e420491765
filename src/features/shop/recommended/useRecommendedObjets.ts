import { useLayoutEffect } from 'react';
import type { useRecommendedObjetsQuery as Query } from '#/__generated__/useRecommendedObjetsQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { createUserStore } from '#/app/session/createUserStore';
import { recommendedObjetsQuery } from '#/operations/hooks/useRecommendedObjets';
import { retrieveRandomIndexes } from './retrieveRandomIndexes';

type RecommendedObjetsStore = {
  /** Places in the list of all that can be recommended; null before the draw. */
  selectedIndexes: readonly number[] | null;
  setSelectedIndexes: (selectedIndexes: readonly number[]) => void;
};

/** One draw, of what the couple lacks, lasts until the app starts again. */
export const useRecommendedObjetsStore = createUserStore<RecommendedObjetsStore>((set) => ({
  selectedIndexes: null,
  setSelectedIndexes: (selectedIndexes) => set({ selectedIndexes }),
}));

/** Everything that is always on sale, except for gifts. */
const useObjetItems = () => {
  const { objetThemes } = useLazyLoadQuery<Query>(recommendedObjetsQuery, {});
  return (objetThemes?.edges ?? [])
    .flatMap(({ node }) => (node?.eventType === 'NORMAL' ? node.items : []))
    .filter(({ position }) => position !== 'SPECIAL');
};

/** Three pieces, or none. */
export const useRecommendedObjets = () => {
  const objets = useObjetItems();
  const { selectedIndexes, setSelectedIndexes } = useRecommendedObjetsStore();
  const isDrawDue = selectedIndexes === null && objets.length >= 3;
  useLayoutEffect(() => {
    if (isDrawDue) setSelectedIndexes(retrieveRandomIndexes(objets));
  }, [isDrawDue, objets, setSelectedIndexes]);

  const selected = (selectedIndexes ?? []).flatMap((index) => objets[index] ?? []);
  // A catalogue that has become shorter may lack one of them.
  return selected.length === 3 ? selected : [];
};
