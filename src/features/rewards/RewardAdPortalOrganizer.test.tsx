/*
 * Checks which pebbles the attendance popup asks for after a skip, with gold, and after an ad
 * whose reward was lost. Ad events are faked, and the variables sent to the mock server show
 * whether the bonus was claimed.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { DAILY_PEBBLES } from '#/rules';
import '#/locales/i18n';
import { NoAnswerError } from '#/app/errors/failures';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { press, showPage } from '#/app/showPage.testing';
import { ad, tellOfAd } from '#/platform/ads.testing';
import { RewardAdPortalOrganizer } from './RewardAdPortalOrganizer';

jest.mock('#/platform/ads', () => jest.requireActual('#/platform/ads.testing'));

/**
 * Stays open whatever happens, so the popup keeps its state for the whole test.
 */
const HomePage = () => <RewardAdPortalOrganizer isOpen onEndGetRewardProcess={() => {}} />;

const open = async () => {
  // The faked `show` is shared by the tests, and calls from an earlier one would spoil the check
  // that no ad was shown.
  jest.clearAllMocks();
  const server = await showPage({ HomePage });
  // A function, so that it lists what has been sent by the time it is called.
  return () => server.getAllOperations().map(({ request }) => request.variables);
};

test('whoever skips while the ad is still on its way gets no bonus and sees no ad', async () => {
  const sent = await open();
  await press('button', 'Pebbles x2');
  await press('button', "I'm okay for now");
  // The ad arrives after the skip has cancelled it, and must not be shown any more.
  await tellOfAd({ type: 'loaded' });
  expect(ad.show).not.toHaveBeenCalled();
  expect(sent()).toEqual([{ isBonus: false }]);
});

test('gold that was bought a moment ago counts', async () => {
  const sent = await open();
  expect(screen.getByText(`${DAILY_PEBBLES}`)).toBeTruthy();
  await act(async () => useGlobalStore.setState({ isPremiumCouple: true }));
  expect(screen.getByText(`${2 * DAILY_PEBBLES}`)).toBeTruthy();
  await press('button', 'OK');
  expect(sent()).toEqual([{ isBonus: true }]);
  // The store outlives the test, and gold left on would hide the ad offer from the next one.
  await act(async () => useGlobalStore.setState({ isPremiumCouple: false }));
});

test('only an ad that somebody waits for is stood in for', async () => {
  await open();
  const isStoodInFor = () => screen.queryByRole('dialog', { name: 'Ad' }) !== null;
  await press('button', 'Pebbles x2');
  await tellOfAd({ type: 'loaded' });
  await tellOfAd({ type: 'error', error: new Error() });
  expect(isStoodInFor()).toBe(false);
  await tellOfAd({ type: 'opened' });
  await press('button', 'Pebbles x2');
  await tellOfAd({ type: 'error', error: new Error() });
  expect(isStoodInFor()).toBe(true);
});

/**
 * Closes the popup at the end and can open it again, as on a second try the same day.
 */
function Days() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Text role="button" onPress={() => setIsOpen(true)}>
        again
      </Text>
      <RewardAdPortalOrganizer isOpen={isOpen} onEndGetRewardProcess={() => setIsOpen(false)} />
    </>
  );
}

test('an ad that was watched for lost pebbles is good for the next try', async () => {
  const server = await showPage({ HomePage: Days });
  const isDoubled = () => screen.queryByText('You received more pebbles!') !== null;
  await press('button', 'Pebbles x2');
  await tellOfAd({ type: 'opened' });
  await tellOfAd({ type: 'earned' });
  await tellOfAd({ type: 'closed' });
  await press('button', 'OK');
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  await press('button', 'OK');
  // The popup closes when the pebbles have landed, which takes a while.
  await waitFor(() => expect(isDoubled()).toBe(false));
  await press('button', 'again');
  expect(isDoubled()).toBe(true);
});
