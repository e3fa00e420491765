/*
 * Returns a function that asks before logging out; cancelling or dismissing the alert changes
 * nothing.
 */
import { useTranslation } from 'react-i18next';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { Alert } from '#/platform/alert';

export const useSignOutQuestion = (logout: () => Promise<void>) => {
  const { t } = useTranslation();

  const signOut = () => {
    // Reported on confirmation, before the logout begins, so it is sent whether or not the logout
    // succeeds.
    trackAttribution(AirbridgeStandardEventKey.USER_SIGNOUT);
    logout().catch(explainFailure());
  };
  return () =>
    Alert.alert(
      t('logout.logoutTitle'),
      t('logout.logoutMessage'),
      [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('logout.title'), onPress: signOut },
      ],
      { cancelable: true },
    );
};
