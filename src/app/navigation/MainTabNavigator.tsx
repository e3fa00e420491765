/*
 * Draws the main tabs and starts what should run while they are mounted, the reminders and the
 * push messages. Each tab's page is wrapped in a PageFrame, and the bar itself is drawn by
 * TabBarComponent. Feature flags choose what the third tab is, and the couple's gold decides who
 * takes the bottom inset, so this component and TabBarComponent must agree on that.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { NO_HEADER } from '#/app/routes/noHeader';
import { PageFrame } from '#/app/routes/PageFrame';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { DiaryListPage } from '#/features/diary/pages';
import { trackKinlogVisit } from '#/features/kinlog/startPage';
import { ICONS } from '#/ui/pictures/icons';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { HomeStackNavigator } from './HomeStackNavigator';
import { useReminders } from './reminders';
import { TabBarComponent } from './TabBarComponent';
import { CalendarStackNavigator, QnATabNavigator, SettingStackNavigator } from './tabs';
import { useFcm } from './useFcm';

/**
 * Created once for the module. A navigator made during a render would be a new component type each
 * time, and React would throw away the tabs with their state.
 */
const Tab = createBottomTabNavigator();

export function MainTabNavigator() {
  useReminders();
  useFcm();
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // With an inset of 34 the bar gets 34 for a couple with gold and 0 for one without. In the
  // second case TabBarComponent puts the 34 under the banner, except on Android.
  const { bottom } = useSafeAreaInsets();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  // Either flag brings the Kinlog tab, otherwise the diary list takes its place. Only the renewal
  // tracks a press as a Kinlog visit; legacy testers get the tab without a listener.
  const { isKinlogRenewalAvailable, isLegacyKinlogTester } = useNewFeature().newFeaturesAvailable;

  return (
    <Tab.Navigator
      tabBar={(props) => <TabBarComponent {...props} />}
      // Without gold a banner lies below the bar and takes the inset.
      safeAreaInsets={{ bottom: isPremiumCouple ? bottom : 0 }}
      screenLayout={({ route, navigation, children }) => {
        // True just for the tab in front, and not for the first one. With index 2 the third tab
        // comes in, while the others, and the first tab at index 0, don't.
        const { routes, index } = navigation.getState();
        // The app starts with the first tab.
        const comesIn = index > 0 && routes[index]?.key === route.key;
        // The frame gets no animation from the navigator, so comesIn is what tells it that its tab
        // has just been chosen.
        return (
          <PageFrame name={route.name} animation="none" comesIn={comesIn}>
            {children}
          </PageFrame>
        );
      }}
      screenOptions={{
        ...NO_HEADER,
        // The other tabs lie below, and would shine through a page that fades in.
        sceneStyle: { backgroundColor: colors.paper },
        tabBarShowLabel: false,
        tabBarActiveTintColor: colors.mono800,
        tabBarInactiveTintColor: colors.mono400,
        tabBarStyle: styles.bar,
        // The bar never hides. It would spend the start on fading from visible to visible.
        tabBarVisibilityAnimationConfig: { show: { animation: 'timing', config: { duration: 0 } } },
      }}
    >
      <Tab.Screen
        name={NavigatorName.HOME_STACK}
        component={HomeStackNavigator}
        options={tab(ICONS.HOME, t('home.tabHome'))}
        listeners={{ tabPress: () => track(EventKey.HOME_TAP_PAGEVIEW) }}
      />
      <Tab.Screen
        name={NavigatorName.QNA_TAB}
        component={QnATabNavigator}
        options={tab(ICONS.LIST, t('home.tabQuestions'))}
      />
      {isKinlogRenewalAvailable || isLegacyKinlogTester ? (
        <Tab.Screen
          name={NavigatorName.CALENDAR_STACK}
          component={CalendarStackNavigator}
          options={tab(ICONS.KINLOG, t('home.tabKinlog'))}
          listeners={
            isKinlogRenewalAvailable ? { tabPress: () => trackKinlogVisit('KinlogTap') } : undefined
          }
        />
      ) : (
        <Tab.Screen
          name={ScreenName.DIARY_LIST_PAGE}
          component={DiaryListPage}
          options={tab(ICONS.DIARY, t('sp1101.diaryItem'))}
        />
      )}
      <Tab.Screen
        name={NavigatorName.SETTING_STACK}
        component={SettingStackNavigator}
        options={tab(ICONS.OUR_PAGE, t('kinlog.withUs'))}
        listeners={{ tabPress: () => track(EventKey.SETTING_TAP_PAGEVIEW) }}
      />
    </Tab.Navigator>
  );
}

/**
 * Gives a tab its icon and its label. The label is handed over for screen readers, since the bar
 * shows no text. The function is defined below the component, which works because it is called at
 * render time, when the module has been read to its end.
 */
const tab = (source: (typeof ICONS)['HOME'], label: string) => ({
  tabBarAccessibilityLabel: label,
  // The color comes from the navigator, mono800 for the chosen tab and mono400 for the rest. The
  // chosen icon also grows from 32 to 36.
  tabBarIcon: ({ focused, color }: { focused: boolean; color: string }) => (
    <Picture source={source} tintColor={color} style={focused ? styles.chosenIcon : styles.icon} />
  ),
});

/**
 * The bar has no background, border or shadow of its own, so that the paper TabBarComponent lays
 * behind it shows through.
 */
const styles = {
  bar: { backgroundColor: 'transparent', borderTopWidth: 0, elevation: 0 },
  icon: { width: 32, height: 32 },
  chosenIcon: { width: 36, height: 36 },
} as const;
