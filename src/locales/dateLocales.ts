import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';

/** Month and weekday names for `format` of date-fns. Each language's own arrive with its texts. */
export const DATE_LOCALE_CODES: Record<string, Locale> = {
  ko: enUS,
  en: enUS,
  ja: enUS,
  tw: enUS,
  es: enUS,
  de: enUS,
  fr: enUS,
};
