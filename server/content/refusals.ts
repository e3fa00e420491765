import type { Language } from '../domains/caller.ts';

/** Refusals that the app shows as they come, in the couple's language. */
export const refusals = {
  tooFewPebbles: {
    en: 'You have too few pebbles.',
    ko: '조약돌이 모자라요.',
    ja: '小石が足りません。',
    tw: '小石頭不夠。',
    es: 'Faltan piedrecitas.',
    de: 'Dafür reichen die Kiesel nicht.',
    fr: 'Il n’y a pas assez de galets.',
  },
  fullDiary: {
    en: 'Nubbit’s diary is full, and every page in it is unique.',
    ko: '너빗의 일기가 가득 찼어요. 이제 모든 페이지가 특별해요.',
    ja: 'ナビットの日記はもういっぱいです。どのページも特別になりました。',
    tw: '納比的日記寫滿了，每一頁都很特別。',
    es: 'El diario de Nubbit está lleno, y todas sus páginas son únicas.',
    de: 'Nubbits Tagebuch ist voll, und jede Seite darin ist einzigartig.',
    fr: 'Le journal de Nubbit est rempli, et chaque page est unique.',
  },
} satisfies Record<string, Record<Language, string>>;
