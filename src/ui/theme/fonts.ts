import type { LanguageCode } from '../../locales/i18n';

/** A phone build carries its fonts in the app itself, under the family names of the text styles. */
export const loadFonts = (_language: LanguageCode) => {};
export const useFonts = loadFonts;
