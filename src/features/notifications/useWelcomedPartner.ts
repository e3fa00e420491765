import { useTranslation } from 'react-i18next';
import { errorUtils } from '../../app/errors/errorUtils';
import { resetToHome } from '../../app/navigation/resetToHome';
import { useAppInit } from '../../app/session/useAppInit';
import { Alert } from '../../platform/alert';
import { updates } from '../../platform/updates';

const RESET_AFTER_MS = 2_000;

/** A partner who has connected makes another couple of the two: all is loaded anew, and home shows them both. */
export const useWelcomedPartner = () => {
  const { t } = useTranslation();
  const { appInit } = useAppInit();
  return async () => {
    try {
      await appInit();
      setTimeout(resetToHome, RESET_AFTER_MS);
    } catch (error) {
      errorUtils.capture({ error, message: 'appInit after the push message CONNECT_COUPLE' });
      Alert.alert(t('errors.undefinedError'), '', [
        { text: t('common.confirm'), onPress: updates.restart },
      ]);
    }
  };
};
