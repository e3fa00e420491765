/*
 * Checks that an empty nickname is neither wrong nor ready, and that blanks and length decide the
 * rest.
 */
import { isNicknameReady, isNicknameWrong } from './nickname';

// The last text has exactly ten letters: three emoji, three Korean and four Latin.
test.each([
  { text: '', isWrong: false, isReady: false },
  { text: 'Minamouse1', isWrong: false, isReady: true },
  { text: 'Minamouse12', isWrong: true, isReady: false },
  { text: 'Minamouse1 ', isWrong: true, isReady: false },
  { text: ' Mina', isWrong: true, isReady: false },
  { text: '👨‍👩‍👧‍👦🇰🇷👍🏽한국어abcd', isWrong: false, isReady: true },
])('"$text"', ({ text, isWrong, isReady }) => {
  expect(isNicknameWrong(text, 10)).toBe(isWrong);
  expect(isNicknameReady(text, 10)).toBe(isReady);
});
