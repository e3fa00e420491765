import { File, Paths } from 'expo-file-system';
import { launchImageLibraryAsync } from 'expo-image-picker';
import {
  Asset,
  getPermissionsAsync,
  type PermissionResponse,
  requestPermissionsAsync,
} from 'expo-media-library';
import { Linking, Platform } from 'react-native';
import type { Permission } from './permission';

/** "limited": to some photos only. */
export type PhotoPermission = Permission | 'limited';
export type PhotoUse = 'pick' | 'save';
export type PickedPhoto = { uri: string; mimeType?: string };

/** Each phone has two permissions, and each its own idea of which one a use needs. */
const needOf = (use: PhotoUse) =>
  [(Platform.OS === 'ios') === (use === 'pick'), ['photo']] as const;

const permissionIn = (answer: PermissionResponse): PhotoPermission => {
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
};

/** The phone's photos. */
export const photoLibrary = {
  async getPermission(use: PhotoUse): Promise<PhotoPermission> {
    const [isWriteOnly, kinds] = needOf(use);
    return permissionIn(await getPermissionsAsync(isWriteOnly, [...kinds]));
  },

  async requestPermission(use: PhotoUse): Promise<PhotoPermission> {
    const [isWriteOnly, kinds] = needOf(use);
    return permissionIn(await requestPermissionsAsync(isWriteOnly, [...kinds]));
  },

  /** The app's page of the system settings. */
  openSettings: () => Linking.openSettings(),

  /** Lets the user choose a photo and cut a square out of it; gives nothing when they turn back. */
  async pick(): Promise<PickedPhoto | undefined> {
    const { assets } = await launchImageLibraryAsync({
      allowsEditing: true,
      aspect: [1, 1],
      quality: 0.5,
    });
    return assets?.[0];
  },

  /** Puts the photo behind this address among the phone's own. */
  async save(url: string, fileName: string): Promise<void> {
    const file = await File.downloadFileAsync(url, new File(Paths.cache, fileName));
    await Asset.create(file.uri);
    file.delete();
  },
};
