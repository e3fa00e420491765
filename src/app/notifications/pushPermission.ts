import { Platform } from 'react-native';
import { commitMutation, type IEnvironment } from 'relay-runtime';
import type { UserUpdateFcmTokenMutation } from '#/__generated__/UserUpdateFcmTokenMutation.graphql';
import { userUpdateFcmTokenMutation } from '#/operations/user/User';
import { device } from '#/platform/device';
import { push } from '#/platform/push';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

const isAndroid = Platform.OS === 'android';

type TokenCheck = {
  /** What the server holds, as far as the caller knows. */
  prevToken: string;
  environment: IEnvironment;
};

/** Tells the server under which token this phone gets its pushes, where that is news. */
const validateFcmToken = async ({ prevToken, environment }: TokenCheck) => {
  const isSimulator = device.isEmulator && !isAndroid;
  if (isSimulator || !keyValueStorage.getString(STORAGE.SESSION_TOKEN)) return;
  const fcmToken = await push.getToken();
  if (!fcmToken || fcmToken === prevToken) return;
  commitMutation<UserUpdateFcmTokenMutation>(environment, {
    mutation: userUpdateFcmTokenMutation,
    variables: { input: { fcmToken } },
    // The next start tries again.
    onError() {},
  });
};

/** Opens the system's page, after the question that iOS must have asked before that page has a switch. */
const openNotificationSettings = async () => {
  if (!isAndroid && (await push.getPermission()) === 'denied') await push.requestPermission();
  await push.openSettings();
};

export const pushPermission = { validateFcmToken, openNotificationSettings };
