import type { Language } from '../../domains/membership.ts';
import { de } from './de.ts';
import { en } from './en.ts';
import { es } from './es.ts';
import { fr } from './fr.ts';
import { ja } from './ja.ts';
import { ko } from './ko.ts';
import { tw } from './tw.ts';

/** "<>" marks a line break. The egg begins without having reached anything, and the last levels wait for nothing. */
type LevelTexts = { currentTitle?: string; upgradeTitle?: string; upgradeMessage?: string };

/** By the pet's kind and level. */
export type PetTexts = Record<'CE' | 'CA' | 'CB' | 'CO' | 'CAB', Record<number, LevelTexts>>;

export const petTexts: Record<Language, PetTexts> = { en, es, de, fr, ko, ja, tw };
