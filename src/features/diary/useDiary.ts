/*
 * Loads the diary list and the couple as two queries and joins them into pages that know whether
 * they are the active one. useLoadedDiary starts both queries; its result is then handed to
 * useDiary, which reads them.
 */
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CoupleDiaryFragment$key } from '#/__generated__/CoupleDiaryFragment.graphql';
import type { CoupleDiaryListQuery } from '#/__generated__/CoupleDiaryListQuery.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { coupleQuery } from '#/operations/couple/Couple';
import { coupleDiaryFragment, coupleDiaryListQuery } from '#/operations/coupleDiary/CoupleDiary';

export type DiaryReferences = {
  diary: PreloadedQuery<CoupleDiaryListQuery>;
  couple: PreloadedQuery<CoupleQuery>;
};

/**
 * Gives nothing until both references are there, so a caller has to check for null before it
 * renders whatever calls useDiary.
 */
export const useLoadedDiary = (): DiaryReferences | null => {
  const diary = useLoadedQuery<CoupleDiaryListQuery>(coupleDiaryListQuery, {});
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  return diary && couple && { diary, couple };
};

/** The couple and the pages that it owns. */
export const useDiary = (references: DiaryReferences) => {
  const { coupleDiaries } = usePreloadedQuery<CoupleDiaryListQuery>(
    coupleDiaryListQuery,
    references.diary,
  );
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, references.couple);
  if (!couple) throw new Error('Nobody is signed in');
  // Without an active diary the key is null and so is atHome; no node id equals undefined then,
  // and every page comes out inactive.
  const atHome = useFragment<CoupleDiaryFragment$key>(coupleDiaryFragment, couple.activeDiary);
  const pages = (coupleDiaries?.edges ?? []).flatMap(({ node }) =>
    // The partner may have hung up another one since the list was loaded.
    node ? { ...node, isActive: node.id === atHome?.id } : [],
  );
  return { couple, pages };
};
