import { useTranslation } from 'react-i18next';
import { analyticsHub } from '../../app/analytics/analyticsHub';
import { Airbridge } from '../../app/analytics/clients';
import { AirbridgeStandardEventKey } from '../../app/analytics/eventNames';
import { explainFailure } from '../../app/errors/explainFailure';
import { Alert } from '../../platform/alert';

export const useSignOutQuestion = (logout: () => Promise<void>) => {
  const { t } = useTranslation();

  const signOut = () => {
    const event = { key: AirbridgeStandardEventKey.USER_SIGNOUT };
    analyticsHub.track({ event, clients: [Airbridge] });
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
