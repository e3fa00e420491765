import type { Language } from '../domains/caller.ts';

/** What is written on the picture. */
export const houseBannerTitles: Record<Language, string> = {
  en: 'Shall we redecorate?',
  es: '¡Hora de redecorar!',
  de: 'Mal alles umstellen?',
  fr: 'Et si on redécorait ?',
  ko: '우리 방을 꾸며 볼까요?',
  ja: 'そろそろ模様がえしない？',
  tw: '一起來佈置房間吧!',
};
