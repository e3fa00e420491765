/*
 * Renders the sign-in buttons against a mock Relay environment and drives them from a press to a
 * stored session or a failure. `show` hands back the environment's mock, through which a test
 * answers the mutation once `press` has let the provider's token arrive. Results are read from
 * key-value storage, the questions store and the news notice. Those stores and the `requestToken`
 * spy outlive a render, so they are reset before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { RelayEnvironmentProvider } from 'react-relay';
import { createMockEnvironment, MockPayloadGenerator } from 'relay-test-utils';
import { FaultyAnswerError, SessionEndedError } from '#/app/errors/failures';
import { socialSignIn } from '#/platform/socialSignIn';
import { useQuestions } from '#/platform/standIn/dialogs';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { SocialLoginOrganizer } from './SocialLoginOrganizer';
import { orderProviders } from './socialLogin';

const requestToken = jest.spyOn(socialSignIn, 'requestToken');

const show = () => {
  const environment = createMockEnvironment();
  render(
    <RelayEnvironmentProvider environment={environment}>
      <SafeAreaProvider>
        <PairloThemeProvider>
          <SocialLoginOrganizer />
        </PairloThemeProvider>
      </SafeAreaProvider>
    </RelayEnvironmentProvider>,
  );
  return environment.mock;
};
/**
 * Clicks twice inside one act, with no await between, so each press also tries the guard against
 * double presses. The async act lets the token promise settle before the test goes on.
 */
const press = (name: string) =>
  act(async () => {
    const button = screen.getByRole('button', { name });
    fireEvent.click(button);
    fireEvent.click(button);
  });
/**
 * The latest login comes first, then the session token; a key that was not written gives
 * undefined.
 */
const stored = () =>
  [STORAGE.LATEST_LOGIN, STORAGE.SESSION_TOKEN].map((key) => keyValueStorage.getString(key));
const notice = () => screen.queryByText('Check our news');

beforeEach(() => {
  keyValueStorage.safeClearAll();
  // Deleted by name, so that the cancellation test finds undefined here whatever safeClearAll
  // keeps.
  keyValueStorage.delete(STORAGE.LATEST_LOGIN);
  requestToken.mockReset();
  useQuestions.setState({ questions: [] });
});

test('two quick presses ask once, and the session is stored as the server gave it', async () => {
  requestToken.mockResolvedValue('from Kakao');
  const server = show();
  await press('Continue with Kakao');

  expect(requestToken).toHaveBeenCalledTimes(1);
  expect(server.getAllOperations().map(({ request }) => request.variables)).toEqual([
    { input: { provider: 'KAKAO', accessToken: 'from Kakao' } },
  ]);
  await act(async () =>
    server.resolveMostRecentOperation((operation) =>
      MockPayloadGenerator.generate(operation, {
        // Only the token is fixed, as 'abc', to be found again behind "Bearer "; the generator
        // makes up the other fields.
        SsoSigninPayload: () => ({ accessToken: 'abc' }),
      }),
    ),
  );
  expect(stored()).toEqual(['kakao', 'Bearer abc']);
  expect(notice()).toBeNull();
});

test('a cancelled sign-in stores nothing, and the next one goes on', async () => {
  requestToken.mockResolvedValueOnce(null).mockResolvedValueOnce('from Google');
  const server = show();
  await press('Continue with Google');
  expect(stored()).toEqual([undefined, undefined]);
  expect(notice()).not.toBeNull();

  await press('Continue with Google');
  expect(server.getMostRecentOperation().request.variables).toEqual({
    input: { provider: 'GOOGLE', idToken: 'from Google' },
  });
});

test('a refusal by the server leaves only the way in that was tried', async () => {
  requestToken.mockResolvedValue('from Apple');
  const server = show();
  await press('Continue with Apple');
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  // `login` writes the provider before it asks the server, so 'apple' outlives the refusal while
  // the token was not set.
  expect(stored()).toEqual(['apple', undefined]);
  expect(notice()).not.toBeNull();
});

test('what keeps somebody out is told', async () => {
  globalThis.fetch = jest
    .fn()
    .mockRejectedValueOnce(new TypeError('offline'))
    .mockResolvedValue({ ok: true });
  requestToken.mockRejectedValueOnce(new Error('offline')).mockResolvedValue('from Apple');
  const server = show();
  await press('Continue with Apple');
  await press('Continue with Apple');
  await act(async () => server.rejectMostRecentOperation(new FaultyAnswerError('busy')));

  await press('Continue with Apple');
  // Installed only after the press: `login` has stored the provider by then, and the single throw
  // must hit the write of the session token.
  jest.spyOn(keyValueStorage, 'set').mockImplementationOnce(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  await act(async () =>
    server.resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
  );
  expect(useQuestions.getState().questions.map(({ message }) => message)).toEqual([
    expect.stringContaining('Check your connection'),
    expect.stringContaining('try again later'),
    expect.stringContaining('memory is full'),
  ]);
});

test('a session that the server calls ended leaves the buttons usable', async () => {
  requestToken.mockResolvedValue('from Apple');
  const server = show();
  await press('Continue with Apple');
  await act(async () => server.rejectMostRecentOperation(new SessionEndedError()));
  await press('Continue with Apple');
  // Four clicks in two presses give two requests: the rejection has ended the mutation, and
  // `finally` has freed the ref.
  expect(requestToken).toHaveBeenCalledTimes(2);
});

// French has no list of its own and shows the common order; without Apple the list begins with
// Google.
test.each([
  { language: 'ko', hasApple: true, order: 'apple google kakao facebook line' },
  { language: 'tw', hasApple: false, order: 'google line kakao facebook' },
  { language: 'fr', hasApple: true, order: 'apple google facebook kakao line' },
] as const)('a phone in $language offers $order', ({ language, hasApple, order }) => {
  expect(orderProviders(language, hasApple).join(' ')).toBe(order);
});
