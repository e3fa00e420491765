/*
 * Plays meals through `PetMealOrganizer` on a page with a mocked Relay server, mocked ads and a
 * Rive view that only keeps its props. A test moves a meal along by hand: it presses, answers or
 * rejects the latest operation, reports ad events and calls the callbacks of the animation. `open`
 * brings up the page, and `feed` goes on from there to a first meal whose animation is ready.
 * Timers are fake, so long waits take no real time.
 */
import { act, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { MEAL_PEBBLES, MEALS_A_DAY } from '#/rules';
import '#/locales/i18n';
import { NoAnswerError } from '#/app/errors/failures';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { tellOfAd } from '#/platform/ads.testing';
import type { RiveViewProps } from '#/platform/RiveView';
import { PetMealOrganizer } from './PetMealOrganizer';

/**
 * Holds the props of the latest render, so a test reaches the current callbacks. Jest lifts
 * `jest.mock` above the imports and lets its factory use outer variables only if their names begin
 * with `mock`.
 */
let mockAnimation: RiveViewProps;
jest.mock('#/platform/RiveView', () => ({
  RiveView(props: RiveViewProps) {
    mockAnimation = props;
    return null;
  },
}));

// The module that `tellOfAd` comes from, so that tests can report ad events to the code.
jest.mock('#/platform/ads', () => jest.requireActual('#/platform/ads.testing'));

function Home() {
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return couple && <PetMealOrganizer />;
}
const HomePage = () => (
  <Suspense>
    <Home />
  </Suspense>
);

/**
 * The async form lets promises settle between timers, too.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Server = Awaited<ReturnType<typeof showPage>>;

/**
 * Answers just the latest operation, whichever it is, as the resolvers cover the queries and the
 * mutation alike. `mealsLeft` feeds both status fields, so they can't contradict each other.
 */
const answer = async (server: Server, mealsLeft: number) => {
  await act(async () =>
    server.resolveMostRecentOperation((operation) =>
      MockPayloadGenerator.generate(operation, {
        // The balance of 100 is what the pebble test counts from.
        CoupleNode: () => ({ id: 'couple', pebble: 100 }),
        UserStatusNode: () => ({
          id: 'status',
          isFeedPetMealAvailable: mealsLeft > 0,
          availableFeedPetMealCount: mealsLeft,
        }),
        FeedPetMealPayload: () => ({ result: 'SUCCESS', rowNumber: 2, fileUrl: 'x.riv' }),
      }),
    ),
  );
  await wait(50);
};

const open = async () => {
  const server = await showPage({ HomePage });
  await answer(server, MEALS_A_DAY);
  // The organizer mounts only once the couple is there, so its own request comes after the first
  // answer and needs a second.
  await answer(server, MEALS_A_DAY);
  return server;
};

/** Feeds the pet, which likes it; the next meal needs an ad. */
const feed = async () => {
  const server = await open();
  await press('button', 'Feed Nubbit');
  await answer(server, MEALS_A_DAY - 1);
  // No file is really played, so the test has to report that it is ready.
  await act(async () => mockAnimation.onReady());
  return server;
};
/**
 * Lists only operations that are still pending. Settled ones are gone from it, so a mutation found
 * after an earlier one was rejected is a new one.
 */
const requestsOf = (server: Server) =>
  server.getAllOperations().map(({ request }) => request.node.params.name);
/**
 * `queryByRole` gives null instead of throwing, so absence can be checked as well.
 */
const isResultShown = () => screen.queryByRole('dialog', { name: 'Yummy!' }) !== null;
const isGameOpen = () => screen.queryByRole('dialog', { name: 'Feed Nubbit' }) !== null;

// `ms` is how long the result may take. For 800 the test waits 600 and sees none, then 200 more
// and sees it; for 30 000 it is 29 800 and 200. With 0 the result must be there at once.
test.each([
  { animation: 'ends', run: () => mockAnimation.onEvent('completed'), ms: 0 },
  { animation: 'ends without a word', run: () => mockAnimation.onEvent('successEffect'), ms: 800 },
  { animation: 'fails', run: () => mockAnimation.onError(new Error('no file')), ms: 0 },
  { animation: 'stays silent', run: () => {}, ms: 30_000 },
])('an animation that $animation leads to the result', async ({ run, ms }) => {
  await feed();
  await act(async () => run());
  await wait(Math.max(ms - 200, 0));
  expect(isResultShown()).toBe(ms === 0);
  await wait(200);
  expect(isResultShown()).toBe(true);
});

test('the pebbles of a meal count once, however often one leaves', async () => {
  await feed();
  await act(async () => mockAnimation.onEvent('completed'));
  const leave = screen.getByRole('button', { name: "I'll feed you next time" });
  // Two clicks without a wait in between, like a hasty double press.
  await act(async () => {
    leave.click();
    leave.click();
  });
  // The pebbles of one success are added to the 100, not those of two. `hidden` finds the button
  // even if it is hidden from assistive technology.
  expect(
    screen.getByRole('button', { name: `Pebble ${100 + MEAL_PEBBLES.SUCCESS}`, hidden: true }),
  ).toBeTruthy();
});

test('a request that fails leaves nobody in a game without an end', async () => {
  const server = await feed();
  await act(async () => mockAnimation.onEvent('completed'));
  await press('button', `Try again (${MEALS_A_DAY - 1}/${MEALS_A_DAY - 1})`);
  await wait(1_500);
  // The result has given way to the next game, while the ad is still to come.
  expect([isGameOpen(), isResultShown()]).toEqual([true, false]);
  await tellOfAd({ type: 'opened' });
  await tellOfAd({ type: 'earned' });
  await tellOfAd({ type: 'closed' });
  // Comes after the ad was opened, earned and closed, so the reward is there but the meal isn't.
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  await wait(1_000);
  expect(screen.getByRole('alertdialog', { name: 'Oops' }).textContent).toContain('unknow error');
  expect(isGameOpen()).toBe(false);
  // A balance that came during the game would count its pebbles twice, and a meal whose answer was lost counts, too.
  expect(requestsOf(server)).toEqual(
    expect.arrayContaining(['CoupleQuery', 'UserPetMealMetadataQuery']),
  );

  // An ad that was watched for nothing is good for the next meal.
  await press('button', 'OK');
  await press('button', 'Feed Nubbit');
  // No further ad event was needed for this mutation.
  expect(requestsOf(server)).toContain('UserFeedPetMealMutation');
});

test('a free meal whose answer got lost is asked for again without an ad', async () => {
  const server = await open();
  await press('button', 'Feed Nubbit');
  // Unlike the plain error above, this one says that no answer came, which leaves open whether the
  // meal was counted.
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  // Answers the request that follows the failure: one meal fewer is left, as if the lost one had
  // counted.
  await answer(server, MEALS_A_DAY - 1);
  await press('button', 'OK');
  await wait(1_000);
  await press('button', 'Feed Nubbit');
  expect(requestsOf(server)).toContain('UserFeedPetMealMutation');
});

test('where no ad can be had, our own stands in for it, but never without a press', async () => {
  const server = await feed();
  const isStoodIn = () => screen.queryByRole('dialog', { name: 'Ad' }) !== null;
  const fail = () => tellOfAd({ type: 'error', error: new Error('no ad') });
  // Nobody has pressed for another meal yet, so the failure must stay unseen.
  await fail();
  expect(isStoodIn()).toBe(false);

  await act(async () => mockAnimation.onEvent('completed'));
  await press('button', `Try again (${MEALS_A_DAY - 1}/${MEALS_A_DAY - 1})`);
  await wait(1_500);
  // The same failure after a press: now our own ad opens over the waiting game.
  await fail();
  expect([isGameOpen(), isStoodIn()]).toEqual([true, true]);
  await wait(15_000);
  await press('button', 'OK');
  // No event told of a reward; the press in our own ad was enough to send the mutation.
  expect(requestsOf(server)).toContain('UserFeedPetMealMutation');
  expect(isStoodIn()).toBe(false);
});
