import type { Language } from '../../domains/membership.ts';
import { en } from './en.ts';

/** "<>" marks a line break. The egg begins without having reached anything, and the last levels wait for nothing. */
type LevelTexts = { currentTitle?: string; upgradeTitle?: string; upgradeMessage?: string };

/** By the pet's kind and level. */
export type PetTexts = Record<'CE' | 'CA' | 'CB' | 'CO' | 'CAB', Record<number, LevelTexts>>;

const texts: Partial<Record<Language, PetTexts>> = { en };

export const petTexts = (language: Language) => texts[language] ?? en;
