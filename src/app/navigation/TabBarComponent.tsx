/*
 * Draws the tab bar over a paper picture, adds a banner below it for couples without gold, and
 * logs which tab is in sight. The bar itself is the library's own, with its props passed through;
 * the paper is visible because MainTabNavigator makes that bar transparent.
 */
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AdmobBanner } from '#/app/ads/AdmobBanner';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { googleAnalytics } from '#/platform/analytics';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

const isAndroid = Platform.OS === 'android';

/**
 * The page name logged for each tab. It is fixed per tab, so the calendar tab counts as MONTH_PAGE
 * whatever page its stack shows. A tab missing here is logged under its route name.
 */
const SHOWN_PAGE: Record<string, string> = {
  [NavigatorName.HOME_STACK]: ScreenName.HOME_PAGE,
  [NavigatorName.QNA_TAB]: ScreenName.QNA_LIST_PAGE,
  [NavigatorName.CALENDAR_STACK]: ScreenName.MONTH_PAGE,
  [ScreenName.DIARY_LIST_PAGE]: ScreenName.DIARY_LIST_PAGE,
  [NavigatorName.SETTING_STACK]: ScreenName.COUPLE_PROFILE_PAGE,
};

/** The tabs on paper, and a banner ad under them for couples without gold. */
export function TabBarComponent(props: BottomTabBarProps) {
  const { colors } = usePairloTheme().theme.main;
  const { bottom } = useSafeAreaInsets();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);

  const isInView = useIsFocused();
  const shownTab = props.state.routes[props.state.index]?.name ?? '';
  // Logs when the chosen tab changes, and again when the tabs regain focus, for instance after a
  // full-screen page above them has closed. While the tabs are out of focus nothing is logged.
  useEffect(() => {
    if (isInView)
      googleAnalytics.logEvent(ANALYTICS.main_tabNavigator_press, {
        title: SHOWN_PAGE[shownTab] ?? shownTab,
      });
  }, [isInView, shownTab]);

  // The paper comes before the bar, so the bar is drawn on top of it. The banner's padding takes
  // the bottom inset, which MainTabNavigator leaves out of the bar when there is no gold; Android
  // gets 0 here.
  return (
    <>
      <View role="navigation" style={[styles.bar, { borderTopColor: colors.mono200 }]}>
        <Picture
          source={isAndroid ? IMAGES.BACKGROUND_ANDROID : IMAGES.BACKGROUND}
          resizeMode={isAndroid ? 'cover' : 'repeat'}
          style={styles.paper}
        />
        <BottomTabBar {...props} />
      </View>
      {!isPremiumCouple && (
        <View style={{ backgroundColor: colors.mono100, paddingBottom: isAndroid ? 0 : bottom }}>
          <AdmobBanner />
        </View>
      )}
    </>
  );
}

/**
 * The paper is taken out of the layout, so the height follows the bar and is at least 54.
 */
const styles = {
  bar: { minHeight: 54, borderTopWidth: 1, justifyContent: 'center' },
  paper: { position: 'absolute', width: '100%', height: '100%' },
} as const;
