/*
 * Gathers the wardrobes of all languages and adds what doesn't depend on language: limited sales
 * and tiers. Names and outfit ids are taken from the English file.
 */
import type { Language } from '../domains/caller.ts';
import de from './wardrobes/de.ts';
import en from './wardrobes/en.ts';
import es from './wardrobes/es.ts';
import fr from './wardrobes/fr.ts';
import ja from './wardrobes/ja.ts';
import ko from './wardrobes/ko.ts';
import tw from './wardrobes/tw.ts';

export type WardrobeName = keyof typeof en;

/**
 * Mapping over the names keeps each wardrobe's own outfit ids, so a German `weather` without
 * `swimRing` doesn't compile.
 */
type WardrobeTexts = {
  [Name in WardrobeName]: {
    title: string;
    description: string;
    outfits: Record<keyof (typeof en)[Name]['outfits'], string[]>;
  };
};
export const wardrobeTexts: Record<Language, WardrobeTexts> = { en, es, de, fr, ko, ja, tw };

/** Sold in every other month, for less. */
export const limitedWardrobes: Partial<
  Record<WardrobeName, { price: number; isSoldInEvenMonths: boolean }>
> = {
  weather: { price: 40, isSoldInEvenMonths: true },
};

/** Of the outfits in each wardrobe. */
export const tiers = ['B', 'B', 'A', 'S'] as const;
/**
 * B stands twice in the list but once in the union: 'B' | 'A' | 'S'.
 */
export type Tier = (typeof tiers)[number];
