import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { widgets } from '../../platform/widgets';
import { useNewFeature } from '../flags/useNewFeature';
import { useAppState } from '../hooks/useAppState';
import {
  CoupleConnectPage,
  CoupleWelcomePage,
  InvitationPage,
  InvitationQnaPage,
  InviteAcceptPage,
  InvitePage,
  PairloTimePage,
  PetEvolvePage,
  QnaStackNavigator,
} from './branches';
import { MainTabNavigator } from './MainTabNavigator';
import { NO_HEADER } from './noHeader';
import { PageEntrance } from './PageEntrance';
import { PageToCome } from './PageToCome';
import { NavigatorName, ScreenName } from './routeNames';

const Stack = createNativeStackNavigator();

const PAGES_TO_COME = [
  ScreenName.OBJET_SHOP_PAGE,
  ScreenName.OBJET_PREVIEW_PAGE,
  ScreenName.OBJET_PURCHASE_PAGE,
  ScreenName.SHOP_PAGE,
  ScreenName.GOLD_PURCHASE_PAGE,
  ScreenName.MEMO_WRITE_PAGE,
  ScreenName.MEMO_CONFIRM_PAGE,
  ScreenName.COUPLE_MEMO_LIST_PAGE,
  ScreenName.COUPLE_MEMO_DETAIL_PAGE,
  ScreenName.DIARY_DRAW_PAGE,
  ScreenName.PET_REGISTRATION_PAGE,
  ScreenName.PET_SPACE_CUSTOM_PAGE,
  ScreenName.PET_SKIN_SHOP_PAGE,
  ScreenName.PET_SKIN_GACHA_PAGE,
  ScreenName.PET_SKIN_CUSTOM_PAGE,
  ScreenName.DIARY_LIST_PAGE,
  ScreenName.DIARY_DETAIL_PAGE,
  ScreenName.DIARY_DELIVERY_PAGE,
  ScreenName.COUPLE_DISCONNECT_PAGE,
  ScreenName.WEB_PAGE,
  ScreenName.WITHDRAWAL_PAGE,
  ScreenName.COUPLE_RESTORE_PAGE,
  ScreenName.USER_BIRTH_EDIT_PAGE,
  ScreenName.USER_BLOOD_EDIT_PAGE,
  ScreenName.USER_NICKNAME_EDIT_PAGE,
  ScreenName.COUPLE_START_DATE_EDIT_PAGE,
  ScreenName.REVIEW_PAGE,
  ScreenName.TIME_CAPSULE_DETAIL_PAGE,
  ScreenName.ITEM_STORAGE_PAGE,
  ScreenName.QNA_BOOKMARK_LIST_PAGE,
  ScreenName.QNA_BOOKMARK_SWIPE_LIST_PAGE,
];
const KINLOG_PAGES_TO_COME = [
  ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE,
  NavigatorName.KINLOG_INPUT_DIARY_STACK,
  ScreenName.KINLOG_TUTORIAL_PAGE,
  ScreenName.KINLOG_PHOTO_VIEWER_PAGE,
];

const FROM_THE_SIDE: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  gestureEnabled: true,
};

/** All others rise from below, and no swipe closes them. */
const OWN_WAYS: Partial<Record<string, NativeStackNavigationOptions>> = {
  [ScreenName.OBJET_SHOP_PAGE]: FROM_THE_SIDE,
  [ScreenName.OBJET_PREVIEW_PAGE]: { gestureEnabled: true },
  [ScreenName.SHOP_PAGE]: FROM_THE_SIDE,
  [ScreenName.PET_SPACE_CUSTOM_PAGE]: FROM_THE_SIDE,
  [ScreenName.PET_SKIN_SHOP_PAGE]: FROM_THE_SIDE,
  [ScreenName.PET_SKIN_CUSTOM_PAGE]: FROM_THE_SIDE,
  [ScreenName.QNA_BOOKMARK_LIST_PAGE]: FROM_THE_SIDE,
  [ScreenName.KINLOG_INPUT_PHOTO_LOADING_PAGE]: { animation: 'fade' },
  [ScreenName.KINLOG_PHOTO_VIEWER_PAGE]: { presentation: 'transparentModal' },
};

/** The signed-in app: the main tabs, and every full-screen page above them. */
export function TrunkStackNavigator() {
  const { isKinlogRenewalAvailable } = useNewFeature().newFeaturesAvailable;
  const pagesToCome = isKinlogRenewalAvailable
    ? [...PAGES_TO_COME, ...KINLOG_PAGES_TO_COME]
    : PAGES_TO_COME;
  useAppState({ onBackground: widgets.reloadAllWidgets });
  return (
    <Stack.Navigator
      screenOptions={{
        ...NO_HEADER,
        gestureEnabled: false,
        animation: 'slide_from_bottom',
      }}
    >
      <Stack.Screen name={NavigatorName.MAIN_TAB} component={MainTabNavigator} />
      <Stack.Group
        screenLayout={({ children, options }) => (
          <PageEntrance isFromTheSide={options.animation === 'slide_from_right'}>
            {children}
          </PageEntrance>
        )}
      >
        <Stack.Screen name={NavigatorName.QNA_STACK} component={QnaStackNavigator} />
        <Stack.Screen name={ScreenName.COUPLE_CONNECT_PAGE} component={CoupleConnectPage} />
        <Stack.Screen name={ScreenName.INVITE_PAGE} component={InvitePage} />
        <Stack.Screen name={ScreenName.INVITATION_PAGE} component={InvitationPage} />
        <Stack.Screen name={ScreenName.INVITE_ACCEPT_PAGE} component={InviteAcceptPage} />
        <Stack.Screen name={ScreenName.INVITATION_QNA_PAGE} component={InvitationQnaPage} />
        <Stack.Screen name={ScreenName.COUPLE_WELCOME_PAGE} component={CoupleWelcomePage} />
        <Stack.Screen name={ScreenName.PET_EVOLVE_PAGE} component={PetEvolvePage} />
        <Stack.Screen name={ScreenName.PAIRLO_TIME_PAGE} component={PairloTimePage} />
        {pagesToCome.map((name) => (
          <Stack.Screen key={name} name={name} component={PageToCome} options={OWN_WAYS[name]} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}
