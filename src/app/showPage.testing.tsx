import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { RelayEnvironmentProvider } from 'react-relay';
import { createMockEnvironment } from 'relay-test-utils';
import { PhoneHost } from '#/platform/standIn/PhoneHost';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { PasswordProvider } from './lock/PasswordProvider';
import { navigationRef } from './routes/navigationRef';
import { NavigatorName } from './routes/routeNames';

const Stack = createNativeStackNavigator();
const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 44, right: 0, bottom: 34, left: 0 };

/** Shows the first of these pages on a phone whose server answers as the test says. */
export const showPage = async (pages: Record<string, ComponentType>) => {
  const environment = createMockEnvironment();
  render(
    <RelayEnvironmentProvider environment={environment}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <PairloThemeProvider>
          <PasswordProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name={NavigatorName.TRUNK_STACK}>
                  {() => (
                    <Stack.Navigator screenOptions={{ headerShown: false }}>
                      {Object.entries(pages).map(([name, Page]) => (
                        <Stack.Screen key={name} name={name} component={Page} />
                      ))}
                    </Stack.Navigator>
                  )}
                </Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
            <PhoneHost />
          </PasswordProvider>
        </PairloThemeProvider>
      </SafeAreaProvider>
    </RelayEnvironmentProvider>,
  );
  await act(async () => {});
  return environment.mock;
};

export const press = (role: string, name: string | RegExp) =>
  act(async () => {
    fireEvent.click(screen.getByRole(role, { name }));
  });
