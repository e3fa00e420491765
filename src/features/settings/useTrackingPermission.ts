/*
 * Asks for the tracking permission each time the page gains focus and keeps the answer as a
 * boolean.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Platform } from 'react-native';
import { tracking } from '#/platform/tracking';

/** Android asks nobody. */
export const isTrackingAsked = Platform.OS !== 'android';

export const useTrackingPermission = () => {
  const [isGranted, setIsGranted] = useState(false);

  // Needs a stable identity, since useFocusEffect runs again whenever its callback changes.
  const request = useCallback(() => {
    if (!isTrackingAsked) return;
    tracking.request().then(
      (permission) => setIsGranted(permission === 'granted'),
      () => {},
    );
  }, []);
  useFocusEffect(request);

  const openSettings = async () => {
    await tracking.openSettings();
    request();
  };
  return { isGranted, openSettings };
};
