import { LATIN_LANGUAGES } from '#/locales/i18n';
import { countLetters } from './answerText';
import type { TempQnaAnswer } from './tempQnaAnswerUtil';

export const getTextLimits = (coupleLocale?: string) =>
  LATIN_LANGUAGES.some((language) => language === coupleLocale)
    ? { basicAnswerLimit: 200, rewardAnswerLimit: 400, premiumAnswerLimit: 600 }
    : { basicAnswerLimit: 100, rewardAnswerLimit: 200, premiumAnswerLimit: 500 };

type OpeningInput = {
  coupleLocale?: string;
  isPremiumCouple: boolean;
  savedAnswer?: string;
  draft?: TempQnaAnswer;
};

/** A limit raised by an ad lasts for the visit; later only a text that already needs it brings it back. */
export const getOpeningLimit = ({
  coupleLocale,
  isPremiumCouple,
  savedAnswer = '',
  draft,
}: OpeningInput) => {
  const limits = getTextLimits(coupleLocale);
  const isLong = (text: string) => countLetters(text) > limits.basicAnswerLimit;
  const isRaised = isLong(savedAnswer) || (draft?.hasWatchedAd === true && isLong(draft.text));

  if (isPremiumCouple) return { textLimit: limits.premiumAnswerLimit, isRewardOffered: false };
  if (isRaised) return { textLimit: limits.rewardAnswerLimit, isRewardOffered: false };
  return { textLimit: limits.basicAnswerLimit, isRewardOffered: true };
};
