import { LATIN_LANGUAGES } from '#/locales/i18n';
import { ANSWER_LIMITS } from '#/rules';
import { countLetters } from './answerText';
import type { TempQnaAnswer } from './tempQnaAnswerUtil';

export const getTextLimits = (coupleLocale?: string) =>
  LATIN_LANGUAGES.some((language) => language === coupleLocale)
    ? ANSWER_LIMITS.latin
    : ANSWER_LIMITS.others;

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
