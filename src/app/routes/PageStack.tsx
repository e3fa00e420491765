import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { use } from 'react';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { WayOut } from '#/app/errors/wayOut';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { NO_HEADER } from './noHeader';
import { PageFrame } from './PageFrame';
import type { Pages } from './pages';
import type { PageName } from './params';

const Stack = createNativeStackNavigator();

type Props = {
  pages: Pages;
  first: PageName;
  screenOptions?: NativeStackNavigationOptions;
};

/** Draws a table of pages as a stack. What fails in one of them replaces that page alone. */
export function PageStack({ pages, first, screenOptions }: Props) {
  const { isKinlogRenewalAvailable } = useNewFeature().newFeaturesAvailable;
  const wayOut = use(WayOut);
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ ...NO_HEADER, ...screenOptions }}
      screenLayout={({ children, navigation, options, route }) => {
        const isFirst = navigation.getState().routes[0]?.key === route.key;
        return (
          // The first page comes with the stack itself.
          <PageFrame name={route.name} animation={isFirst ? 'none' : options.animation}>
            <WayOut value={isFirst ? wayOut : navigation.goBack}>
              <SuspenseOrganizer>{children}</SuspenseOrganizer>
            </WayOut>
          </PageFrame>
        );
      }}
    >
      {Object.entries(pages).map(([name, row]) => {
        if (row.isKinlogRenewal && !isKinlogRenewalAvailable) return null;
        return <Stack.Screen key={name} name={name} component={row.page} options={row.options} />;
      })}
    </Stack.Navigator>
  );
}
