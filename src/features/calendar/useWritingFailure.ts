import { useTranslation } from 'react-i18next';
import { explainFailure } from '#/app/errors/explainFailure';
import { useIsConnected } from '#/app/session/useIsConnected';
import { Alert } from '#/platform/alert';

/** Handles what could not be newly written: the partner may have left since the page was opened. */
export const useWritingFailure = () => {
  const { t } = useTranslation();
  const isConnected = useIsConnected();
  const sayWhoIsMissing = () =>
    Alert.alert(t('kinlog.requirementTitle'), t('kinlog.requirementDesc'));
  return explainFailure(isConnected ? {} : { CF0001: sayWhoIsMissing });
};
