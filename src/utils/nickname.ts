import { countGraphemes } from 'unicode-segmenter/grapheme';
import { hasVisibleLetter } from './hasVisibleLetter';

/** Too long, or with a blank before it. Letters count as people see them. */
export const isNicknameWrong = (text: string, limit: number) =>
  /^\s/.test(text) || countGraphemes(text) > limit;

export const isNicknameReady = (text: string, limit: number) =>
  hasVisibleLetter(text) && !isNicknameWrong(text, limit);
