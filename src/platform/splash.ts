import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

preventAutoHideAsync();

export const splash = {
  hide() {
    hideAsync();
  },
};
