import { AD_PEBBLES, ADS_A_DAY, ANSWER_LIMITS, DAILY_PEBBLES } from '#/rules';

export const home = {
  /** Names that only screen readers say. */
  home: {
    tabHome: 'Home',
    tabQuestions: 'Questions',
    tabKinlog: 'Kinlog',
    outfits: 'Outfits',
    ad: 'Ad',
    touchPet: 'Touch your pet to play with it',
  },
  att: {
    attTitle: 'Help us keep Pairlo free',
    attBody:
      'Pairlo stays free thanks to ads.\nAllow tracking to see ones that fit you,\nand free pebbles come along with them.',
  },
  reward: {
    rewardAdListItemTitle: 'Get FREE pebbles here!',
    rewardAdListItemDescription: `Earn up to ${ADS_A_DAY * AD_PEBBLES} pebbles!`,
    rewardCharging: 'Charging...',
    newsLoading: 'Loading...',
    emptyNews: 'Adjusting...',
  },
  sp0301: {
    attendance1: "Look what I carried here:\ntoday's pebbles for you two!",
    attendance2: "There you are!\nToday's pebbles are waiting for you.",
    attendance3: "I kept today's pebbles warm.\nCome and take them!",
  },
  sp0307: {
    headerTitle: 'Set Pairlo Time',
    ticketModeHeaderTitle: 'Change Pairlo Time',
    ticketModeConfirm: 'Do you want to change Pairlo Time?',
    ticketModeInitPopup:
      "Did you talk about and decide on your \nPairlo Time together with your partner?\n*You will not be given another time change ticket. That means we can't change it even if you contact us.",
    ticketModeSameTime: 'This is your current Pairlo Time.',
    waitingQuestion: 'Love battery all charged\nthanks to your answers!',
    questionAlived: "You have received today's question.",
    requestAnswer: "Answer to view your partner's answer!",
    fork: 'Nudge',
    forkCharge: '📺Recharge Nudge',
    nameDescription: "Let's register Nubbit's\nBirth Certificate (Name Setting).",
    renameNameDescription: "I'll help you change Nubbit's name.",
    diaryItemDescription:
      "Open Nubbit's daily diary.\nIf you open the same page several times,\nit will upgrade into a special diary!",
    reviewTitle: 'Are you enjoying Pairlo with {{opponent}}?',
    reviewPositiveDescription: 'A kind word in the store\nwould make our day.',
    reviewNegativeTitle: 'Oh, and could you please leave a comment?',
    reviewNegativeDescription: 'Tell us what we can do better.\nWe read every word.',
    feedbackButtonTitle: 'Leave a comment',
    answerRewardedAdTitle: 'Send double the love',
    answerRewardedAdDescription: `Watch an ad to increase \nthe character limit to ${ANSWER_LIMITS.latin.rewardAnswerLimit}.`,
    answerRewardedAdRightButtonText: 'Limit x2',
    specialObjetDescription: 'Buy all the objets \nto receive a special gift!',
  },
  sp0315: {
    title: "You've got pebbles!",
    description: `Pebbles are an asset you share with your partner!\nEarn ${DAILY_PEBBLES} more pebbles by spending a few seconds.`,
    adButton: 'Pebbles x2',
    skip: "I'm okay for now",
  },
  sp0317: {
    title: "I'm happy to see you again!",
  },
  sp0318: {
    title: 'You received more pebbles!',
    description: 'Use them together with your love.\nSee you again tomorrow!',
    descriptionGold:
      'Earn 2x more pebbles on Pairlo Gold!\nTry to save more pebbles with your partner.',
  },
  widgetAndroid: {
    memo_empty: 'Leave a memo for your love.',
  },
  broadItem: {
    itemAvailableTo: 'Open before {{endDate}}',
    sectionTitle: 'Reward',
    popupTitle: 'Reward received!',
    popupDesc:
      'The rewards you received can be used in the Item Bag.\n*Home screen - Couple (fourth tab at the bottom) - Item Bag',
    popupRightButton: 'Go to use',
    receiveItemButton: 'Receipt',
    giftGone: 'It has already been opened. Look into your Item Bag!',
  },
  empty: {
    noComment: 'There are no comments.',
    noAlarm: 'No notifications.',
  },
  noti: {
    inciteListItem: 'Set up notifications to \nquickly receive questions!',
    inciteBanner:
      'Notifications are turned off! \nTurning them on will quickly deliver updates from others to you.',
    inciteMarketingAgreement:
      'Marketing notifications are turned off! \nTurning them on will quickly deliver event and discount news to you.',
    inciteNightAgreement:
      'Nighttime marketing notifications are turned off! \nTurning them on will deliver event and discount news even at night.',
  },
  history: {
    sectionTitle: 'History',
  },
  marketingConsent: {
    popupTitle: 'May we send you little surprises?',
    popupDesc: 'Be the first to hear about events,\ngifts and news for the two of you.',
    popupButton: 'Yes, please',
    popupTextButton: 'No, thank you',
    agreementEnable: 'You have consented to receive marketing information on {{todayDate}}.',
    agreementDisable:
      'You have withdrawn your consent to receive marketing information on {{todayDate}}.',
  },
  homePetInteract: {
    textBoxDescription1: 'Hehe, that tickles!',
    textBoxDescription2: 'I like it best when you two are here.',
    textBoxDescription3: 'Have you said "I love you" today?',
  },
};
