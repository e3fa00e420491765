import { countGraphemes } from 'unicode-segmenter/grapheme';

/** Too long, or with a blank before it. Letters count as people see them. */
export const isNicknameWrong = (text: string, limit: number) =>
  /^\s/.test(text) || countGraphemes(text) > limit;

export const isNicknameReady = (text: string, limit: number) =>
  text.trim() !== '' && !isNicknameWrong(text, limit);
