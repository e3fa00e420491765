/*
 * Runs the whole page against a mocked Relay server, from the choice of a time to the last step.
 * The helpers build on each other: open loads the page, choose also takes a time, and confirm goes
 * through the popup. Requests stay pending until a test answers or rejects them, and the clock
 * only moves when pause moves it.
 */
import { CommonActions } from '@react-navigation/native';
import { act, screen, within } from '@testing-library/react';
import { useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate, type Environment } from 'relay-runtime';
import { MockPayloadGenerator } from 'relay-test-utils';
import { NoAnswerError } from '#/app/errors/failures';
import { navigationRef } from '#/app/routes/navigationRef';
import { press, showPage } from '#/app/showPage.testing';
import { PairloTimePage } from './PairloTimePage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Timers that fire here may set state, so the clock moves inside act and React is done before the
 * test goes on.
 */
const pause = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Taken from inside the page, so that a test can write to the very store that the page reads.
 */
let environment: Environment;
function Page() {
  environment = useRelayEnvironment();
  return <PairloTimePage />;
}

/** Opens the page on the wheel's first hour, whose times are asked for. */
const open = async (params: object) => {
  // The empty home lies below the page and gives goBack a place to go.
  const server = await showPage({ home: () => null, page: Page });
  const answer = () =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          // The couple starts without a time, as one that sets its first.
          CoupleNode: () => ({ locale: 'EN', activePet: null, pairloTime: null }),
          PairloTimeNode: () => ({
            id: 'slot',
            hour: operation.request.variables.input.hour,
            minute: 30,
            isSettable: true,
          }),
        }),
      ),
    );
  await act(async () => navigationRef.dispatch(CommonActions.navigate('page', params)));
  await answer();
  await pause(300);
  return { server, answer };
};

/** Chooses the one time that the server offers. */
const choose = async (params: object) => {
  const { server, answer } = await open(params);
  // Has to be read before the answer, because an answered operation is no longer pending. The hour
  // depends on the time of day at which the test runs, so it is taken from the request.
  const { hour } = server.getMostRecentOperation().request.variables.input;
  await answer();
  await press('button', / : /);
  return { server, answer, hour };
};

const confirm = async () => {
  await press('button', "We've confirmed it");
  const popup = screen.getByRole('dialog', { name: /Would you like/ });
  const button = within(popup).getByRole('button', { name: /Set up/ });
  // Both clicks happen before React renders again, like a hasty double press. The test below
  // expects a single request from them.
  await act(async () => {
    button.click();
    button.click();
  });
};

/**
 * The steps out of view are mounted too, but inert, so finding a text does not yet prove that it
 * can be seen.
 */
const isShown = (text: RegExp) => !screen.getByText(text).closest('[inert]');

test.each([
  { mode: 'a first time', params: {} },
  { mode: 'a change', params: { ticketId: 'ticket', connectionID: 'client:root' } },
])('$mode that fails keeps the choice, and a second try sets it', async ({ params }) => {
  const { server, answer, hour } = await choose(params);
  await act(async () => screen.getAllByRole('button', { name: 'OK' })[0]?.click());
  await confirm();

  // A change sends the ticket and the id of the chosen time, a first choice the hour and minute.
  const input =
    'ticketId' in params ? { id: 'ticket', pairloTimeId: 'slot' } : { hour, minute: 30 };
  expect(server.getAllOperations().map(({ request }) => request.variables.input)).toEqual([input]);
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  const alert = screen.getByRole('alertdialog');
  await act(async () => within(alert).getByRole('button').click());
  expect(isShown(/once more/)).toBe(true);

  await confirm();
  // The page may not move on before the server has answered.
  expect(isShown(/is set/)).toBe(false);
  await answer();
  expect(isShown(/is set/)).toBe(true);
  // The couple has the time from now on.
  expect(screen.getByText(/This is your current/)).toBeTruthy();
});

// Without a ticket, a time that turns up means the partner has chosen, and the page closes. A
// change expects the couple to have a time, so the page stays.
test.each([
  { params: {}, page: 'home' },
  { params: { ticketId: 'ticket', connectionID: 'client:root' }, page: 'page' },
])('closes when the partner was quicker, unless $params changes the time', async (row) => {
  await choose(row.params);
  // Writes the partner's time straight into the store, as if it had arrived while this user was
  // still choosing.
  await act(async () =>
    commitLocalUpdate(environment, (store) => {
      const time = store.create('theirs', 'PairloTimeNode');
      for (const [field, value] of Object.entries({ id: 'theirs', hour: 9, minute: 0 }))
        time.setValue(value, field);
      store.getRoot().getLinkedRecord('couple')?.setLinkedRecord(time, 'pairloTime');
    }),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe(row.page);
});

test('times that could not be loaded come as soon as the server can be reached', async () => {
  const { server, answer } = await open({});
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError()));
  expect(screen.getByRole('alertdialog', { name: /Oops/ })).toBeTruthy();

  // From here on the server counts as reachable. Within the next two seconds the page has to ask
  // again by itself, or there is nothing to answer.
  global.fetch = jest.fn(async () => ({ ok: true }) as Response);
  await pause(2_000);
  await answer();
  // The opening notice was never closed, so buttons behind a popup have to count as well.
  expect(screen.getAllByRole('button', { name: / : /, hidden: true })).toHaveLength(1);
});
