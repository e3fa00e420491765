// Needed from the start: what listens to the browser's history before the navigation does, the address that launched
// the app, and the splash.
import '#/platform/backButton';
import '#/platform/links';
import '#/platform/missedPictures';
import '#/platform/splash';
import { StatusBar, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PhoneHost } from '#/platform/standIn/PhoneHost';
import { windowMetrics } from '#/platform/windowMetrics';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { Snackbar } from '#/ui/popups/Snackbar';
import { Typography } from '#/ui/text/Typography';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { IS_INTERNAL_TEST } from './config/constants';
import { useDeploymentEnvStore } from './config/deploymentEnvironment';
import { SuspenseOrganizer } from './errors/SuspenseOrganizer';
import { PasswordProvider } from './lock/PasswordProvider';
import { useLockStore } from './lock/useLockStore';
import { RootNavigator } from './navigation/RootNavigator';
import { branch } from './routes/branch';
import { useGlobalStore } from './session/useGlobalStore';

/** Shows the interface kit and every picture; no part of the app that users get. */
const Gallery =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY
    ? branch(async () => (await import('./gallery/Gallery')).Gallery)
    : undefined;
const isGalleryAsked = globalThis.location?.pathname === '/gallery';

export function App() {
  const language = useGlobalStore((state) => state.coupleLocale);
  // Nobody but the two may read the news.
  const isLocked = useLockStore((state) => state.isLock);
  return (
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <PairloThemeProvider language={language}>
        <StatusBar barStyle="dark-content" />
        <PasswordProvider>
          <View style={styles.column}>
            <SuspenseOrganizer>
              {IS_INTERNAL_TEST && <ServerLabel />}
              {Gallery && isGalleryAsked ? <Gallery /> : <RootNavigator />}
            </SuspenseOrganizer>
          </View>
          <PhoneHost />
          <Snackbar isQuiet={isLocked} />
        </PasswordProvider>
      </PairloThemeProvider>
    </SafeAreaProvider>
  );
}

/** Tells testers whose data they see. */
function ServerLabel() {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  return (
    <Typography variant="body2Bold" style={styles.server}>
      {`${deploymentEnv} 접속중`}
    </Typography>
  );
}

const styles = {
  column: { flex: 1, width: '100%', maxWidth: APP_MAX_WIDTH, marginHorizontal: 'auto' },
  server: { position: 'absolute', top: '10%', left: '10%', zIndex: 100, pointerEvents: 'none' },
} as const;
