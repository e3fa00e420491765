import { act, renderHook } from '@testing-library/react';
import { RelayEnvironmentProvider } from 'react-relay';
import { createMockEnvironment } from 'relay-test-utils';
import '#/locales/i18n';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { ad, tellOfAd } from '#/platform/ads.testing';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { useNudge } from './useNudge';

const showFallbackAd = jest.fn();
jest.mock('#/platform/ads', () => jest.requireActual('#/platform/ads.testing'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The count and the gold flag must be set before renderHook, because the hook reads both while it
 * first renders.
 */
const start = (count: number, isPremiumCouple = false) => {
  jest.clearAllMocks();
  ad.isLoaded = false;
  keyValueStorage.set(STORAGE.FORK_COUNT, count);
  useGlobalStore.setState({ isPremiumCouple });
  const environment = createMockEnvironment();
  const nudge = renderHook(() => useNudge({ partnerName: 'Jun', qnaNumber: 2, showFallbackAd }), {
    wrapper: ({ children }) => (
      <RelayEnvironmentProvider environment={environment}>{children}</RelayEnvironmentProvider>
    ),
  });
  return {
    nudge: nudge.result,
    // Looks up the current press at each call; one kept from an earlier render would still see the
    // old count.
    press: () => act(async () => nudge.result.current.press()),
    deliver: () =>
      act(async () =>
        environment.mock.resolveMostRecentOperation({ data: { forkQnaAnswer: true } }),
      ),
    // Counts requests without an answer yet: 1 after a press, 0 again once deliver has resolved
    // it.
    sent: () => environment.mock.getAllOperations().length,
    stored: () => keyValueStorage.getNumber(STORAGE.FORK_COUNT),
  };
};

// From 9, two presses before the answer send one request, and the answer stores 10. The next press
// finds no loaded ad and changes nothing. With the ad loaded, a press shows it and sets the count
// to 0 without sending a request.
test('ten nudges are free, the eleventh press shows an ad and nudges nobody', async () => {
  const { nudge, press, deliver, sent, stored } = start(9);
  await press();
  await press();
  expect(sent()).toBe(1);
  await deliver();
  expect([stored(), nudge.current.title]).toEqual([10, '📺Recharge Nudge']);
  expect(ad.load).toHaveBeenCalledTimes(1);

  await press();
  expect(ad.show).not.toHaveBeenCalled();
  ad.isLoaded = true;
  await press();
  expect(ad.show).toHaveBeenCalledTimes(1);
  expect([sent(), stored(), nudge.current.title]).toEqual([0, 0, 'Nudge']);
});

// Starting at 10 makes the ad needed from the first render; after its error one press shows the
// fallback and stores 0.
test('an ad that fails is stood in for', async () => {
  const { press, stored } = start(10);
  await tellOfAd({ type: 'error', error: new Error() });
  await press();
  expect([showFallbackAd.mock.calls.length, stored()]).toEqual([1, 0]);
});

// The first press at 10 only resets the count and the second sends the nudge, hence one request,
// with no ad loaded.
test('gold couples see no ad', async () => {
  const { press, sent } = start(10, true);
  await press();
  await press();
  expect([sent(), ad.load.mock.calls.length]).toEqual([1, 0]);
});
