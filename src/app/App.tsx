import { StatusBar, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { PhoneHost } from '../platform/PhoneHost';
import { PairloThemeProvider } from '../ui/theme/PairloThemeProvider';
import { APP_MAX_WIDTH } from './config/constants';
import { SuspenseOrganizer } from './errors/SuspenseOrganizer';
import { branch } from './navigation/branch';
import { RootNavigator } from './navigation/RootNavigator';

/** Shows the interface kit and every picture; no part of the app that users get. */
const Gallery =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY
    ? branch(async () => (await import('../ui/gallery/Gallery')).Gallery)
    : undefined;
const isGalleryAsked = globalThis.location?.pathname === '/gallery';

export function App() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PairloThemeProvider>
        <StatusBar barStyle="dark-content" />
        <View style={styles.column}>
          <SuspenseOrganizer>
            {Gallery && isGalleryAsked ? <Gallery /> : <RootNavigator />}
          </SuspenseOrganizer>
        </View>
        <PhoneHost />
      </PairloThemeProvider>
    </SafeAreaProvider>
  );
}

const styles = {
  column: { flex: 1, width: '100%', maxWidth: APP_MAX_WIDTH, marginHorizontal: 'auto' },
} as const;
