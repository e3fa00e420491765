import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { HomePage } from '../../features/home/HomePage';
import { NO_HEADER } from './noHeader';
import { PageToCome } from './PageToCome';
import { ScreenName } from './routeNames';

const Stack = createNativeStackNavigator();

export function HomeStackNavigator() {
  return (
    <Stack.Navigator screenOptions={NO_HEADER}>
      <Stack.Screen name={ScreenName.HOME_PAGE} component={HomePage} />
      <Stack.Screen name={ScreenName.HISTORY_LIST_PAGE} component={PageToCome} />
    </Stack.Navigator>
  );
}
