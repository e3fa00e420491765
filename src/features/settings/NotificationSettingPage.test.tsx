/*
 * Checks how the notification settings page deals with a server that fails, first while loading
 * the settings and then while saving a change. Relay's mock environment holds each operation until
 * the test resolves or rejects it.
 */
import { act, screen } from '@testing-library/react';
import { MockPayloadGenerator } from 'relay-test-utils';
import { NoAnswerError } from '#/app/errors/failures';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { push } from '#/platform/push';
import { NotificationSettingPage } from './NotificationSettingPage';

test('settings that failed to load are asked for anew once the server is back', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Any request that asks whether the server can be reached is answered with a yes.
  globalThis.fetch = jest.fn(async () => ({ ok: true }) as Response);
  const server = await showPage({
    [ScreenName.NOTIFICATION_SETTING_PAGE]: NotificationSettingPage,
  });
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  expect(screen.getByText(/Check your network connection/)).toBeTruthy();

  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  await act(async () => window.dispatchEvent(new Event('online')));
  // The rejected query is no longer pending, so the one operation counted here is the new attempt.
  expect(server.getAllOperations()).toHaveLength(1);
});

test('a consent that couldn’t be withdrawn is told', async () => {
  jest.spyOn(push, 'getPermission').mockResolvedValue('granted');
  const server = await showPage({
    [ScreenName.NOTIFICATION_SETTING_PAGE]: NotificationSettingPage,
  });
  await act(async () =>
    server.resolveMostRecentOperation((operation) =>
      MockPayloadGenerator.generate(operation, {
        // Consent starts as given, so that pressing the row and declining withdraws it.
        UserAgreementNode: () => ({ isMarketingAgreementAllowed: true }),
      }),
    ),
  );
  await press('button', /^Marketing/);
  await press('button', 'No, thank you');
  // The settings query has been answered already, so the latest operation is the change sent by
  // declining.
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError()));
  expect(screen.getByRole('alertdialog')).toBeTruthy();
});
