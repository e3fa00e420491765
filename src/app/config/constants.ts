/*
 * Gathers values that the rest of the app reads as fixed: build flags, limits, links, support
 * addresses and product ids. They are worked out when the module loads, and where an EXPO_PUBLIC
 * variable with a default is unset, that default applies. Most links stand on SITE and come from
 * two helpers, one for a single page and one for a page per language. The second gives every
 * supported language an entry, if need be one that leads to the fallback language.
 */
import { FALLBACK_LNG, i18n, type LanguageCode, supportedLocaleCodes } from '#/locales/i18n';
import { SERVER } from '#/platform/server';
import { APP_ID, storeId } from '#/rules';

/** Internal builds can change the server they talk to. */
export const IS_INTERNAL_TEST = process.env.EXPO_PUBLIC_INTERNAL_TEST === 'true';

/** Nudges until a full-screen ad. */
export const MAX_FORK_COUNT = 10;

/** Answers to older questions are never followed by an ad. */
export const DEFAULT_DATE = { REWARD_AD_FROM: '2020-07-08' };

/**
 * The Record type makes the compiler ask for a name here as soon as a language code is added.
 */
export const LOCALE_CODE_NAMES: Record<LanguageCode, string> = {
  ko: 'Korean',
  en: 'English',
  ja: 'Japanese',
  tw: 'Taiwanese',
  es: 'Spanish',
  de: 'German',
  fr: 'French',
};

/** Couples of these languages had the first-generation Kinlog. */
export const KINLOG_SUPPORTED_LANGUAGES: readonly string[] = ['ko', 'en', 'ja'];

/**
 * The variable gives way only when it is unset, because of ??, while an empty SERVER also gives
 * way to the page's origin, because of ||. The location is read last, so a platform without one
 * needs either of the first two.
 */
const SITE = process.env.EXPO_PUBLIC_SITE ?? (SERVER || globalThis.location.origin);
/**
 * The name stands behind the #, which browsers don't send to the server, so the page itself has to
 * pick its text by it.
 */
const page = (name: string) => `${SITE}/website.html#${name}`;

/** A page by language, in English where a language has none of its own. */
const pages = (name: string, own: LanguageCode[]) =>
  Object.fromEntries(
    supportedLocaleCodes.map((code) => [
      code,
      page(`${name}.${own.includes(code) ? code : FALLBACK_LNG}`),
    ]),
  ) as Record<LanguageCode, string>;

export const STORE_LINK = {
  IOS: process.env.EXPO_PUBLIC_APP_STORE_URL ?? page('app-store'),
  ANDROID: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? page('play-store'),
};

/**
 * Entries written out by language, such as LOGIN_FAQ with ko alone, have nothing for the other
 * codes, so their readers need a fallback. Those made by pages can be read with any supported
 * code.
 */
export const EXTERNAL_LINK = {
  HOMEPAGE: `${SITE}/`,
  TERMS_URL: page('terms.en'),
  TERMS_URL_JA: page('terms.ja'),
  AGREEMENT_URL: page('privacy-agreement.en'),
  AGREEMENT_URL_JA: page('privacy-agreement.ja'),
  PRIVACY: page('privacy.en'),
  ANDROID_PACKAGE: APP_ID,
  IOS_BUNDLE: APP_ID,
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  INSTA_LINK: { ko: page('news.ko'), global: page('news.en') },
  TWITTER_LINK: page('news.ja'),
  KAKAOCHAT_LINK: page('chat.ko'),
  APP_STORE_URL: STORE_LINK.IOS,
  PLAY_STORE_URL: STORE_LINK.ANDROID,
  TUTORIAL: { ja: page('tutorial.ja') },
  REVIEW_FEEDBACK: pages('feedback', ['ko', 'ja']),
  LOGIN_FAQ: { ko: page('sign-in-help.ko') },
  RESTORE_FAQ: { ko: page('restore-help.ko') },
  PURCHASE_FAQ: {
    ko: page('purchase-help.ko'),
    en: page('purchase-help.en'),
    ja: page('purchase-help.ja'),
  },
  NOTICE: pages('notice', [...supportedLocaleCodes]),
  PET_MEAL_FAQ: pages('pet-meal-help', [...supportedLocaleCodes]),
};

/**
 * The second argument lists the languages with a page of their own. For es, FAQ leads to the
 * fallback's page, since es isn't in its list, while SUGGESTION leads to the Spanish one.
 */
export const USER_LINKS = {
  FAQ: pages('help', ['ko', 'ja', 'en', 'tw']),
  TRANSFER_ACCOUNT: pages('transfer-account', ['ko', 'ja', 'en', 'tw', 'es']),
  COUPLE_RESTORE: pages('restore-couple', ['ko', 'ja', 'en', 'tw', 'es']),
  SUGGESTION: pages('suggestion', ['ko', 'ja', 'en', 'tw', 'es']),
};

export const PET_SKIN_LINKS = {
  TUTORIAL: { ko: `${SITE}/petskin`, ja: `${SITE}/petskin/ja` },
};
export const PET_SNS_LINK = page('pet');
export const KINLOG_LINKS = { TUTORIAL: pages('kinlog-tutorial', ['ko', 'en', 'ja']) };
export const KINLOG_TUTORIAL_NOTION_URL = page('kinlog-guide');

const SUPPORT_MAIL = process.env.EXPO_PUBLIC_SUPPORT_MAIL ?? 'support@pairlo.example';
/**
 * Puts the language before the @: with ja, name@host becomes name.ja@host.
 */
const inLanguage = (code: LanguageCode) => SUPPORT_MAIL.replace('@', `.${code}@`);

export const INQUIRY_EMAIL: Record<LanguageCode, string> = {
  ko: inLanguage('ko'),
  en: inLanguage('en'),
  ja: inLanguage('ja'),
  tw: inLanguage('tw'),
  es: SUPPORT_MAIL,
  fr: SUPPORT_MAIL,
  de: SUPPORT_MAIL,
};

/** What an invitation link carries: HOMEPAGE, "invite" and the three parameters in this order. */
export const FIREBASE = {
  DYNAMIC_URI: `${SITE}/invite`,
  ANALYTICS_INVITE: 'app',
  INVITE_CONTENT: 'Couple Invite',
  PARAM_COUPLE_CODE: 'couplecode',
  PARAM_OPPONENTNAME: 'opponent',
  PARAM_DDAY: 'dday',
};
export const DEFAULT_VALUES = { THUMBNAIL: `${SITE}/invitation.png` };

export const RUBY_PRODUCT = {
  PACK_SMALL: storeId('gem_pack_small'),
  PACK_MEDIUM: storeId('gem_pack_medium'),
  PACK_LARGE: storeId('gem_pack_large'),
};

export const SHARE_OPTIONS = {
  // A getter, so that the title is translated each time it is read. A plain value would stay in
  // whatever language was set when this module loaded.
  get title() {
    return i18n.t('share.defaultTitle');
  },
  url: EXTERNAL_LINK.HOMEPAGE,
};
