import { Platform, StatusBar } from 'react-native';

/** An Android ad hides the status bar by itself. */
export const setStatusBarHidden = (isHidden: boolean) => {
  if (Platform.OS !== 'android') StatusBar.setHidden(isHidden, 'none');
};
