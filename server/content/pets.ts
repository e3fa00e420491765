import de from '../../src/locales/de/evolve.ts';
import en from '../../src/locales/en/evolve.ts';
import es from '../../src/locales/es/evolve.ts';
import fr from '../../src/locales/fr/evolve.ts';
import ja from '../../src/locales/ja/evolve.ts';
import ko from '../../src/locales/ko/evolve.ts';
import tw from '../../src/locales/tw/evolve.ts';
import type { Language } from '../domains/caller.ts';

/** The egg begins without having reached anything, and the last levels wait for nothing. */
type LevelTexts = { currentTitle?: string; upgradeTitle?: string; upgradeMessage?: string };

/** By the pet's kind and level. The app says the same, from the same lines. */
export const petTexts: Record<Language, Record<keyof typeof en, Record<number, LevelTexts>>> = {
  en,
  es,
  de,
  fr,
  ko,
  ja,
  tw,
};

/** What the pet is called, as in the app. */
export const petNames: Record<Language, { unnamed: string; named: string }> = {
  en: { unnamed: 'Nubbit', named: '{petName}Nub' },
  ko: { unnamed: '너빗', named: '{petName}넙' },
  ja: { unnamed: 'ナビット', named: '{petName}ナブ' },
  tw: { unnamed: '納比', named: '{petName}納比' },
  es: { unnamed: 'Nubbit', named: '{petName}Nub' },
  de: { unnamed: 'Nubbit', named: '{petName}Nub' },
  fr: { unnamed: 'Nubbit', named: '{petName}Nub' },
};
