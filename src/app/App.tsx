import { StatusBar, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { PhoneHost } from '../platform/PhoneHost';
import { PairloThemeProvider } from '../ui/theme/PairloThemeProvider';
import { APP_MAX_WIDTH } from './config/constants';
import { SuspenseOrganizer } from './errors/SuspenseOrganizer';
import { RootNavigator } from './navigation/RootNavigator';

export function App() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PairloThemeProvider>
        <StatusBar barStyle="dark-content" />
        <View style={styles.column}>
          <SuspenseOrganizer>
            <RootNavigator />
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
