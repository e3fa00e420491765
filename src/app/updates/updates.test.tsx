import { act, render, screen } from '@testing-library/react';
import { Linking } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { press } from '#/app/showPage.testing';
import { device } from '#/platform/device';
import { useSettings } from '#/platform/settings';
import { PhoneHost } from '#/platform/standIn/PhoneHost';
import { updates } from '#/platform/updates';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { UpdateOrganizer } from './UpdateOrganizer';
import { VersionUtil } from './VersionUtil';

const startApp = async () => {
  render(
    <SafeAreaProvider>
      <PairloThemeProvider>
        <UpdateOrganizer />
        <PhoneHost />
      </PairloThemeProvider>
    </SafeAreaProvider>,
  );
  await act(async () => {});
};

afterEach(() => jest.restoreAllMocks());

test.each([
  ['3.2.0', '3.10.0', true],
  ['3.2', '3.2.1', true],
  ['3.2.1', '3.2', false],
  ['3.2.0', '3.2.0', false],
  ['3.9.9', '4.x.0', true],
  ['4.0.0', '3.9.9', false],
])('version %s with %s required: %s', (oldVer, newVer, isNewer) => {
  expect(VersionUtil.checkNewVersion({ oldVer, newVer })).toBe(isNewer);
});

test('a mandatory update that fails to load is offered again, and restarts the app once installed', async () => {
  jest.spyOn(updates, 'check').mockResolvedValue({ label: 'v7', isMandatory: true });
  const restart = jest.spyOn(updates, 'restart').mockImplementation(() => {});
  let fail = (_: Error) => {};
  const sync = jest.spyOn(updates, 'sync').mockImplementation(({ onProgress } = {}) => {
    onProgress?.({ receivedBytes: 512, totalBytes: 0 });
    return new Promise((_, reject) => {
      fail = reject;
    });
  });

  await startApp();
  await press('button', 'Update');
  expect(screen.getByText('Updating Pairlo.. (0%)')).toBeTruthy();

  await act(async () => fail(new Error('connection lost')));
  expect(restart).not.toHaveBeenCalled();

  sync.mockImplementation(async ({ onProgress, onStatus } = {}) => {
    onProgress?.({ receivedBytes: 2047, totalBytes: 2048 });
    onStatus?.('installed');
  });
  await press('button', 'Update');
  expect(screen.getByText('Updating Pairlo.. (99%)')).toBeTruthy();
  expect(restart).toHaveBeenCalledTimes(1);
});

test.each([
  { isUpdateForcefully: 'false', buttons: ['Later', 'Go to store'] },
  { isUpdateForcefully: 'true', buttons: ['Go to store'] },
  { isUpdateForcefully: true, buttons: [] },
])('a version too old, forced $isUpdateForcefully: $buttons', async (row) => {
  const { isUpdateForcefully, buttons } = row;
  const link = { ios: 'https://store.example/i', android: 'https://store.example/a' };
  const VERSION_MANAGER = { supportVersion: `${device.appVersion}.1`, isUpdateForcefully, link };
  useSettings.setState({ isLoaded: true, remoteConfig: { VERSION_MANAGER } });
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await startApp();
  expect(screen.queryAllByRole('button').map((button) => button.textContent)).toEqual(buttons);
  if (!buttons.length) return;
  await press('button', 'Go to store');
  expect(open).toHaveBeenCalledWith('https://store.example/a');
});
