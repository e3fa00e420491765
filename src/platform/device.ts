import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { isDevice, modelName, osName, osVersion } from 'expo-device';

export type DeviceFacts = {
  appVersion: string;
  buildNumber: string;
  packageName: string;
  model: string;
  systemName: string;
  systemVersion: string;
  isEmulator: boolean;
};

export const device: DeviceFacts = {
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  packageName: applicationId ?? '',
  model: modelName ?? '',
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  isEmulator: !isDevice,
};
