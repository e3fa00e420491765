import { useCoupleLanguage } from '../../features/settings/useCoupleLanguage';
import { widgets } from '../../platform/widgets';
import { useAppState } from '../hooks/useAppState';
import { AppLock } from '../lock/AppLock';
import { PageStack } from '../routes/PageStack';
import { NavigatorName } from '../routes/routeNames';
import { MainTabNavigator } from './MainTabNavigator';
import { trunkPages } from './trunkPages';

const pages = { [NavigatorName.MAIN_TAB]: { page: MainTabNavigator }, ...trunkPages };

/** The signed-in app: the main tabs, and every full-screen page above them. */
export function TrunkStackNavigator() {
  useCoupleLanguage();
  useAppState({ onBackground: widgets.reloadAllWidgets });
  return (
    <>
      <PageStack
        pages={pages}
        first={NavigatorName.MAIN_TAB}
        screenOptions={{ gestureEnabled: false, animation: 'slide_from_bottom' }}
      />
      <AppLock />
    </>
  );
}
