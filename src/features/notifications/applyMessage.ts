import {
  commitLocalUpdate,
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery } from '#/operations/qna/Qna';
import { userMetadataQuery } from '#/operations/user/User';
import type { FcmData } from './fcmDataType';
import { rowOf } from './pushTable';

/** Brings what the app shows up to date with what a message tells of. */
export const applyMessage = (environment: Environment, data: FcmData) => {
  const { isHistory, change } = rowOf(data);
  commitLocalUpdate(environment, (store) => {
    if (isHistory) store.getRoot().getLinkedRecord('userStatus')?.setValue(true, 'isNewHistory');
    writeBalances(store, data);
    change?.(store, data);
  });
  loadNews(environment, data);
};

const refresh = (environment: Environment, query: GraphQLTaggedNode, variables = {}) => {
  const operation = createOperationDescriptor(getRequest(query), variables, { force: true });
  // `fetchQuery` would join a request that is under way, and that one may have left before the news.
  environment.execute({ operation }).subscribe({ error() {} });
};

export const refreshHome = (environment: Environment) => {
  refresh(environment, coupleQuery);
  refresh(environment, userMetadataQuery);
};

export const refreshQuestion = (environment: Environment, id: string) =>
  refresh(environment, qnaQuery, { id });

/** Asks the server for what a message tells of but doesn't bring. */
export const loadNews = (environment: Environment, data: FcmData) => {
  for (const { query, variables } of rowOf(data).fetch?.(data) ?? [])
    refresh(environment, query, variables);
};

const writeBalances = (store: RecordSourceProxy, data: FcmData) => {
  const couple = store.getRoot().getLinkedRecord('couple');
  const write = (currency: 'pebble' | 'ruby', balance: string) => {
    if (/^\d+$/.test(balance)) couple?.setValue(Number(balance), currency);
  };
  if ('currentPebble' in data) write('pebble', data.currentPebble);
  if ('currentRuby' in data) write('ruby', data.currentRuby);
};
