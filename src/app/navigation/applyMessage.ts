import {
  commitLocalUpdate,
  type Environment,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';
import { followPartner } from '#/app/graphql/environment';
import { refresh } from '#/app/graphql/refresh';
import type { FcmData } from '#/app/notifications/fcmDataType';
import type { News } from '#/app/notifications/pushRow';
import { coupleQuery } from '#/operations/couple/Couple';
import { noteNewHistory } from '#/operations/history/noteNewHistory';
import { rowOf } from './pushTable';

/** Brings what the app shows up to date with what a message tells of. */
export const applyMessage = (environment: Environment, data: FcmData) => {
  const { isHistory, change } = rowOf(data);
  commitLocalUpdate(environment, (store) => {
    if (isHistory) noteNewHistory(store);
    writeBalances(store, data);
    change?.(store, data);
  });
  followPartner();
  loadNews(environment, data);
};

const waiting = new Map<string, () => void>();
const askForAll = () => {
  const all = [...waiting.values()];
  waiting.clear();
  for (const ask of all) ask();
};

/** A phone that comes back hears of much at once, and asks once for what its messages have in common. */
const askSoon = (environment: Environment, { query, variables, place }: News) => {
  if (!waiting.size) setTimeout(askForAll);
  const name = JSON.stringify([getRequest(query).params.name, variables]);
  waiting.set(name, () => refresh(environment, query, variables, place));
};

/** Asks the server for what a message tells of but doesn't bring. */
export const loadNews = async (environment: Environment, data: FcmData) => {
  // A message may come later than the answer to what was done after it, and its balance is the older one then.
  if ('currentPebble' in data || 'currentRuby' in data)
    askSoon(environment, { query: coupleQuery });
  // Without a connection there are no documents either. Its return brings home what is missing.
  const news = await rowOf(data)
    .fetch?.(data)
    .catch(() => undefined);
  for (const one of news ?? []) askSoon(environment, one);
};

const writeBalances = (store: RecordSourceProxy, data: FcmData) => {
  const couple = store.getRoot().getLinkedRecord('couple');
  const write = (currency: 'pebble' | 'ruby', balance: string) => {
    if (/^\d+$/.test(balance)) couple?.setValue(Number(balance), currency);
  };
  if ('currentPebble' in data) write('pebble', data.currentPebble);
  if ('currentRuby' in data) write('ruby', data.currentRuby);
};
