import { collectGraphemes, countGraphemes } from 'unicode-segmenter/grapheme';
import { hasVisibleLetter } from '#/utils/hasVisibleLetter';

/** As people count: a joined emoji or a letter with its accents is one. */
export const countLetters = countGraphemes;

export const cutToLetters = (text: string, limit: number) =>
  collectGraphemes(text).slice(0, limit).join('');

/** What is sent and kept: no white space around it and no blank lines in it. */
export const normalizeAnswer = (text: string) =>
  hasVisibleLetter(text) ? text.trim().replace(/\n\s*\n/g, '\n') : '';
