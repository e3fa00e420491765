/*
 * Chooses the two lines of text under the pet from a snapshot of facts, with the status as the
 * first criterion. The main line follows from the status, with the couple's status, the question,
 * the pet or the day's descriptions filling in where a case needs them. The second line is worked
 * out separately and may be undefined. No state is kept, but 'canAttend' draws at random, so equal
 * facts can give different text on each call.
 */
import { i18n } from '#/locales/i18n';
import type { AnswerStatus } from '#/operations/qna/questionModel';
import { stringUtil } from '#/utils/stringUtil';
import type { HomeStatus } from './homeStatusRules';

export type TextFacts = {
  status: HomeStatus;
  questionText: string;
  questionAnswerState: AnswerStatus;
  coupleStatus: 'BEFORE_CONNECT' | 'CONNECTED' | 'PARTNER_LEFT';
  petNumber: string;
  petLevel: number;
  /** What the pet may say about the day's pebbles. */
  bottomBoxDescriptions: readonly string[];
};

/**
 * There is no default branch: a status added to HomeStatus without a case here would give
 * undefined.
 */
const getText = (facts: TextFacts) => {
  switch (facts.status) {
    case 'completeQuestion':
      return i18n.t('sp0307.waitingQuestion');
    case 'newQuestion':
      return i18n.t('sp0307.questionAlived');
    case 'needConnect':
      return facts.coupleStatus === 'PARTNER_LEFT'
        ? i18n.t('connectUser.disconnected')
        : i18n.t('connectUser.bottomDesc');
    case 'celebrateConnection':
      return i18n.t('welcome.bottomDesc');
    case 'needPairloTime':
      return i18n.t('pairloTime.bottomDesc');
    case 'canAttend':
      // An empty list may leave nothing to draw; the fallback keeps the result a string.
      return stringUtil.getRandomDescription(facts.bottomBoxDescriptions) ?? '';
    case 'canEvolution':
      // Fetched when a pet evolves; until then it says nothing.
      return i18n.t(`evolve:${facts.petNumber}.${facts.petLevel}.currentTitle`, {
        defaultValue: '',
      });
    case 'showQuestion':
      return facts.questionText;
  }
};

/**
 * Order matters: the first three checks settle their statuses before the partner's answer is
 * looked at. With 'canAttend' and 'ONLY_PARTNER' the request for an answer appears, while
 * 'canEvolution' with the same answer state shows nothing.
 */
const getSubText = ({ status, questionAnswerState }: TextFacts) => {
  if (status === 'needPairloTime') return i18n.t('pairloTime.additionalText');
  if (status === 'newQuestion') return i18n.t('dormant.unlockSubtext');
  if (status === 'celebrateConnection' || status === 'canEvolution') return undefined;
  return questionAnswerState === 'ONLY_PARTNER' ? i18n.t('sp0307.requestAnswer') : undefined;
};

/** What there is to do next, in the pet's words. */
export const textBelowPet = (facts: TextFacts) => ({
  text: getText(facts),
  subText: getSubText(facts),
});
