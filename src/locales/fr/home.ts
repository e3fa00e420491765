/*
 * Holds the French wording for the home screen and what opens from it: daily pebbles, rewarded
 * ads, changing the question hour, gifts, notification prompts and marketing consent. Amounts come
 * from the shared rules and are written into the sentences at load time, so the promises follow
 * the constants. The texts say "tu" for something one person does, such as allowing tracking, and
 * mostly "vous" for what the couple owns together, such as the pebbles.
 */
import type { home as english } from '#/locales/en/home';
import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

/**
 * The daily ad maximum is a product: with 5 ads a day at 10 pebbles each, the text would promise
 * 50. The answer limit is read from the latin group of ANSWER_LIMITS. The labels "Galets x2" and
 * "Place x2" are fixed text and do not follow the constants. The first agrees with sp0315, where
 * the ad adds DAILY_PEBBLES again: 10 for the day plus 10 more is double. The three attendance
 * strings are interchangeable greetings for the same reward. The path in broadItem.popupDesc names
 * the fourth tab, as noEmailBody in the common French texts does, so moving that tab affects both.
 */
export const home: typeof english = {
  /** Names that only screen readers say. */
  home: {
    tabHome: 'Accueil',
    tabQuestions: 'Questions',
    tabKinlog: 'Kinlog',
    outfits: 'Tenues',
    ad: 'Publicité',
    touchPet: 'Touchez votre animal pour jouer avec lui',
  },
  att: {
    attTitle: 'Pour que Pairlo reste gratuit',
    attBody:
      'La pub fait vivre Pairlo.\nSi tu autorises le suivi, elle te ressemblera,\net vous recevrez des galets en cadeau.',
  },
  reward: {
    rewardAdListItemTitle: 'Des galets GRATUITS !',
    rewardAdListItemDescription: `Jusqu’à ${ADS_A_DAY * AD_PEBBLES} galets pour vous !`,
    rewardCharging: 'Recharge…',
    newsLoading: 'Ça vient…',
    emptyNews: 'Un instant',
  },
  sp0301: {
    attendance1: 'Regarde ce que j’apporte :\nvos galets du jour !',
    attendance2: 'Te voilà !\nLes galets du jour t’attendent.',
    attendance3: 'J’ai gardé vos galets au chaud.\nViens les chercher !',
  },
  sp0307: {
    headerTitle: 'Choisir l’heure Pairlo',
    ticketModeHeaderTitle: 'Changer l’heure Pairlo',
    ticketModeConfirm: 'Une nouvelle heure Pairlo ?',
    ticketModeInitPopup:
      'Avez-vous choisi ensemble\nvotre nouvelle heure Pairlo ?\n*Il n’y aura pas d’autre bon pour la changer. Ensuite, même nous, nous ne pourrons plus rien y faire.',
    ticketModeSameTime: 'C’est déjà votre heure Pairlo.',
    waitingQuestion: 'Vos réponses ont rechargé\nla batterie de l’amour !',
    questionAlived: 'La question du jour est là.',
    requestAnswer: 'Réponds pour voir aussi la sienne.',
    fork: 'Faire coucou',
    forkCharge: '📺 Plus de coucous',
    nameDescription: 'Nubbit aura un nom\net son acte de naissance.',
    renameNameDescription: 'Je vous aide à changer le nom de Nubbit.',
    diaryItemDescription:
      'Ouvrez le journal de Nubbit.\nSi la même page revient plusieurs fois,\nelle deviendra très spéciale !',
    reviewTitle: 'Pairlo vous plaît,\nà toi et à {{opponent}} ?',
    reviewPositiveDescription: 'Quelques mots gentils sur le store\nillumineraient notre journée.',
    reviewNegativeTitle: 'Oh… Tu nous dis pourquoi ?',
    reviewNegativeDescription: 'Que pouvons-nous améliorer ?\nNous lisons tout.',
    feedbackButtonTitle: 'Je raconte',
    answerRewardedAdTitle: 'Plus de place pour l’amour',
    answerRewardedAdDescription: `Regarde une pub,\net tu auras ${ANSWER_LIMITS.latin.rewardAnswerLimit} caractères.`,
    answerRewardedAdRightButtonText: 'Place x2',
    specialObjetDescription: 'Prenez tous les meubles :\nune surprise vous attend !',
  },
  sp0315: {
    title: 'Des galets pour vous deux !',
    description: `Les galets sont à vous deux.\nPour quelques secondes de pub,\nvous en gagnez ${DAILY_PEBBLES} de plus.`,
    adButton: 'Galets x2',
    skip: 'Ça me va comme ça',
  },
  sp0317: {
    title: 'Quel plaisir de te revoir !',
  },
  sp0318: {
    title: 'Encore plus de galets !',
    description: 'Faites-vous plaisir.\nÀ demain !',
    descriptionGold: 'Avec Pairlo Gold, vous en gagnez le double.\nContinuez comme ça !',
  },
  widgetAndroid: {
    memo_empty: 'Laisse un petit mot à ta moitié.',
  },
  broadItem: {
    itemAvailableTo: 'À prendre jusqu’au {{endDate}}',
    sectionTitle: 'Cadeaux',
    popupTitle: 'Cadeau reçu !',
    popupDesc:
      'Il est dans votre baluchon.\n*Accueil – Nous deux (le quatrième onglet en bas) – Baluchon',
    popupRightButton: 'Au baluchon',
    receiveItemButton: 'Prendre',
    giftGone: 'Il est déjà pris. Regardez dans votre baluchon !',
  },
  empty: {
    noComment: 'Personne n’a encore rien dit.',
    noAlarm: 'Rien de neuf pour l’instant.',
  },
  noti: {
    inciteListItem: 'Active les notifications\npour ne rater aucune question !',
    inciteBanner:
      'Tes notifications sont coupées !\nActive-les, et tu sauras tout de suite ce qu’il y a de neuf.',
    inciteMarketingAgreement:
      'Les nouveautés et offres sont coupées !\nActive-les pour entendre parler en premier des événements et des réductions.',
    inciteNightAgreement:
      'La nuit, tout est calme ici.\nActive les nouveautés et offres la nuit aussi.',
  },
  history: {
    sectionTitle: 'Ces derniers jours',
  },
  marketingConsent: {
    popupTitle: 'On peut te faire des surprises ?',
    popupDesc: 'Événements, cadeaux et nouveautés\npour vous deux, avant tout le monde.',
    popupButton: 'Oui, je le veux',
    popupTextButton: 'Non merci',
    agreementEnable: 'Tu as accepté de recevoir nouveautés et offres ({{todayDate}}).',
    agreementDisable: 'Tu ne recevras plus nos nouveautés et offres ({{todayDate}}).',
  },
  homePetInteract: {
    textBoxDescription1: 'Hihi, ça chatouille !',
    textBoxDescription2: 'Le mieux, c’est quand vous êtes là.',
    textBoxDescription3: 'Déjà dit « je t’aime » aujourd’hui ?',
  },
};
