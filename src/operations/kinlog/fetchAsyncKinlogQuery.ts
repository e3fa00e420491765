import { commitLocalUpdate, fetchQuery, type IEnvironment } from 'relay-runtime';
import type { KinlogQuery, KinlogQuery$data } from '#/__generated__/KinlogQuery.graphql';
import { kinlogQuery } from './Kinlog';
import { removeEntry } from './kinlogUpdaters';

/** One whole entry. By the time it is there, every page that shows it has changed, too; one that is gone has left them. */
export const fetchAsyncKinlogQuery = async (environment: IEnvironment, { id }: { id: string }) => {
  const answer = (await fetchQuery<KinlogQuery>(
    environment,
    kinlogQuery,
    { input: { id } },
    { networkCacheConfig: { force: true } },
  ).toPromise()) as KinlogQuery$data;
  if (!answer.kinlog) commitLocalUpdate(environment, (store) => removeEntry(store, id));
  return answer;
};
