/*
 * Mounts the home page beside two one-word routes on a mock Relay environment, then checks when
 * the page asks the server again and where its presses lead. openHome answers queries until none
 * is pending, so a request a test sees afterwards was caused by that test's own step. Time is
 * fake: it moves only through wait, which also lets React apply what the timers set off.
 */
import { act, screen } from '@testing-library/react';
import { MockPayloadGenerator } from 'relay-test-utils';
import { FeatureFlagKey } from '#/app/flags/keys';
import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { useSettings } from '#/platform/settings';
import { HomePage } from './HomePage';

const PAIRLO_TIME = '2026-03-29T12:30Z';

beforeEach(() => {
  // Starts 90 seconds ahead of the due time, at 12:28:30 UTC, to match the 12:30 that
  // PairloTimeNode is given below.
  jest.useFakeTimers({ now: Date.parse(PAIRLO_TIME) - 90_000 });
  // Has to stay configurable, since it is defined again on the same document before the next test.
  Object.defineProperty(document, 'visibilityState', { value: 'visible', configurable: true });
});
afterEach(() => jest.useRealTimers());

/** Two who have answered and wait for their next question, or somebody who has answered the first alone. */
const openHome = async ({ isAlone = false } = {}) => {
  const server = await showPage({
    [ScreenName.HOME_PAGE]: HomePage,
    [NavigatorName.CALENDAR_STACK]: () => 'calendar',
    [ScreenName.INVITATION_QNA_PAGE]: () => 'invitation',
  });
  // Lists pending operations only: one that has been resolved or rejected drops out, so an empty
  // list means that nothing is being fetched.
  const requests = () => server.getAllOperations().map(({ request }) => request.node.params.name);
  const answer = async () => {
    // One answer can render components that send queries of their own, so this looks again after
    // each act until the list is empty.
    while (requests().length > 0)
      await act(async () =>
        server.resolveMostRecentOperation((operation) =>
          MockPayloadGenerator.generate(operation, {
            CoupleNode: () => ({
              status: isAlone ? 'BEFORE_CONNECT' : 'CONNECTED',
              startDate: '20260301',
              pebble: 1,
              ruby: 0,
              activeMemo: null,
            }),
            CoupleStatusPayload: () => ({ canSetPairloTime: false }),
            PairloTimeNode: () => ({ hour: 12, minute: 30 }),
            QnaNode: () => ({ number: 1, answerStatus: isAlone ? 'ONLY_ME' : 'BOTH' }),
            LastQnaPayload: () => ({ isNextQnaCreatable: false }),
          }),
        ),
      );
  };
  await answer();
  return { server, requests, answer };
};
const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('asks what there is to do on the way back to the app', async () => {
  const { requests } = await openHome();
  expect(requests()).toEqual([]);
  await comeBack();
  expect(requests()).toContain('UserMetadataQuery');
});

test('asks for the next question the moment that it is due', async () => {
  const { requests } = await openHome();
  // 90 seconds hold one whole minute; the other 30 seconds are not shown.
  expect(screen.getByText('00 : 01')).toBeTruthy();
  await wait(89_000);
  // 89 of the 90 seconds have passed, so a request here would be one second early.
  expect(requests()).not.toContain('UserMetadataQuery');
  await wait(1_000);
  expect(requests()).toContain('UserMetadataQuery');
});

test.each([
  { isRenewed: true, opened: NavigatorName.CALENDAR_STACK },
  { isRenewed: false, opened: ScreenName.HOME_PAGE },
])(
  'the days together open the timeline only where there is one: $isRenewed',
  async ({ isRenewed, opened }) => {
    useSettings.setState({ flags: { [FeatureFlagKey.KinlogRenewal]: isRenewed } });
    await openHome();
    await press('button', /Together for/);
    expect(navigationRef.getCurrentRoute()?.name).toBe(opened);
  },
);

test.each([
  { end: 'answer', isStaying: true, opened: ScreenName.INVITATION_QNA_PAGE },
  { end: 'failure', isStaying: true, opened: ScreenName.INVITATION_QNA_PAGE },
  { end: 'answer', isStaying: false, opened: NavigatorName.CALENDAR_STACK },
])(
  'a press on what may be out of date waits for the $end, if its user does: $isStaying',
  async ({ end, isStaying, opened }) => {
    const { server, answer } = await openHome({ isAlone: true });
    await wait(1_000);
    // Starts a request that is left unanswered, which is what makes the data on the page doubtful
    // when the button is pressed.
    await comeBack();
    await press('button', /connect with your partner/);
    expect(navigationRef.getCurrentRoute()?.name).toBe(ScreenName.HOME_PAGE);
    // Leaves while the press is still waiting; the answer that follows must not pull the user from
    // the calendar to the invitation.
    if (!isStaying)
      await act(async () => navigationRef.navigate(NavigatorName.CALENDAR_STACK as never));
    // Either outcome lets the waiting press go on, so being offline does not leave the button
    // dead.
    if (end === 'answer') await answer();
    else await act(async () => server.rejectMostRecentOperation(new Error('offline')));
    expect(navigationRef.getCurrentRoute()?.name).toBe(opened);
  },
);
