/*
 * Composes a mail by which support can identify a couple. `contactSupport` makes the subject,
 * picks the texts in the couple's language, waits for the policy block and hands all of it to
 * `sendEmail`, which joins the HTML parts and passes them to the platform's mail. When mail isn't
 * available, the error comes back through `errorCallback` and a dialog explains it.
 */
import { Platform } from 'react-native';
import { collectGraphemes } from 'unicode-segmenter/grapheme';
import { EXTERNAL_LINK, INQUIRY_EMAIL, LOCALE_CODE_NAMES } from '#/app/config/constants';
import { appVersionUtil } from '#/app/updates/appVersionUtil';
import { i18n, type LanguageCode } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import { device } from '#/platform/device';
import { openLink } from '#/platform/links';
import { mail, NOT_AVAILABLE } from '#/platform/mail';
import { getTimeZone } from '#/platform/timeZone';
import {
  MAIL_BODY_NOTICES,
  MAIL_BODY_PROMPTS,
  MAIL_PRIVACY_NOTICES,
  MAIL_SUBJECT_TITLES,
  type MailCategory,
} from './mailTexts';

const UNKNOWN = '???';
/**
 * Counted in UTF-16 units, as the length of a string is.
 */
const NAME_LENGTH = 4;

type Inquiry = {
  category: MailCategory;
  username: string;
  /** An ISO date-time. */
  userCreatedAt: string;
  coupleInfoLocale: LanguageCode;
  coupleCode: string;
  /** The support's mail box of the couple's language, unless another is given. */
  emailAddress?: string;
};

const HTML_SIGNS: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/**
 * One pass over the text, so the ampersand of an inserted entity isn't escaped again: R&B becomes
 * R&amp;B.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => HTML_SIGNS[sign] ?? sign);

/** As many whole letters as fit: the limit counts an emoji as two or more. */
const beginningOf = (name: string) => {
  let beginning = '';
  for (const letter of collectGraphemes(name)) {
    // Stops at the first letter that doesn't fit rather than cutting it. After "Ana", an emoji of
    // two units would make 5, so "Ana" is the result.
    if (beginning.length + letter.length > NAME_LENGTH) break;
    beginning += letter;
  }
  return beginning;
};

const makeSubject = ({ category, username, userCreatedAt, coupleInfoLocale }: Inquiry) => {
  const title = MAIL_SUBJECT_TITLES[category][coupleInfoLocale];
  const platform = Platform.OS === 'android' ? 'android' : 'ios';
  // Milliseconds and name stand together without a gap: one second after the Unix epoch and
  // "Annabel" give "1000Anna".
  const user = `${Date.parse(userCreatedAt)}${beginningOf(username)}`;
  return `${title} - [${coupleInfoLocale.toUpperCase()}] [${platform}] - ${user}`;
};

type BasicInfo = { username: string; coupleCode: string; locale: LanguageCode };

/** The block by which support finds the couple, the phone and the app. */
export const makePolicyHtml = async ({ username, coupleCode, locale }: BasicInfo) => {
  // Only null or undefined falls back to the device's version.
  const version = (await appVersionUtil.getAppVersionWithOta()) ?? device.appVersion;
  return [
    `===${i18n.t('mail.body')}===`,
    '<br /><br />===Basic\n    Information===<br /><br />',
    `Couple Code: ${escapeHtml(coupleCode) || UNKNOWN}`,
    `<br />Language: ${LOCALE_CODE_NAMES[locale]}`,
    `<br />Timezone: ${getTimeZone()}`,
    `<br />User: ${escapeHtml(username) || UNKNOWN}`,
    `<br />Model:\n    ${escapeHtml(device.model)}`,
    `<br />System: ${device.systemName}`,
    `<br />OSVer: ${device.systemVersion}`,
    `<br />Ver:\n    ${escapeHtml(version)}`,
    `<br />Build Number: ${device.buildNumber}`,
    `<br /><br />${MAIL_PRIVACY_NOTICES[locale]}`,
  ].join('');
};

type Letter = {
  title: string;
  email: string;
  /** HTML, one below the other. */
  templates: string[];
  errorCallback?: (error: Error) => void;
};

/**
 * A failed compose doesn't reject: the error goes to `errorCallback`, and a caller that gives none
 * doesn't hear of it.
 */
const sendEmail = async ({ title, email, templates, errorCallback }: Letter) => {
  try {
    // Empty parts are dropped first, so they leave no extra line break.
    const html = templates.filter(Boolean).join('<br />');
    await mail.compose({ recipient: email, subject: title, html });
  } catch (error) {
    errorCallback?.(error as Error);
  }
};

const explainMissingMail = (language: LanguageCode) => {
  const chat = {
    text: i18n.t('sp0701.askExternalWay'),
    onPress: () => openLink(EXTERNAL_LINK.KAKAOCHAT_LINK),
  };
  // The chat is offered in Korean only; other languages get just the cancel button.
  Alert.alert(i18n.t('user.noEmailTitle'), i18n.t('user.noEmailBody'), [
    ...(language === 'ko' ? [chat] : []),
    { text: i18n.t('common.cancel'), style: 'cancel' },
  ]);
};

const contactSupport = async (inquiry: Inquiry) => {
  const { category, username, coupleCode, coupleInfoLocale: locale } = inquiry;
  // The default steps in for undefined only; an empty address goes on to common.email below.
  const { emailAddress = INQUIRY_EMAIL[locale] } = inquiry;
  await sendEmail({
    title: makeSubject(inquiry),
    email: emailAddress || i18n.t('common.email'),
    templates: [
      MAIL_BODY_PROMPTS[category][locale],
      MAIL_BODY_NOTICES[category][locale],
      await makePolicyHtml({ username, coupleCode, locale }),
    ],
    errorCallback(error) {
      // Failures other than missing mail open no dialog.
      if (error.message === NOT_AVAILABLE) explainMissingMail(locale);
    },
  });
};

export const supportMail = { contactSupport, sendEmail };
