import { checkReviewable } from './checkReviewable';

const shared = { answerStatus: 'BOTH', coupleLocale: 'en', qnaNumber: 10 } as const;

test.each([
  ['from the tenth question on', shared, true],
  ['not before', { ...shared, qnaNumber: 9 }, false],
  ['any time later', { ...shared, qnaNumber: 300 }, true],
  ['Koreans at the eleventh', { ...shared, coupleLocale: 'ko', qnaNumber: 11 }, true],
  ['Koreans at no other', { ...shared, coupleLocale: 'ko', qnaNumber: 12 }, false],
  ['not while an answer is missing', { ...shared, answerStatus: 'ONLY_ME' }, false],
  ['never twice', { ...shared, storageItem: true }, false],
] as const)('%s', (_name, question, isReviewable) => {
  expect(checkReviewable(question)).toEqual({ isReviewable });
});
