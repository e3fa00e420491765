import { ANSWER_LIMITS } from '#/rules';
import { getOpeningLimit, getTextLimits } from './answerLimits';
import { countLetters, cutToLetters, normalizeAnswer } from './answerText';

const draft = { text: 'Half a thought', emotion: 'KISS' } as const;

test.each([
  ['en', 'latin'],
  ['fr', 'latin'],
  ['ko', 'others'],
  ['tw', 'others'],
  [undefined, 'others'],
] as const)('a couple writing %s has the limits of %s', (coupleLocale, script) => {
  expect(getTextLimits(coupleLocale)).toEqual(ANSWER_LIMITS[script]);
});

const { basicAnswerLimit, rewardAnswerLimit, premiumAnswerLimit } = ANSWER_LIMITS.others;
const long = 'ㄱ'.repeat(basicAnswerLimit + 1);
test.each([
  { name: 'a new answer', textLimit: basicAnswerLimit, isRewardOffered: true },
  {
    name: 'a gold couple',
    isPremiumCouple: true,
    textLimit: premiumAnswerLimit,
    isRewardOffered: false,
  },
  {
    name: 'a long saved answer',
    savedAnswer: long,
    textLimit: rewardAnswerLimit,
    isRewardOffered: false,
  },
  {
    name: 'a long draft',
    draft: { ...draft, text: long },
    textLimit: basicAnswerLimit,
    isRewardOffered: true,
  },
  {
    name: 'a long draft after an ad',
    draft: { ...draft, text: long, hasWatchedAd: true },
    textLimit: rewardAnswerLimit,
    isRewardOffered: false,
  },
  {
    name: 'a short draft after an ad',
    draft: { ...draft, hasWatchedAd: true },
    textLimit: basicAnswerLimit,
    isRewardOffered: true,
  },
])('$name opens with $textLimit letters', ({ name, textLimit, isRewardOffered, ...input }) => {
  expect(getOpeningLimit({ coupleLocale: 'ko', isPremiumCouple: false, ...input })).toEqual({
    textLimit,
    isRewardOffered,
  });
});

test('letters are counted and cut as people see them', () => {
  const families = '👨‍👩‍👧‍👦'.repeat(10);
  expect(countLetters(families)).toBe(10);
  expect(cutToLetters(`${families}e\u0301!`, 11)).toBe(`${families}e\u0301`);
});

test('blank lines and outer white space are not sent, indentation is', () => {
  expect(normalizeAnswer('\u3000\n a\n\n  \n  b \n\n')).toBe('a\n  b');
});
