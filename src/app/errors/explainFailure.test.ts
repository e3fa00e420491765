/*
 * Sends queries through the app's own GraphQL environment with `fetch` replaced, and checks what
 * `explainFailure` makes of each failure: which alert comes up, whether the page's own answer is
 * called, and how many crash reports are left. Alerts are read from the store of questions and
 * crashes from the global phone. Both are emptied before each test, since they outlive it.
 */
import { fetchQuery } from 'relay-runtime';
import { createGraphqlEnvironment } from '#/app/graphql/environment';
import { coupleMemosQuery } from '#/operations/coupleMemo/CoupleMemo';
import { answer, useQuestions } from '#/platform/standIn/dialogs';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { explainFailure } from './explainFailure';

const crashes = () => globalThis.pairloPhone?.crashes ?? [];
const alerts = () => useQuestions.getState().questions;
const refusal = (code: string) => ({ data: null, errors: [{ message: '', extensions: { code } }] });
const answerWith = (response: unknown) => async () => ({ json: async () => response });

beforeEach(() => {
  useQuestions.setState({ questions: [] });
  crashes().length = 0;
});

test.each([
  ['a lost connection', async () => Promise.reject(new TypeError('Failed to fetch')), /connection/],
  ["a foreign network's login page", async () => new Response('<html>'), /connection/],
  ['too few pebbles', answerWith(refusal('SP0001')), /pebbles/],
  ['a refusal that the page explains', answerWith(refusal('CF0001')), undefined],
  ['a fault of the server', answerWith(refusal('CE0001')), /later/, 1],
  ['an error of an unknown kind', answerWith(refusal('XX0001')), /later/],
])('%s is told as what it is', async (_, send, told, reports = 0) => {
  globalThis.fetch = send as unknown as typeof fetch;
  const environment = createGraphqlEnvironment({ url: '/graphql', endSession: async () => {} });
  const gone = jest.fn();
  await fetchQuery(environment, coupleMemosQuery, {})
    .toPromise()
    .catch(explainFailure({ CF0001: gone }));
  expect(alerts().map(({ message }) => message)).toEqual(told ? [expect.stringMatching(told)] : []);
  expect(gone).toHaveBeenCalledTimes(told ? 0 : 1);
  expect(crashes()).toHaveLength(reports);
});

test('a fault of our own is no lost connection', () => {
  // This error has none of the known classes and its message is no JSON, so it ends in the last
  // branch: the general alert and one report.
  explainFailure()(new TypeError('memo is undefined'));
  expect(alerts()).toMatchObject([{ message: expect.stringContaining('unknow') }]);
  expect(crashes()).toHaveLength(1);
});

test('the end of a session is told once', async () => {
  keyValueStorage.set(STORAGE.SESSION_TOKEN, 'Bearer mina');
  globalThis.fetch = answerWith(refusal('AU0001')) as unknown as typeof fetch;
  const endSession = async () => keyValueStorage.delete(STORAGE.SESSION_TOKEN);
  const environment = createGraphqlEnvironment({
    url: '/graphql',
    sessionToken: 'Bearer mina',
    endSession,
  });
  // Relay shares one request between equal queries under way. A different `first` makes them two
  // requests, and so two refusals.
  const load = (first: number) =>
    fetchQuery(environment, coupleMemosQuery, { first }).toPromise().catch(explainFailure());
  const loads = [load(1), load(2)];
  // Lets the pending promises run on, so that both refusals have come in before the alerts are
  // counted.
  await new Promise((resolve) => setTimeout(resolve));
  const [alert, ...more] = alerts();
  expect(more).toEqual([]);
  // Pressed before the loads are awaited, because a load that waits for the alert could not settle
  // otherwise.
  if (alert?.buttons[0]) answer(alert, alert.buttons[0]);
  await Promise.all(loads);
  // A load after the end of the session must not bring the alert back.
  await load(3);
  expect(alerts()).toEqual([]);
});
