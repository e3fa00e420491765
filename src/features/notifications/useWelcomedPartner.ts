import { useTranslation } from 'react-i18next';
import { errorUtils } from '../../app/errors/errorUtils';
import { closeConnectingPages } from '../../app/routes/openPages';
import { useAppInit } from '../../app/session/useAppInit';
import { Alert } from '../../platform/alert';
import { updates } from '../../platform/updates';

/** Time to read who has come. */
const CLOSE_AFTER_MS = 2_000;

/** A partner who has connected makes another couple of the two: all is loaded anew, and nobody waits any more. */
export const useWelcomedPartner = () => {
  const { t } = useTranslation();
  const { appInit } = useAppInit();
  return async () => {
    try {
      await appInit();
      setTimeout(closeConnectingPages, CLOSE_AFTER_MS);
    } catch (error) {
      errorUtils.capture({ error, message: 'appInit after the push message CONNECT_COUPLE' });
      Alert.alert(t('errors.undefinedError'), '', [
        { text: t('common.confirm'), onPress: updates.restart },
      ]);
    }
  };
};
