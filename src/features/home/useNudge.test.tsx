import { act, renderHook } from '@testing-library/react';
import { RelayEnvironmentProvider } from 'react-relay';
import { createMockEnvironment } from 'relay-test-utils';
import '../../locales/i18n';
import { useGlobalStore } from '../../app/session/useGlobalStore';
import type { AdEvent } from '../../platform/ads';
import { keyValueStorage } from '../../storage/keyValueStorage';
import { STORAGE } from '../../storage/storageKeys';
import { useNudge } from './useNudge';

const showFallbackAd = jest.fn();
const mockAd = {
  isLoaded: false,
  load: jest.fn(),
  show: jest.fn(async () => {}),
  subscribe: jest.fn((_: (event: AdEvent) => void) => () => {}),
};
jest.mock('../../platform/ads', () => ({ createAd: () => mockAd }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = (count: number, isPremiumCouple = false) => {
  jest.clearAllMocks();
  mockAd.isLoaded = false;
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
    press: () => act(async () => nudge.result.current.press()),
    deliver: () =>
      act(async () =>
        environment.mock.resolveMostRecentOperation({ data: { forkQnaAnswer: true } }),
      ),
    sent: () => environment.mock.getAllOperations().length,
    stored: () => keyValueStorage.getNumber(STORAGE.FORK_COUNT),
  };
};

test('ten nudges are free, the eleventh press shows an ad and nudges nobody', async () => {
  const { nudge, press, deliver, sent, stored } = start(9);
  await press();
  await press();
  expect(sent()).toBe(1);
  await deliver();
  expect([stored(), nudge.current.title]).toEqual([10, '📺Recharge Nudge']);
  expect(mockAd.load).toHaveBeenCalledTimes(1);

  await press();
  expect(mockAd.show).not.toHaveBeenCalled();
  mockAd.isLoaded = true;
  await press();
  expect(mockAd.show).toHaveBeenCalledTimes(1);
  expect([sent(), stored(), nudge.current.title]).toEqual([0, 0, 'Nudge']);
});

test('an ad that fails is stood in for', async () => {
  const { press, stored } = start(10);
  const [tell] = mockAd.subscribe.mock.calls[0] ?? [];
  act(() => tell?.({ type: 'error', error: new Error() }));
  await press();
  expect([showFallbackAd.mock.calls.length, stored()]).toEqual([1, 0]);
});

test('gold couples see no ad', async () => {
  const { press, sent } = start(10, true);
  await press();
  await press();
  expect([sent(), mockAd.load.mock.calls.length]).toEqual([1, 0]);
});
