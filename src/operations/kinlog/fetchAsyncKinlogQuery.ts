import { fetchQuery, type IEnvironment } from 'relay-runtime';
import type { KinlogQuery, KinlogQuery$data } from '#/__generated__/KinlogQuery.graphql';
import { kinlogQuery } from './Kinlog';

/** One whole entry. By the time it is there, every page that shows it has changed, too. */
export const fetchAsyncKinlogQuery = (environment: IEnvironment, { id }: { id: string }) =>
  fetchQuery<KinlogQuery>(environment, kinlogQuery, {
    input: { id },
  }).toPromise() as Promise<KinlogQuery$data>;
