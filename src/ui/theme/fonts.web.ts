import { useLayoutEffect } from 'react';
import type { LanguageCode } from '#/locales/i18n';

/** The page itself brings the Latin letters of all fonts. */
const OWN_SCRIPT: LanguageCode[] = ['ko', 'ja', 'tw'];

/** The page's own style sheets bring them. */
export const fontsReady = Promise.resolve();

/** Names a script's fonts in slices; the browser fetches those it shows. */
export const loadFonts = (language: LanguageCode) => {
  const id = `fonts-${language}`;
  if (!OWN_SCRIPT.includes(language) || document.getElementById(id)) return;
  const sheet = document.createElement('link');
  sheet.id = id;
  sheet.rel = 'stylesheet';
  sheet.href = `/fonts/${language}.css`;
  document.head.append(sheet);
};

/** For the language in which the whole app speaks. */
export const useFonts = (language: LanguageCode) => {
  useLayoutEffect(() => {
    document.documentElement.lang = language === 'tw' ? 'zh-Hant' : language;
    loadFonts(language);
  }, [language]);
};
