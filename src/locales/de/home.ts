/*
 * Collects the German texts around the home screen: tabs, daily rewards, the choice of the daily
 * question time, gifts, notification prompts and marketing consent. Amounts that depend on app
 * rules are imported as values and built into the sentences when the module loads, so a changed
 * rule reaches the wording without a new translation. Dates and the partner's name differ per user
 * and therefore stay as `{{...}}` placeholders to be filled at display time. The exported object
 * has a group with its own name, which makes the path to a tab label `home.home.tabHome`.
 */
import type { home as english } from '#/locales/en/home';
import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

/**
 * `rewardAdListItemDescription` shows the daily maximum, not the amount for one ad: with 5 ads of
 * 10 pebbles it would say 50. `sp0315.description` names the extra amount on top of the daily one,
 * so 10 daily pebbles become 20, which is what `adButton` means by "x2".
 * `answerRewardedAdDescription` takes its limit from the `latin` entry, while "Platz x2" beside it
 * is fixed text and has to be checked by hand when that limit changes. `broadItem.popupDesc`
 * spells out a route through the fourth tab, so it depends on the tab order. `{{todayDate}}`
 * follows "am" and must read naturally there.
 */
export const home: typeof english = {
  home: {
    tabHome: 'Startseite',
    tabQuestions: 'Fragen',
    tabKinlog: 'Kinlog',
    outfits: 'Outfits',
    ad: 'Werbung',
    touchPet: 'Tippt euer Tier an, um mit ihm zu spielen',
  },
  att: {
    attTitle: 'Damit Pairlo kostenlos bleibt',
    attBody:
      'Werbung hält Pairlo am Leben.\nErlaubst du das Tracking, passt sie besser zu dir,\nund ihr bekommt Kiesel geschenkt.',
  },
  reward: {
    rewardAdListItemTitle: 'Kiesel GESCHENKT!',
    rewardAdListItemDescription: `Bis zu ${ADS_A_DAY * AD_PEBBLES} Kiesel für euch!`,
    rewardCharging: 'Lädt auf …',
    newsLoading: 'Lädt …',
    emptyNews: 'Moment …',
  },
  sp0301: {
    attendance1: 'Schau mal, was ich habe:\neure Kiesel für heute!',
    attendance2: 'Da bist du ja!\nDie Kiesel von heute warten schon.',
    attendance3: 'Ich habe eure Kiesel warmgehalten.\nKomm und hol sie dir!',
  },
  sp0307: {
    headerTitle: 'Pairlo-Zeit wählen',
    ticketModeHeaderTitle: 'Pairlo-Zeit ändern',
    ticketModeConfirm: 'Neue Zeit, neues Glück?',
    ticketModeInitPopup:
      'Habt ihr euch die neue Pairlo-Zeit\nzusammen ausgesucht?\n*Ein weiteres Ticket zum Ändern gibt es nicht. Auch wir können die Zeit danach nicht mehr ändern, selbst wenn ihr uns schreibt.',
    ticketModeSameTime: 'Das ist schon eure Pairlo-Zeit.',
    waitingQuestion: 'Eure Antworten haben\ndie Liebesbatterie aufgeladen!',
    questionAlived: 'Die Frage des Tages ist da.',
    requestAnswer: 'Antworte, dann siehst du beide Antworten!',
    fork: 'Anstupsen',
    forkCharge: '📺 Stupser laden',
    nameDescription: 'Nubbit bekommt einen Namen\nund eine Geburtsurkunde dazu.',
    renameNameDescription: 'Ich helfe euch, Nubbit umzubenennen.',
    diaryItemDescription:
      'Schlagt Nubbits Tagebuch auf.\nTrefft ihr dieselbe Seite mehrmals,\nwird sie zu etwas ganz Besonderem!',
    reviewTitle: 'Macht Pairlo euch Freude,\ndir und {{opponent}}?',
    reviewPositiveDescription: 'Ein liebes Wort im Store\nwürde uns den Tag verschönern.',
    reviewNegativeTitle: 'Oh! Verrätst du uns, warum?',
    reviewNegativeDescription: 'Was können wir besser machen?\nWir lesen jedes Wort.',
    feedbackButtonTitle: 'Erzählen',
    answerRewardedAdTitle: 'Mehr Platz für mehr Liebe',
    answerRewardedAdDescription: `Schau dir einen Werbespot an,\ndann hast du Platz für ${ANSWER_LIMITS.latin.rewardAnswerLimit} Zeichen.`,
    answerRewardedAdRightButtonText: 'Platz x2',
    specialObjetDescription: 'Holt euch alle Möbel,\ndann wartet eine Überraschung auf euch!',
  },
  sp0315: {
    title: 'Kiesel für euch!',
    description: `Kiesel gehören euch beiden.\nFür ein paar Sekunden Werbung\ngibt es noch einmal ${DAILY_PEBBLES} dazu.`,
    adButton: 'Kiesel x2',
    skip: 'Danke, das reicht mir',
  },
  sp0317: {
    title: 'Schön, dass du wieder da bist!',
  },
  sp0318: {
    title: 'Noch mehr Kiesel für euch!',
    description: 'Gönnt euch etwas Schönes.\nBis morgen!',
    descriptionGold: 'Mit Pairlo Gold bekommt ihr doppelt so viele.\nSammelt fleißig weiter!',
  },
  widgetAndroid: {
    memo_empty: 'Lass deinem Schatz einen Zettel da.',
  },
  broadItem: {
    itemAvailableTo: 'Abholen bis {{endDate}}',
    sectionTitle: 'Geschenke',
    popupTitle: 'Geschenk abgeholt!',
    popupDesc: 'Es liegt jetzt in eurem Beutel.\n*Startseite – Wir beide (vierter Tab) – Beutel',
    popupRightButton: 'Zum Beutel',
    receiveItemButton: 'Abholen',
    giftGone: 'Es ist schon abgeholt. Schaut in euren Beutel!',
  },
  empty: {
    noComment: 'Hier ist es noch ganz still.',
    noAlarm: 'Gerade gibt es nichts Neues.',
  },
  noti: {
    inciteListItem: 'Schalte Mitteilungen ein,\ndann verpasst du keine Frage!',
    inciteBanner:
      'Deine Mitteilungen sind aus!\nSchalte sie ein, dann erfährst du gleich, was es Neues gibt.',
    inciteMarketingAgreement:
      'Neues und Angebote sind aus!\nSchalte sie ein, dann hörst du zuerst von Aktionen und Rabatten.',
    inciteNightAgreement:
      'Nachts ist es hier still!\nSchalte Neues und Angebote auch bei Nacht ein.',
  },
  history: {
    sectionTitle: 'Was bisher geschah',
  },
  marketingConsent: {
    popupTitle: 'Dürfen wir euch überraschen?',
    popupDesc: 'Hört als Erste von Aktionen,\nGeschenken und Neuem für euch zwei.',
    popupButton: 'Ja, gern',
    popupTextButton: 'Nein, danke',
    agreementEnable: 'Du hast am {{todayDate}} zugestimmt, Neues und Angebote zu bekommen.',
    agreementDisable: 'Du hast Neues und Angebote am {{todayDate}} abbestellt.',
  },
  homePetInteract: {
    textBoxDescription1: 'Hihi, das kitzelt!',
    textBoxDescription2: 'Am schönsten ist es mit euch beiden.',
    textBoxDescription3: 'Heute schon „Hab dich lieb“ gesagt?',
  },
};
