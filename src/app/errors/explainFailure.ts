import { i18n, type TextKey } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import { errorUtils } from './errorUtils';
import type { GraphQLCustomError } from './PairloErrorCode';

const tell = (text: TextKey) => Alert.alert(i18n.t('errors.oops'), i18n.t(text));
const askForPatience = () => tell('errors.bookmarkNetworkIssueTitle');

/** Handles a failed request: tells of a lost connection or a fault of the server; `onRefusal` has the rest. */
export const explainFailure = (onRefusal: (refusal: GraphQLCustomError) => void = askForPatience) =>
  errorUtils.handleCustomError((failure) => {
    if (!failure.isCustomError) tell('trouble.noConnection');
    else if (failure.error.errorCode === 'CE0001') askForPatience();
    else onRefusal(failure.error);
  });
