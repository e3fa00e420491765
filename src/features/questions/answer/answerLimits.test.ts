import { getOpeningLimit, getTextLimits } from './answerLimits';
import { countLetters, cutToLetters, normalizeAnswer } from './answerText';

const draft = { qnaId: 'mine', text: 'Half a thought', emotion: 'KISS' } as const;

test.each([
  ['en', [200, 400, 600]],
  ['fr', [200, 400, 600]],
  ['ko', [100, 200, 500]],
  ['tw', [100, 200, 500]],
  [undefined, [100, 200, 500]],
])('a couple writing %s has the limits %j', (coupleLocale, limits) => {
  expect(Object.values(getTextLimits(coupleLocale))).toEqual(limits);
});

const long = 'ㄱ'.repeat(101);
test.each([
  { name: 'a new answer', textLimit: 100, isRewardOffered: true },
  { name: 'a gold couple', isPremiumCouple: true, textLimit: 500, isRewardOffered: false },
  { name: 'a long saved answer', savedAnswer: long, textLimit: 200, isRewardOffered: false },
  { name: 'a long draft', draft: { ...draft, text: long }, textLimit: 100, isRewardOffered: true },
  {
    name: 'a long draft after an ad',
    draft: { ...draft, text: long, hasWatchedAd: true },
    textLimit: 200,
    isRewardOffered: false,
  },
  {
    name: 'a short draft after an ad',
    draft: { ...draft, hasWatchedAd: true },
    textLimit: 100,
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
