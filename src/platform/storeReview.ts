import { Platform } from 'react-native';
import { Alert } from './alert';
import { words } from './standIn/words';

/** The phone's own prompt to rate an app. Whether it was used, nobody is told. */
export const storeReview = {
  /** A browser has none. */
  isAvailable: Platform.OS !== 'web',

  request: () =>
    new Promise<void>((resolve) =>
      Alert.alert(words.app, '★★★★★', [
        { text: words.cancel, style: 'cancel', onPress: resolve },
        { text: words.confirm, onPress: resolve },
      ]),
    ),
};
