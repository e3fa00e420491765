/*
 * Drives the lock as its user would, by pressing digits and hiding the page, then looks at the
 * stored record and the lock store. Timers are faked, as the pad needs a pause between two
 * entries.
 */
import { act, screen } from '@testing-library/react';
import { useRef } from 'react';
import { Text } from 'react-native';
import { press, showPage } from '#/app/showPage.testing';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { AppLock } from './AppLock';
import { lockRecord } from './lockRecord';
import { outsideApp } from './outsideApp';
import { type PasswordAuthHandle, PasswordAuthOrganizer } from './PasswordAuthOrganizer';
import { useLockStore } from './useLockStore';
import { NEXT_ENTRY_MS } from './usePad';

const enter = async (code: string) => {
  for (const digit of code) await press('button', digit);
  await act(() => jest.advanceTimersByTimeAsync(NEXT_ENTRY_MS));
};
const record = () => keyValueStorage.getString(STORAGE.PASSWORD_ARRAY);

const putAway = (isHidden: boolean) =>
  act(async () => {
    // This property hides the document's inherited getter; unless it is configurable, the second
    // call couldn't redefine it.
    const state = { value: isHidden ? 'hidden' : 'visible', configurable: true };
    Object.defineProperty(document, 'visibilityState', state);
    document.dispatchEvent(new Event('visibilitychange'));
  });

// Storage and lock store are shared by the whole module, so one test's code or lock would reach
// the next.
beforeEach(() => {
  jest.useFakeTimers();
  keyValueStorage.instance.clearAll();
  useLockStore.setState({ isLock: false });
});

afterEach(() => jest.useRealTimers());

function Settings() {
  const pad = useRef<PasswordAuthHandle>(null);
  return (
    <>
      <Text role="button" onPress={() => pad.current?.open()}>
        Lock
      </Text>
      <PasswordAuthOrganizer ref={pad} mode="new" />
    </>
  );
}

test('a new code is stored once it was entered twice alike', async () => {
  await showPage({ SETTING_PAGE: Settings });
  await press('button', 'Lock');
  await enter('1234');
  await enter('1243');
  await enter('5678');
  // 1243 differs from 1234, and 5678 has been entered only once so far.
  expect(record()).toBeUndefined();
  await enter('5678');
  expect(screen.queryByRole('heading')).toBeNull();
  // The record has a salt and a digest but not the code, so only matching can tell which code was
  // stored.
  expect(record()).toMatch(/^{"salt":"[^"]+","digest":"\w{64}"}$/);
  expect([lockRecord.matches('1234'), lockRecord.matches('5678')]).toEqual([false, true]);
  expect(useLockStore.getState().isLock).toBe(false);
});

test('the app locks in the background, but not on its own errands', async () => {
  // Written before the page is shown, since AppLock doesn't lock without a code.
  lockRecord.write('1234');
  await showPage({ HOME_PAGE: AppLock });
  await act(() =>
    outsideApp(async () => {
      await putAway(true);
      // Needed for the next step: useAppState reports the background only when the state it holds
      // is another one.
      await putAway(false);
    }),
  );
  expect(useLockStore.getState()).toMatchObject({ isLock: false, isSkip: false });

  await putAway(true);
  expect(screen.getByRole('heading', { name: 'Enter your password' })).toBeTruthy();
  // The server has ended the session meanwhile.
  await act(async () => keyValueStorage.safeClearAll());
  // The lock code went with the storage, and the lock must not outlive it.
  expect(useLockStore.getState().isLock).toBe(false);
});
