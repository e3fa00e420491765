import { Platform } from 'react-native';

/** Where the phone's stand-ins reach the server: the page's own origin in the browser. */
export const SERVER =
  process.env.EXPO_PUBLIC_SERVER ?? (Platform.OS === 'web' ? '' : 'http://localhost:4000');
