/*
 * Holds everything an active user sees: a stack with the main tabs at the bottom, and beside it
 * the app lock and two helpers that load later. It also applies the couple's language and reloads
 * the phone's widgets when the app goes to the background.
 */
import { useAppState } from '#/app/hooks/useAppState';
import { AppLock } from '#/app/lock/AppLock';
import { usePassword } from '#/app/lock/PasswordProvider';
import { JoinLater } from '#/app/routes/JoinLater';
import { PageStack } from '#/app/routes/PageStack';
import { NavigatorName } from '#/app/routes/routeNames';
import { useCoupleLanguage } from '#/features/settings/useCoupleLanguage';
import { widgets } from '#/platform/widgets';
import { MainTabNavigator } from './MainTabNavigator';
import { trunkPages } from './trunkPages';

const pages = { [NavigatorName.MAIN_TAB]: { page: MainTabNavigator }, ...trunkPages };

const loadConsentCheck = async () =>
  (await import('#/features/consent/ConsentCheck')).SignedInConsentCheck;
const loadDiaryAd = async () =>
  (await import('#/features/kinlog/editor/KinlogInputDiaryAdsEffector'))
    .KinlogInputDiaryAdsEffector;

/** The signed-in app: the main tabs, and every full-screen page above them. */
export function TrunkStackNavigator() {
  const { isLock } = usePassword();
  useCoupleLanguage();
  useAppState({ onBackground: widgets.reloadAllWidgets });
  // The consent check mounts only while the app is unlocked, and locking unmounts it again. The
  // lock comes after the pages among the siblings, so it isn't part of the stack and stays
  // whichever page is open.
  return (
    <>
      <PageStack
        pages={pages}
        first={NavigatorName.MAIN_TAB}
        screenOptions={{ gestureEnabled: false, animation: 'slide_from_bottom' }}
      />
      <JoinLater load={loadDiaryAd} props={{}} />
      <AppLock />
      {!isLock && <JoinLater load={loadConsentCheck} props={{}} />}
    </>
  );
}
