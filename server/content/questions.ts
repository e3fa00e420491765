/*
 * Gathers the questions of all languages by topic, with the English file deciding which topics
 * exist.
 */
import type { Language } from '../domains/caller.ts';
import de from './questions/de.ts';
import en from './questions/en.ts';
import es from './questions/es.ts';
import fr from './questions/fr.ts';
import ja from './questions/ja.ts';
import ko from './questions/ko.ts';
import tw from './questions/tw.ts';

export type Topic = keyof typeof en;

/**
 * Object.keys is typed as plain strings, hence the cast.
 */
export const topics = Object.keys(en) as Topic[];
/**
 * A topic that a translation lacks fails the type check here.
 */
export const questionTexts: Record<Language, Record<Topic, string>> = {
  en,
  es,
  de,
  fr,
  ko,
  ja,
  tw,
};
