/*
 * Holds the German wording for pairing, unpairing, settings, support and account deletion as one
 * constant object of nested groups. The English object is imported as a type, so it fixes the key
 * tree at compile time and adds nothing at run time. Two kinds of value get into the sentences:
 * `${...}` is worked out once, when the module loads, while `{{name}}`, `{{opponent}}` and
 * `{{recoveryPeriod}}` remain literal text for whoever displays the string to fill. The groups
 * share no state and call nothing later, so after loading a reader only looks up a path such as
 * `restore.restoreCoupleButton`.
 */
import type { couple as english } from '#/locales/en/couple';
import { supportMail } from '#/locales/supportMail';
import { HISTORY_DAYS } from '#/rules';

/**
 * The annotation makes the compiler reject a missing or misspelled key, so a new text needs its
 * key in the English object too. Placeholder names must survive translation unchanged. `<1>` and
 * `</1>` in `sp0207.description` are a numbered tag pair around the name, whereas the angle
 * brackets in `breakCoupleDesc` are visible text quoting a menu entry. That entry has the wording
 * of `sp0705.restoreCoupleTitle`, so change both together. `emptyHistory` follows the rule
 * constant: a value of 30 would give "Hier stehen die letzten 30 Tage." `trackingOff` and
 * `trackingOn` read the same, so the label alone does not show the state.
 */
export const couple: typeof english = {
  couple: {
    coupleCodeCopyTitle: 'Kopiert',
    coupleCodeCopyBody: 'Schick den Code deinem Schatz!',
    coupleDisconnectTitle: 'Verbindung trennen 💔',
    coupleDisconnectBody:
      'Alles, was ihr hier gesammelt habt, wird gelöscht.\n{{recoveryPeriod}} Tage lang könnt ihr es noch zurückholen.',
    coupleDisconnectConfirm: 'Trennen',
    coupleDisconnectWarning: 'Möchtest du eure Verbindung\nwirklich trennen?',
    connectCouple: 'Verbinden',
    coupleCode: 'Paar-Code',
    error_wrongCoupleCode: 'Diesen Paar-Code kennen wir nicht. Schaust du noch einmal nach?',
    breakCoupleDesc:
      '- Mit diesem Code könnt ihr nur noch\neure Verbindung wiederherstellen.\n- Das geht im Profil deines Schatzes\nunter <Verbindung wiederherstellen>.',
    emptyHistory: `Hier stehen die letzten ${HISTORY_DAYS} Tage.`,
  },
  dynamicLink: {
    descriptionText: 'Jeden Tag eine Frage, und ein Nubbit für euch beide.',
  },
  mail: {
    body: 'Bitte lass die Zeilen hier unten stehen. Sie helfen uns, dir zu helfen.',
  },
  pet: {
    default: 'Nubbit',
  },
  restore: {
    restoreCoupleTitle: 'Euer früherer Paar-Code',
    restoreCoupleDescription: 'Das klappt nur, wenn ihr beide\nschon einmal hier verbunden wart.',
    restoreCoupleButton: 'Wiederherstellen',
  },
  settings: {
    systemSection: 'App',
    setPassword: 'App-Sperre',
    setAlarm: 'Mitteilungen',
    setHaptic: 'Vibration',
    refreshSettings: 'Daten neu laden',
    coupleConnection: 'Unsere Verbindung',
    changeLng: 'Sprache',
    versionSection: 'Version',
    versionUpdate: 'Neueste Version',
    myVersion: 'Deine Version',
    versionInformation: 'Systemversion',
    personal: 'Konto',
    usageTerms: 'Rechtliches',
    termsOfService: 'Nutzungsbedingungen',
    privacy: 'Datenschutzerklärung',
    other: 'Sonstiges',
    optOut: 'Konto löschen',
    trackingOff: 'Werbe-Tracking',
    trackingOn: 'Werbe-Tracking',
    consent: 'Einwilligung zur Werbung',
    notificationSetting: 'Mitteilungen',
    marketingAgreement: 'Neues und Angebote',
    nightAgreement: 'Neues und Angebote bei Nacht',
  },
  sp0202: {
    alertTitle: 'Wieder vereint',
    alertBody: 'Lange nicht gesehen! Ihr habt mir gefehlt.\nJetzt seid ihr wieder verbunden.',
  },
  sp0207: {
    description: '<1>{{name}}</1> hat dich eingeladen!\nSo eine Einladung bekommst nur du.',
    nickname: 'Dein Schatz',
  },
  sp0208: {
    header2: 'Welchen Code hat dein Schatz?',
    welcomeHeader1: 'Ihr seid verbunden',
    welcomeHeader2: 'Willkommen, ihr zwei!',
  },
  sp0701: {
    askPairlo: 'Schreib uns',
    askExternalWay: `Schreib an ${supportMail('ko')}`,
    sectionTitle: 'Häufige Fragen',
    restoreCouple: 'Unsere Verbindung ist weg',
    transferAccount: 'Ich möchte mich anders anmelden',
    bugReport: 'Etwas klappt nicht',
    iapReport: 'Beim Kauf ging etwas schief',
    suggestion: 'Ich habe eine Idee',
    default: 'Etwas anderes',
  },
  sp0705: {
    restoreCoupleTitle: 'Verbindung wiederherstellen',
  },
  sp0707: {
    refreshData: 'Daten neu laden',
    refreshDataDescription: 'Wenn Antworten, Kommentare und Ähnliches haken',
    refreshNoti: 'Mitteilungen neu einrichten',
    refreshNotiDescription:
      'Wenn du von Pairlo-Zeit, Stupsern\nund anderem Neuen nichts mehr hörst',
    copyInfo: 'Pairlo-Infos kopieren',
  },
  sp0708: {
    title: 'Möchtest du dein\nPairlo-Konto löschen?',
    description:
      'Eure Verbindung wird dann automatisch getrennt.\nWer Konten leichtfertig anlegt und wieder löscht, kann Pairlo vielleicht nicht mehr ganz nutzen.',
    button: 'Konto löschen',
    navTitle: 'Konto löschen',
    alertTitle: 'Konto löschen',
    alertBody:
      'Möchtest du dein Pairlo-Konto wirklich schließen?\nAlles, was du gespeichert hast, wird gelöscht.',
  },
  sp0711: {
    headerTitleNew: 'Neuer Code',
    messageCheck: 'Gib deinen Code ein',
    messageFirst: 'Such dir vier Ziffern aus\nund gib sie zweimal ein',
    helpTitle: 'Code vergessen?',
    helpBody: 'Lösch Pairlo vom Handy und installier es neu.',
    languagePopupTitle: 'Welche Sprache sprecht ihr?',
    languagePopupDesc:
      'Sie gilt für euch beide und ändert sich\nauch bei deinem Schatz.\nFragen, die schon da sind,\nbleiben in ihrer Sprache.',
    languagePopupWarn: 'Ja, für uns beide ändern',
  },
  connectUser: {
    bottomDesc: 'Hol deinen Schatz dazu!',
    textButton: 'Möchtest du dein Konto wiederherstellen?',
    codeShareTitle: 'Hol deinen Schatz dazu',
    codeShareText: 'Dein Paar-Code (zum Kopieren antippen)',
    sendInviation: 'Einladung schicken',
    connectOpponent: 'Paar-Code eingeben',
    invitationTitle: 'Eine Einladung für dich',
    rejectInvitation: 'Ablehnen',
    acceptInvitation: 'Annehmen',
    invitationConfirmTitle: '{{opponent}} wartet auf dich.\nMöchtet ihr euch verbinden?',
    invitationConfirmSubTitle: 'Der Paar-Code aus der Einladung',
    notice: 'Hol deinen Schatz dazu,\ndann stehen hier eure Antworten.',
    disconnected: 'Stellt eure Verbindung wieder her,\ndann geht es weiter.',
  },
  welcome: {
    welcomeText: 'Ab heute habt ihr zusammen einen Nubbit.\nEr kann es kaum erwarten!',
    bottomDesc: 'Ihr seid verbunden!\nTipp mich an, ich habe ein Geschenk.',
    welcomePopupTitle: 'Kiesel für euch!',
    welcomePopupText:
      'Kiesel gehören euch beiden, und ihr\nbekommt schöne Dinge dafür.\nTipp oben links auf den Kiesel!',
  },
};
