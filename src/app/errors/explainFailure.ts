import { i18n, type TextKey } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import { errorUtils } from './errorUtils';
import { FaultyAnswerError, NoAnswerError, SessionEndedError } from './failures';
import type { PairloErrorCode } from './PairloErrorCode';

type Refusal = { errorCode?: PairloErrorCode; message?: string };
type Answer = (refusal: Refusal) => void;
/** What a page has to say itself to the server's refusals: to some of them, or to all. */
type OwnAnswers = Partial<Record<PairloErrorCode, Answer>> | Answer;

const REASONS: Partial<Record<PairloErrorCode, TextKey>> = {
  SP0001: 'shop.pebbleLack',
  SP0002: 'cashShop.notEnoughGem',
};

const tell = (text: TextKey) => Alert.alert(i18n.t('errors.oops'), i18n.t(text));
export const askForPatience = () => tell('errors.bookmarkNetworkIssueTitle');
export const tellGone = () => tell('trouble.gone');
export const tellFullStorage = () => tell('trouble.fullStorage');

const answerTo = (refusal: Refusal, own: OwnAnswers) => {
  const { errorCode } = refusal;
  const ownAnswer = typeof own === 'function' ? own : errorCode && own[errorCode];
  if (ownAnswer) ownAnswer(refusal);
  else if (errorCode && REASONS[errorCode]) tell(REASONS[errorCode]);
  else askForPatience();
};

/** Handles a failed request: tells the user what it was, and reports what is a fault of our own. */
export const explainFailure =
  (own: OwnAnswers = {}) =>
  (error: Error) => {
    if (error instanceof SessionEndedError) return;
    if (error instanceof NoAnswerError) {
      tell('trouble.noConnection');
      return;
    }
    if (error instanceof FaultyAnswerError) {
      answerTo({}, own);
      return;
    }
    errorUtils.handleCustomError((failure) => {
      if (failure.isCustomError) {
        answerTo(failure.error, own);
        return;
      }
      errorUtils.capture({ error, message: 'unexpected failure' });
      tell('errors.undefinedError');
    })(error);
  };
