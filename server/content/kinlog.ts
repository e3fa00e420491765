/*
 * Holds the titles of the anniversaries and the words that stand in for a photo, in seven
 * languages. `{count}` is a slot for a number and has to survive translation. The texts name
 * Nubbit outright and have no slot for a name that the couple chose.
 */
import type { Language } from '../domains/caller.ts';

/**
 * Every language needs all five titles, or the type check fails.
 */
type Words = {
  firstDay: string;
  petsDay: string;
  /**
   * `{count}` is in days, so 200 gives "200 days together".
   */
  hundreds: string;
  /**
   * Kept apart from `years`, whose plural would read "1 years together".
   */
  oneYear: string;
  /**
   * `{count}` is in years, so 2 gives "2 years together".
   */
  years: string;
};

/** The titles of the days that the server puts into every Kinlog. */
export const anniversaryTexts: Record<Language, Words> = {
  en: {
    firstDay: 'Our first day',
    petsDay: 'The day we met Nubbit',
    hundreds: '{count} days together',
    oneYear: 'One year together',
    years: '{count} years together',
  },
  ko: {
    firstDay: '우리의 첫날',
    petsDay: '너빗을 만난 날',
    hundreds: '함께한 지 {count}일',
    oneYear: '함께한 지 1년',
    years: '함께한 지 {count}년',
  },
  ja: {
    firstDay: 'ふたりのはじまりの日',
    petsDay: 'ナビットに出会った日',
    hundreds: 'ふたりの{count}日記念日',
    oneYear: 'ふたりの1周年',
    years: 'ふたりの{count}周年',
  },
  tw: {
    firstDay: '我們的第一天',
    petsDay: '遇見納比的那一天',
    hundreds: '在一起{count}天',
    oneYear: '在一起1週年',
    years: '在一起{count}週年',
  },
  es: {
    firstDay: 'Nuestro primer día',
    petsDay: 'El día que conocimos a Nubbit',
    hundreds: 'Llevamos {count} días',
    oneYear: 'Llevamos un año',
    years: 'Llevamos {count} años',
  },
  de: {
    firstDay: 'Unser erster Tag',
    petsDay: 'Der Tag, an dem Nubbit zu uns kam',
    hundreds: '{count} Tage zusammen',
    oneYear: 'Ein Jahr zusammen',
    years: '{count} Jahre zusammen',
  },
  fr: {
    firstDay: 'Notre premier jour',
    petsDay: 'Le jour où Nubbit est arrivé',
    hundreds: '{count} jours ensemble',
    oneYear: 'Un an ensemble',
    years: '{count} ans ensemble',
  },
};

/** Stands for a photo where messages and reminders name an entry. */
export const photoTexts: Record<Language, string> = {
  en: '📷 A photo',
  ko: '📷 사진',
  ja: '📷 写真',
  tw: '📷 照片',
  es: '📷 Una foto',
  de: '📷 Ein Foto',
  fr: '📷 Une photo',
};
