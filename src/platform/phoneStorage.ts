import { createMMKV } from 'react-native-mmkv';

/** What the phone itself remembers, apart from the app's own store: signing out leaves it alone. */
export const phoneStorage = createMMKV({ id: 'phone' });
