/*
 * Contains the German texts for signing in and out, the first profile questions and the privacy
 * consent. They follow a new user from the introduction and choice of account to nickname,
 * birthday and the couple's start date. Nothing is calculated here; the account type used last
 * time is the only value filled in later.
 */
import type { signIn as english } from '#/locales/en/signIn';

/**
 * `prevLoginDescriptionClickable` consists of the placeholder alone. Filled with the same value as
 * `prevLogin`, it occurs word for word inside that sentence: "Google" is part of "Letztes Mal
 * warst du mit Google hier". Give both the same value. The consent popups differ by situation: the
 * `settings` pair warns of automatic sign-out, which applies to someone already using the app,
 * while the `landing` pair only explains how to go on. Words in square brackets, such as
 * [Einwilligen], name what to tap and must match the labels on screen. `dDayTitle` and
 * `editDDayTitle` share their wording but are separate keys, so edit both.
 */
export const signIn: typeof english = {
  logout: {
    title: 'Abmelden',
    logoutTitle: 'Abmelden?',
    logoutMessage: 'Möchtest du dich wirklich abmelden?',
  },
  social: {
    kakaotalk: 'KakaoTalk',
    kakaoLogin: 'Weiter mit Kakao',
    apple: 'Apple',
    appleLogin: 'Weiter mit Apple',
    google: 'Google',
    googleLogin: 'Weiter mit Google',
    facebook: 'Facebook',
    facebookLogin: 'Weiter mit Facebook',
    line: 'LINE',
    lineLogin: 'Weiter mit LINE',
  },
  sp0002: {
    firstBottom: 'Jeden Tag eine Frage für euch beide.\nAus euren Antworten wird eure Geschichte.',
    secondBottom: 'Nubbit lebt von euren Antworten\nund wächst, so wie ihr zwei.',
    thirdTop: 'Wollen wir?',
    thirdBottom:
      'Pobby hilft dir beim Anmelden\nund bringt euch zwei zusammen.\nDann lernst du Nubbit kennen.',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}}',
    prevLogin: 'Letztes Mal warst du mit {{account_type}} hier',
    prevLoginAlertTitle: 'Welches Konto ist deins?',
    prevLoginAlertBody:
      'Zu jeder Art der Anmeldung gehört ein eigenes Konto.\nNimm am besten dieselbe wie beim letzten Mal.',
  },
  sp0105: {
    terms: '(Pflicht) Nutzungsbedingungen',
    agreement: '(Pflicht) Datenschutzerklärung',
  },
  sp0106: {
    coupleLocaleDesc: 'Eine Sprache für euch beide',
  },
  sp0201: {
    inputPlaceholder: 'Dein Spitzname',
    title: 'Wie nennt dich dein Schatz?',
    description: 'Kosenamen sind ausdrücklich erlaubt.',
    inputError: 'Dafür brauchen wir noch deine Zustimmung.',
  },
  sp0203: {
    title: 'Wann hast du Geburtstag?',
    description: 'Den Tag seht ihr auf eurer Paar-Seite.',
    dDayTitle: 'Wann begann eure Geschichte?',
    dDaydescription: 'Ab hier zählen wir eure Tage.',
    editDDayTitle: 'Wann begann eure Geschichte?',
  },
  consent: {
    title: 'Wir brauchen dein Ja\nzum Datenschutz (DSGVO)',
    descriptionTop:
      'Pairlo nutzt Dienste, die Inhalte für dich auswählen, die Wirkung von Werbung messen und uns helfen, die App besser zu machen. Dafür brauchen wir deine Einwilligung.',
    descriptionBottom:
      'Ohne sie können wir dir Pairlo nicht anbieten. Du kannst sie jederzeit in den [Einstellungen] widerrufen.',
    settingsPopupTitle: 'Automatische Abmeldung',
    settingsPopupDesc:
      'Ohne deine Einwilligung geht es leider nicht.\nUm Pairlo weiter zu nutzen, tipp auf [Abbrechen]\nund dann auf [Einwilligen], oder stimm nach\nder automatischen Abmeldung zu.',
    landingPopupTitle: 'Wir brauchen dein Ja\nzum Datenschutz (DSGVO)',
    landingPopupDesc:
      'Ohne deine Einwilligung geht es leider nicht.\nUm Pairlo zu nutzen, tipp auf [OK]\nund dann auf [Einwilligen].',
  },
};
