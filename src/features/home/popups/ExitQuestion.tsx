/*
 * Catches "back" while the home page is focused and unlocked, and asks before leaving. Android
 * couples without premium get the question in AdModal, which this component opens through its own
 * state; the others get a plain alert. Both ways end in leaveApp on a yes, and a no leaves the
 * page as it was.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { useLockStore } from '#/app/lock/useLockStore';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { Alert } from '#/platform/alert';
import { leaveApp, useBack } from '#/platform/backButton';
import { AdModal } from './AdModal';

/** From the home page, "back" leads out of the app, so it asks first. */
export function ExitQuestion() {
  const { t } = useTranslation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const [isAdVisible, setIsAdVisible] = useState(false);

  // It comes later than the lock, whose "back" does nothing.
  const isLocked = useLockStore((state) => state.isLock);
  const ask = () => {
    if (Platform.OS === 'android' && !isPremiumCouple) setIsAdVisible(true);
    else
      Alert.alert(t('quit.quitAlertTitle'), t('quit.quitAlertBody'), [
        { text: t('quit.quitAlertCancel'), style: 'cancel' },
        { text: t('quit.quitAlertConfirm'), onPress: leaveApp },
      ]);
  };
  useBack(useIsFocused() && !isLocked, ask, { isForwardFree: true });

  return (
    <AdModal
      isVisible={isAdVisible}
      title={t('quit.quitAlertBody')}
      cancelText={t('quit.quitAlertCancel')}
      confirmText={t('quit.quitAlertConfirm')}
      onCancel={() => setIsAdVisible(false)}
      onConfirm={() => {
        // Closed before leaving, so that the question doesn't still lie over the page if the app
        // comes back with its state kept.
        setIsAdVisible(false);
        leaveApp();
      }}
    />
  );
}
