import type { Locale } from 'date-fns';
import i18next, { type BackendModule, type ParseKeys, type ResourceLanguage } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { device } from '#/platform/device';
import { DATE_LOCALE_CODES } from './dateLocales';
import english from './en/table';

declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'main';
    resources: {
      main: typeof english;
      evolve: Record<string, Record<number, object>>;
      diary: Record<string, Record<string, { title: string; body: string; desc: string }>>;
    };
  }
}

/** A text's group and name. One that doesn't exist is no key. */
export type TextKey = ParseKeys;

export const supportedLocaleCodes = ['en', 'es', 'de', 'ko', 'ja', 'tw', 'fr'] as const;
export type LanguageCode = (typeof supportedLocaleCodes)[number];

export const LATIN_LANGUAGES: readonly string[] = ['en', 'es', 'de', 'fr'];
export const FALLBACK_LNG = 'en';

/** As the language picker lists them. "tw" is the app's own code for Traditional Chinese. */
export const languages: readonly { code: LanguageCode; name: string }[] = [
  { code: 'en', name: 'English' },
  { code: 'es', name: 'Español (Beta)' },
  { code: 'de', name: 'Deutsch (Beta)' },
  { code: 'fr', name: 'Français (Beta)' },
  { code: 'ko', name: '한국어' },
  { code: 'ja', name: '日本語' },
  { code: 'tw', name: '中文（繁體）' },
];

type Fetched<Value> = () => Promise<Value>;
type Table = Fetched<{ default: ResourceLanguage }>;

/** Each language's texts, in chunks of their own. English is there from the start, to stand in for the others. */
const tables: Partial<Record<string, Partial<Record<string, Table>>>> = {
  main: {
    ko: () => import('./ko/table'),
    ja: () => import('./ja/table'),
    tw: () => import('./tw/table'),
    es: () => import('./es/table'),
    de: () => import('./de/table'),
    fr: () => import('./fr/table'),
  },
  // What an evolving pet says. Pages that show it load this namespace first.
  evolve: {
    en: () => import('./en/evolve'),
    ko: () => import('./ko/evolve'),
    ja: () => import('./ja/evolve'),
    tw: () => import('./tw/evolve'),
    es: () => import('./es/evolve'),
    de: () => import('./de/evolve'),
    fr: () => import('./fr/evolve'),
  },
  diary: {
    en: () => import('./en/diary'),
    ko: () => import('./ko/diary'),
    ja: () => import('./ja/diary'),
    tw: () => import('./tw/diary'),
    es: () => import('./es/diary'),
    de: () => import('./de/diary'),
    fr: () => import('./fr/diary'),
  },
};

const dateLocales: Partial<Record<string, Fetched<Locale>>> = {
  ko: () => import('date-fns/locale/ko').then(({ ko }) => ko),
  ja: () => import('date-fns/locale/ja').then(({ ja }) => ja),
  tw: () => import('date-fns/locale/zh-TW').then(({ zhTW }) => zhTW),
  es: () => import('date-fns/locale/es').then(({ es }) => es),
  de: () => import('date-fns/locale/de').then(({ de }) => de),
  fr: () => import('date-fns/locale/fr').then(({ fr }) => fr),
};

const isSupported = (code: string): code is LanguageCode =>
  (supportedLocaleCodes as readonly string[]).includes(code);

/** The device's language, which may be one that the app has no texts for. */
export const systemLocale = device.languageCode === 'zh' ? 'tw' : device.languageCode;

/** Before signing in and after signing out. */
export const defaultLanguage: LanguageCode = isSupported(systemLocale)
  ? systemLocale
  : FALLBACK_LNG;

/** The app's language for a couple's `locale` as the server gives it. */
export const toLanguageCode = (locale: string | null | undefined): LanguageCode => {
  if (!locale) return defaultLanguage;
  const code = locale.toLowerCase();
  return isSupported(code) ? code : FALLBACK_LNG;
};

/** A language by the server's name for it. */
export const toLocale = (code: LanguageCode) => code.toUpperCase() as Uppercase<LanguageCode>;

const fetchedTables: BackendModule = {
  type: 'backend',
  init() {},
  read(code, namespace, callback) {
    const load = async () => {
      const [texts, dates] = await Promise.all([
        tables[namespace]?.[code]?.(),
        namespace === 'main' ? dateLocales[code]?.() : undefined,
      ]);
      if (dates) DATE_LOCALE_CODES[code] = dates;
      return texts;
    };
    load().then(
      (texts) => callback(null, texts?.default ?? {}),
      // True asks for another try.
      (error) => callback(error, true),
    );
  },
};

export const i18n = i18next.createInstance();

/** Settles once the texts of the device's language are there. */
export const languageReady = i18n
  .use(fetchedTables)
  .use(initReactI18next)
  .init({
    lng: systemLocale,
    fallbackLng: FALLBACK_LNG,
    ns: 'main',
    defaultNS: 'main',
    resources: { en: { main: english } },
    partialBundledLanguages: true,
    initAsync: false,
    interpolation: { escapeValue: false },
  });

/** "tw" names another language to the platform, and not every phone has plural rules. */
i18n.services.pluralResolver.getRule = (code: string) => ({
  select: (count: number) => (isSingular(code, count) ? 'one' : 'other'),
  resolvedOptions: () => ({ pluralCategories: ['one', 'other'] }),
});

const isSingular = (code: string, count: number) => {
  if (['ko', 'ja', 'tw'].includes(code)) return false;
  return code === 'fr' ? count >= 0 && count < 2 : count === 1;
};

/** Fetches the languages that didn't come with the start, so that a change of language is quick. */
export const prefetchLanguages = () => i18n.loadLanguages(supportedLocaleCodes);
