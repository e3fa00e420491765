/*
 * Shows the settings page with tracking already granted, then presses its buttons to check the
 * haptic switch and the notification banner.
 */
import { screen } from '@testing-library/react';
import { ScreenName } from '#/app/routes/routeNames';
import { press, showPage } from '#/app/showPage.testing';
import { push } from '#/platform/push';
import { tracking } from '#/platform/tracking';
import { SettingPage } from './SettingPage';

beforeEach(async () => {
  tracking.set('granted');
  await showPage({ [ScreenName.SETTING_PAGE]: SettingPage });
});

test('haptics are on until somebody switches them off', async () => {
  // The name holds the state, so finding the OFF button proves that the first press worked.
  await press('button', 'Haptics ON');
  await press('button', 'Haptics OFF');
  expect(screen.getByRole('button', { name: 'Haptics ON' })).toBeTruthy();
});

test('the banner stays as long as the phone shows no notifications', async () => {
  // Secures the starting point: with the permission already granted there would be no banner to
  // press.
  expect(await push.getPermission()).toBe('denied');
  await press('button', /Notifications are turned off/);
  await press('button', 'Allow');
  await press('button', 'On');
  expect(screen.queryByRole('button', { name: /Notifications are turned off/ })).toBeNull();
  expect(screen.getByRole('button', { name: 'Notification ON' })).toBeTruthy();
});
