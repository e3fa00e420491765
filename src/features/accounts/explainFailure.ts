import { errorUtils } from '../../app/errors/errorUtils';
import { i18n, type TextKey } from '../../app/language/i18n';
import { Alert } from '../../platform/alert';

const tell = (text: TextKey) => Alert.alert(i18n.t('errors.oops'), i18n.t(text));
const askForPatience = () => tell('errors.bookmarkNetworkIssueTitle');

/** Handles a failed request: tells of a lost connection or a fault of the server; `onRefusal` has the rest. */
export const explainFailure = (onRefusal = askForPatience) =>
  errorUtils.handleCustomError((failure) => {
    if (!failure.isCustomError) tell('trouble.noConnection');
    else if (failure.error.errorCode === 'CE0001') askForPatience();
    else onRefusal();
  });
