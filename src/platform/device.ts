import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { isDevice, modelName, osName, osVersion } from 'expo-device';
import { getLocales } from 'expo-localization';

export type DeviceFacts = {
  /** Of the first of the user's languages, such as "ko". */
  languageCode: string;
  appVersion: string;
  buildNumber: string;
  packageName: string;
  model: string;
  systemName: string;
  systemVersion: string;
  isEmulator: boolean;
};

export const device: DeviceFacts = {
  languageCode: getLocales()[0]?.languageCode ?? 'en',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  packageName: applicationId ?? '',
  model: modelName ?? '',
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  isEmulator: !isDevice,
};
