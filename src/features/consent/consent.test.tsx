/*
 * Tests the consent flow through its two entry points, one for signed-in users and one for the
 * landing page, with the service's answers mocked and the timers faked. Each test opens a page
 * with `start`, lets the check settle, then presses buttons and looks whether the request is still
 * there.
 */
import { act, cleanup, fireEvent, screen, within } from '@testing-library/react';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import { FaultyAnswerError } from '#/app/errors/failures';
import { press, showPage } from '#/app/showPage.testing';
import { crashReporter } from '#/platform/crashReporter';
import { phoneStorage } from '#/platform/phoneStorage';
import { useSettings } from '#/platform/settings';
import { LandingConsentCheck, SignedInConsentCheck } from './ConsentCheck';
import { consentService } from './consentService';

/**
 * Stands in for the landing page. It begins at the sign-in buttons, so the request is due at once,
 * and each press on Swipe leaves them or comes back.
 */
function AtSignIn() {
  const [isSigningIn, setIsSigningIn] = useState(true);
  return (
    <>
      <Text role="button" onPress={() => setIsSigningIn(!isSigningIn)}>
        Swipe
      </Text>
      <LandingConsentCheck isSigningIn={isSigningIn} />
    </>
  );
}
const info = { canRequestAds: false, status: 'REQUIRED', isConsentFormAvailable: true } as const;
const obtained = { canRequestAds: true, status: 'OBTAINED', isConsentFormAvailable: true } as const;
const TITLE = /need your consent/;
/**
 * The async variant also lets promises resolve between timers, which the chained service calls
 * need before the request can show.
 */
const settle = (ms = 20) => act(() => jest.advanceTimersByTimeAsync(ms));
const start = async (page: ComponentType) => {
  const server = await showPage({ page });
  await settle();
  return server;
};
const isAsked = () => screen.queryByRole('dialog', { name: TITLE }) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  phoneStorage.clearAll();
  useSettings.setState({ isLoaded: true });
  jest.spyOn(consentService, 'AdMobCheckGdprApply').mockResolvedValue(true);
  jest.spyOn(consentService, 'AdMobRequestInfoUpdate').mockResolvedValue(info);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The second row parts the two checks: ads are allowed and the status is `OBTAINED`, but storing
// isn't allowed. Inside that is enough not to ask, while before signing in the missing permission
// alone leads to the request.
test.each([
  { update: info, isAllowed: false, inside: true, toSignIn: true },
  { update: obtained, isAllowed: false, inside: false, toSignIn: true },
  { update: info, isAllowed: true, inside: false, toSignIn: true },
  { update: obtained, isAllowed: true, inside: false, toSignIn: false },
])(
  '$update.status, storing allowed $isAllowed: asked inside $inside, before signing in $toSignIn',
  async (row) => {
    jest.spyOn(consentService, 'AdMobRequestInfoUpdate').mockResolvedValue(row.update);
    phoneStorage.set('adConsent', row.isAllowed);
    await start(SignedInConsentCheck);
    expect(isAsked()).toBe(row.inside);
    // Unmounts the first page, so that its dialog can't be found in place of the second one's.
    cleanup();
    await start(AtSignIn);
    expect(isAsked()).toBe(row.toSignIn);
  },
);

test('a refusal leads back to the form until storing is allowed', async () => {
  const server = await start(SignedInConsentCheck);
  await press('button', 'OK');
  await press('button', 'Do not agree');
  expect(screen.getByText('Automatic logout')).toBeTruthy();
  await press('button', 'Sign out');
  // Fails the logout, after which the refusal popup must still be there for the Cancel below.
  await act(async () => server.rejectMostRecentOperation(new FaultyAnswerError('busy')));
  const alert = screen.getByRole('alertdialog');
  expect(alert.textContent).toContain('try again later');
  await act(async () => fireEvent.click(within(alert).getByRole('button')));
  await press('button', 'Cancel');
  await press('button', 'Agree');
  await settle(400);
  expect(isAsked()).toBe(false);
});

test('whoever has agreed isn’t asked again on the way back to the buttons', async () => {
  await start(AtSignIn);
  await press('button', 'OK');
  await press('button', 'Agree');
  await settle(400);
  // Away from the buttons and back again. Opening the request has already cleared its need, so
  // becoming due once more opens nothing.
  await press('button', 'Swipe');
  await press('button', 'Swipe');
  expect(isAsked()).toBe(false);
});

test('a form that fails lets the user sign in', async () => {
  const report = jest.spyOn(crashReporter, 'captureException').mockImplementation(() => {});
  jest.spyOn(consentService, 'AdMobDisplayConsentForm').mockRejectedValue(new Error('offline'));
  await start(AtSignIn);
  await press('button', 'OK');
  await settle(400);
  expect(report).toHaveBeenCalledTimes(1);
  expect(isAsked()).toBe(false);
});
