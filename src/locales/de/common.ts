/*
 * Gives the German texts as one nested object, with a group for each area and a key for each text.
 * Names in double braces are filled in when a text is looked up, while the template literals put
 * in AD_PEBBLES and the support address once, as the module loads. supportMail('de') feeds both
 * common.email and user.noEmailBody, so the two show the same address. `contactSupport` can fall
 * back on common.email as the recipient, so that entry has to stay a bare address rather than a
 * label.
 */
import type { common as english } from '#/locales/en/common';
import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

/**
 * The type is that of the English object, so a missing or misspelled key doesn't compile. It can't
 * look inside the strings: names in double braces must be kept letter for letter, since values are
 * put in by name; with time = 5, minutesAgo reads "5 min". Some texts quote labels:
 * bookmarkNetworkIssueDesc names [Schreib uns], which is common.contact, and noEmailBody spells
 * out a path through the app, so a renamed label has to be changed there too.
 * snackbar.alarmNoPartner is in the accusative and user.noPartner in the nominative, so they can't
 * be swapped.
 */
export const common: typeof english = {
  app: {
    goToStore: 'Zum Store',
  },
  common: {
    confirm: 'OK',
    cancel: 'Abbrechen',
    close: 'Schließen',
    delete: 'Löschen',
    link: 'Ansehen',
    doLater: 'Später',
    finish: 'Fertig',
    next: 'Weiter',
    save: 'Speichern',
    exit: 'Verlassen',
    stay: 'Bleiben',
    back: 'Zurück',
    edit: 'Bearbeiten',
    email: supportMail('de'),
    pairlo: 'Pairlo',
    previous: 'Zurück',
    gem: 'Rubine',
    pebble: 'Kiesel',
    contact: 'Schreib uns',
    setting: 'Einstellungen',
  },
  errors: {
    oops: 'Hoppla',
    wrongCodeTitle: 'Der Code passt nicht',
    postAnswerErrorTitle: 'Deine Antwort ist noch nicht gespeichert 😭',
    postAnswerErrorBody:
      'Da ist etwas schiefgegangen.\nWenn es öfter passiert, zieh die Fragenliste einmal von oben nach unten.\nDeine Antwort bleibt als Entwurf erhalten.',
    undefinedError: 'Da ist etwas schiefgegangen.',
    commonErrorTitle: 'Bist du online?\nWenn ja, starte Pairlo einmal neu.',
    commonErrorDesc: 'Diese Seite wollte gerade\nnicht laden.',
    reload: 'Pairlo neu starten',
    invalidToken:
      'Du hast dich auf einem anderen Gerät angemeldet.\nPairlo läuft immer nur auf einem Gerät.',
    petMealAdIncompleteTitle:
      'Die Werbung ist zu früh zu Ende gegangen.\nTipp noch einmal auf [Füttern].',
    bookmarkNetworkIssueDesc:
      'Das Aufheben klappt gerade nicht. Wenn es in ein paar Minuten immer noch hakt, melde dich unter [Schreib uns].',
    bookmarkNetworkIssueTitle: 'Versuch es gleich noch einmal.',
  },
  notice: {
    noticeDetail: 'Mehr dazu',
    noticeCheck: 'Neues von Pairlo',
  },
  share: {
    defaultTitle: 'Pairlo – jeden Tag ein bisschen mehr ihr zwei',
    invitationTitle: 'Hol deinen Schatz zu Pairlo',
    invitationMessage:
      '{{nickname}} möchte Pairlo mit dir teilen.\nTipp auf den Link, dann geht es los.\nPaar-Code: {{code}}\n{{link}}',
  },
  snackbar: {
    go: 'Ansehen',
    coupleCodeCopyBody: 'Der Code ist kopiert.\nSchick ihn deinem Schatz!',
    forkTitle: 'Stups, stups! 🤨👉🏻👉🏻',
    forkResponse: 'Du hast {{opponent}} angestupst.',
    increaseAnswerLimit: 'Jetzt hast du Platz für {{limit}} Zeichen.',
    copyInfoBody: 'Die Infos von {{myName}} sind kopiert!',
    alarmNoPartner: 'deinen Schatz',
  },
  sp0316: {
    title: `${AD_PEBBLES} Kiesel mehr für euch!`,
    description:
      'Mit Kieseln lässt sich viel anfangen.\nTipp auf der Startseite oben auf den Kiesel!',
    confirm: 'OK',
  },
  time: {
    now: 'Gerade eben',
    minutesAgo: '{{time}} min',
    hoursAgo: '{{time}} Std.',
    daysAgo: '{{time}} Tg.',
  },
  trouble: {
    noConnection:
      'Pairlo ist gerade nicht zu erreichen. Schau nach deiner Verbindung und versuch es noch einmal.',
    timeTaken: 'Diese Zeit ist schon vergeben, oder dein Schatz hat gerade eine für euch gewählt.',
    gone: 'Das wurde schon gelöscht.',
    paidTwice:
      'Dein Schatz war schneller. Was du bezahlt hast, liegt als {{amount}} Rubine im Beutel.',
    named: 'Dein Schatz war schneller: Es gibt schon einen Namen.',
    fullStorage:
      'Der Speicher deines Handys ist voll. Mach etwas Platz und versuch es noch einmal.',
  },
  user: {
    nickname: 'Spitzname',
    birthday: 'Geburtstag',
    pickBloodType: 'Welche Blutgruppe hast du?',
    bloodTypeTitle: 'Blutgruppe',
    bloodType: '{{type}}',
    codeInput: 'Paar-Code',
    noPartner: 'Mein Schatz',
    noEmailTitle: 'Hier ist kein Mail-Konto eingerichtet',
    noEmailBody: `Schreib uns an ${supportMail('de')}\nund füge deine Pairlo-Infos ein.\n[Startseite – Wir beide (der vierte Tab unten) – Meine Pairlo-Infos – Pairlo-Infos kopieren]`,
  },
  version: {
    versionUpdateTitle: 'Es gibt Neues',
    versionUpdateBody: 'Pairlo {{version}} ist da.\nMöchtest du gleich aktualisieren?',
  },
  codepush: {
    buttonText: 'Aktualisieren',
    title: 'Pairlo hat dazugelernt',
    desc: 'Weiter geht es nur mit der neuen Version.\nDas dauert nicht lange.',
    updateProgress: 'Pairlo wird aktualisiert',
    subDesc: 'Lernt euch kennen, Nubbit ist dabei!',
  },
};
