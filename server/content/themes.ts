import type { FURNITURE_PRICES } from '../../src/rules.ts';
import type { Language } from '../domains/caller.ts';
import de from './themes/de.ts';
import en from './themes/en.ts';
import es from './themes/es.ts';
import fr from './themes/fr.ts';
import ja from './themes/ja.ts';
import ko from './themes/ko.ts';
import tw from './themes/tw.ts';

export type Place = keyof typeof FURNITURE_PRICES;

export type ThemeName = keyof typeof en;

type ThemeTexts = {
  [Name in ThemeName]: {
    title: string;
    story: string;
    objets: Record<keyof (typeof en)[Name]['objets'], string[]>;
  };
};
export const themeTexts: Record<Language, ThemeTexts> = { en, es, de, fr, ko, ja, tw };

/** These are sold in every other month, in turns. */
export const limitedThemes: Partial<
  Record<ThemeName, { eventType: string; isSoldInEvenMonths: boolean }>
> = {
  sea: { eventType: 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD', isSoldInEvenMonths: true },
  tram: { eventType: 'LIMITED', isSoldInEvenMonths: false },
};

/** What stands in a new couple's room, from the theme `home`. The house lays a floor of its own. */
export const firstFurniture: Place[] = [
  'wallPaper',
  'leftWall',
  'rightWall',
  'carpet',
  'leftBackSmall',
  'rightBackSmall',
];
