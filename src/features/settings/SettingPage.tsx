/*
 * Builds the main settings page from a single array of entries, whose texts and handlers are
 * worked out anew on each render from stores and hooks. A row either changes something directly,
 * dispatches a stack action, or opens a component mounted below the list through its ref. Some
 * rows exist only on certain platforms or builds. Logging out has two ways in, the question and a
 * change of server, and both use the same function, whose progress drives the loading view.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { API_URLS, useDeploymentEnvStore } from '#/app/config/deploymentEnvironment';
import { EnvSelectionModal } from '#/app/config/EnvSelectionModal';
import { type PasswordAuthHandle, PasswordAuthOrganizer } from '#/app/lock/PasswordAuthOrganizer';
import { usePassword } from '#/app/lock/PasswordProvider';
import { useLockCode } from '#/app/lock/useLockCode';
import { NotiInciteBanner } from '#/app/notifications/NotiInciteBanner';
import { useNotificationPermission } from '#/app/notifications/useNotificationPermission';
import { ScreenName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useLogout } from '#/app/session/useLogout';
import { getTimeZone } from '#/platform/timeZone';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SettingList, type SettingListEntry } from '#/ui/rows/SettingList';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { BannerStrip } from '#/ui/views/BannerStrip';
import { onOrOff } from './onOrOff';
import { useHapticSwitch } from './useHapticSwitch';
import { useSignOutQuestion } from './useSignOutQuestion';
import { isTrackingAsked, useTrackingPermission } from './useTrackingPermission';

export function SettingPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  const [logout, isLoggingOut] = useLogout();
  // The function is handed over, not called: it runs only after the user has confirmed the
  // question.
  const askToSignOut = useSignOutQuestion(logout);
  const [isHapticOn, toggleHaptic] = useHapticSwitch();
  // The row has a press handler only while tracking is not granted, and then it leads to the
  // phone's settings. Once granted, it merely shows its state.
  const tracking = useTrackingPermission();
  // Starting from true keeps the banner away until a check has said otherwise, so users who have
  // granted the permission do not see it flash up. The notification page starts from false
  // instead.
  const notifications = useNotificationPermission({ initially: true });
  // Decides what the password row does: with a code it runs unlockForGood, without one it opens
  // the pad in its "new" mode.
  const [hasLockCode, removeLockCode] = useLockCode();
  const { setIsLock } = usePassword();
  const lockPad = useRef<PasswordAuthHandle>(null);
  const servers = useRef<{ show: () => void }>(null);

  // Korean law wants consent to marketing by day and by night, so there the app has a page of its own.
  const hasConsentPage = coupleLocale === 'ko' && getTimeZone() === 'Asia/Seoul';
  // Returns a handler instead of navigating at once. The action is created during rendering, but
  // it is dispatched only when the row is pressed.
  const open = (page: ReturnType<typeof push>) => () => navigation.dispatch(page);

  // The stored code and the lock state belong to different hooks, so both have to be changed
  // together.
  const unlockForGood = () => {
    removeLockCode();
    setIsLock(false);
  };

  // Optional rows are spread in from an array of one or none. When the condition fails, [] adds
  // nothing, so the list needs no filtering for empty entries.
  const items: SettingListEntry[] = [
    { type: 'section', title: t('settings.systemSection') },
    {
      title: t('settings.setPassword'),
      description: onOrOff(hasLockCode),
      onPress: hasLockCode ? unlockForGood : () => lockPad.current?.open(),
    },
    ...(isTrackingAsked
      ? [
          {
            title: t(tracking.isGranted ? 'settings.trackingOn' : 'settings.trackingOff'),
            description: onOrOff(tracking.isGranted),
            onPress: tracking.isGranted ? undefined : tracking.openSettings,
          },
        ]
      : []),
    {
      title: t('settings.setHaptic'),
      description: onOrOff(isHapticOn),
      onPress: toggleHaptic,
    },
    { title: t('settings.refreshSettings'), onPress: open(push(ScreenName.DATA_REFRESH_PAGE)) },
    { title: t('settings.changeLng'), onPress: open(push(ScreenName.LANGUAGE_PAGE)) },
    { type: 'section', title: t('settings.notificationSetting') },
    {
      title: t('settings.setAlarm'),
      description: hasConsentPage ? '' : onOrOff(notifications.isGranted),
      onPress: hasConsentPage
        ? open(push(ScreenName.NOTIFICATION_SETTING_PAGE))
        : notifications.openSettings,
    },
    { type: 'section', title: t('settings.personal') },
    {
      title: t('settings.coupleConnection'),
      onPress: open(push(ScreenName.COUPLE_CONNECTION_INFO_PAGE)),
    },
    { title: t('logout.title'), onPress: askToSignOut },
    ...(IS_INTERNAL_TEST
      ? [
          {
            title: `서버변환하기, 현재:${deploymentEnv}`,
            // The modal is rendered under the same IS_INTERNAL_TEST condition as this row, so the
            // ref has something to point at whenever the row can be pressed.
            onPress: () => servers.current?.show(),
          },
        ]
      : []),
  ];

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.SETTING}
        leftIcon={ICONS.BACK}
        onPressLeft={() => navigation.goBack()}
      />
      <SettingList
        coupleLocale={coupleLocale}
        items={items}
        contentContainerStyle={styles.roomForBanner}
      />
      {!notifications.isGranted && (
        <BannerStrip>
          <NotiInciteBanner
            text={t('noti.inciteBanner')}
            locale={coupleLocale}
            currentScreen="SettingPage"
            onPressBanner={notifications.openSettings}
          />
        </BannerStrip>
      )}
      <LoadingView visible={isLoggingOut} />
      <PasswordAuthOrganizer ref={lockPad} mode="new" />
      {IS_INTERNAL_TEST && <EnvSelectionModal ref={servers} onChangeEnv={logout} urls={API_URLS} />}
    </BackgroundImageView>
  );
}

/**
 * Applied whether or not the banner is showing, so the length of the list does not change when the
 * banner comes or goes.
 */
const styles = { roomForBanner: { paddingBottom: 80 } } as const;
