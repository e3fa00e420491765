import { useLayoutEffect } from 'react';
import type { LanguageCode } from '../../app/language/i18n';

/** One sheet for each language names its fonts in slices; the browser fetches those it shows. */
export const loadFonts = (language: LanguageCode) => {
  const id = `fonts-${language}`;
  if (document.getElementById(id)) return;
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
