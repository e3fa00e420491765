import { commitLocalUpdate, type Environment, fetchQuery } from 'relay-runtime';
import type { CoupleMemosQuery } from '#/__generated__/CoupleMemosQuery.graphql';
import { coupleMemosQuery } from '#/operations/coupleMemo/CoupleMemo';
import { memoIdsIn } from '#/operations/coupleMemo/memoUpdaters';
import { MEMO_FETCH_COUNT } from './useMemoList';

const readIds = (environment: Environment) => {
  let ids: ReturnType<typeof memoIdsIn> = [];
  commitLocalUpdate(environment, (store) => {
    ids = memoIdsIn(store);
  });
  return ids;
};

/** Loads the list anew, as far as it was, and looks whether it still holds the memo. */
export const isMemoThere = async (environment: Environment, id: string) => {
  const first = Math.max(MEMO_FETCH_COUNT, readIds(environment).length);
  await fetchQuery<CoupleMemosQuery>(environment, coupleMemosQuery, { first }).toPromise();
  return readIds(environment).includes(id);
};
