import { i18n } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import { onConnection } from '#/platform/connection';
import { updates } from '#/platform/updates';
import { errorUtils } from './errorUtils';

/** For a failure after which the app can't go on as it is. `message` names the place. */
export const offerRestart = (error: unknown, message: string) => {
  errorUtils.capture({ error, message });
  // A browser that can't reach the server would put its own error page in our place.
  const restart = () => onConnection(updates.restart);
  Alert.alert(i18n.t('errors.undefinedError'), '', [
    { text: i18n.t('common.confirm'), onPress: restart },
  ]);
};
