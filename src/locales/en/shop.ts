/*
 * Holds the English wording for buying things: the Pairlo Gold offer, the item shop, the ruby and
 * pebble exchange, and the messages around a purchase. The text is grouped in nested objects and
 * nothing runs beyond building them. Limits and recovery periods come from the rules module and
 * are written into the strings once, when this module loads. Values known only at display time,
 * such as a count of pebbles, stay as double-brace placeholders for the code that shows the text.
 */
import {
  ANSWER_LIMITS,
  BASIC_RECOVERY_PERIOD,
  KINLOG_TEXT_LIMITS,
  PREMIUM_RECOVERY_PERIOD,
} from '#/rules';

/**
 * Two kinds of gaps must not be mixed up. A `${...}` inside backticks is filled on load from the
 * rules, so a recovery range of 10 and 20 would give "from 10 days to 20 days", and changing a
 * rule changes the offer with it. A `{{count}}` or `{{amount}}` inside plain quotes is ordinary
 * text to TypeScript; renaming it here without the code that supplies the value leaves the gap
 * unfilled. The answer limit is read from the `latin` group, while the Kinlog limit has a single
 * `gold` value. Each `\n` is a line break placed by hand, so reworded sentences need their breaks
 * moved.
 */
export const shop = {
  shop: {
    buy: 'Purchase',
    pebbleLack: 'Out of pebbles',
    noPeriod: "It's a basic theme available at all times.",
    curationListTitle: 'How about these objets?',
    curationListDesc: 'Bring a new vibe to our Nubbit room!',
    curationItemModalCategory1: 'Object location',
    curationItemModalCategory2: 'Theme',
  },
  sp1001: {
    title: 'Pairlo Gold',
    callToActionFeatureGold: 'Get multiple benefits with one payment!',
    featureGold: 'Buy once, double the fun',
    featureGoldDescription: "It's currently \npermanently applied to couple accounts.",
    featureRemoveAd: 'Remove ads',
    featureRemoveAdDescription:
      'Receive benefits without ads for checking \nin or feeding, besides banner ads.',
    featureTextLimit: 'Increase in character count',
    featureTextLimitDescription: `Question answers can be up to ${ANSWER_LIMITS.latin.premiumAnswerLimit} characters, and Kinlog entries can be up to ${KINLOG_TEXT_LIMITS.gold} characters.`,
    emotionDiaryAdd: "More Emojis for Pobby's Diary",
    emotionDiaryAddDescription: "More of Pobby's faces for everything you feel.",
    featureForkLimit: 'Unlimited nudge',
    featureForkLimitDescription: 'You can nudge the other person without \nany limitations.',
    featurePairloTimeTicket: 'Ticket to change Pairlo Time',
    featurePairloTimeTicketDescription: 'You can check tickets in the [Item Bag].',
    featureDataRecover: 'Data recovery period extension',
    featureDataRecoverDescription: `The data restoration will be extended \nfrom ${BASIC_RECOVERY_PERIOD} days to ${PREMIUM_RECOVERY_PERIOD} days.`,
    buttonTitle: 'Purchase Pairlo Gold',
    alertPurchaseFailed: 'Your purchase failed. Please try again.',
    needCouple: 'You can purchase after couple connection',
    disclaimerDesc:
      "- Repurchase Pairlo Gold for new partners.\n- [Free pebbles here!] won’t remove ads by viewing.\n- Item Bag is in the couple's page \n(fourth tab below).",
  },
  sp1003: {
    buyer: 'Purchaser',
  },
  sp1101: {
    sectionItem: 'Item',
    petSpaceSectionItem: 'Interior Objet',
    rewardPopupTitle: "You've got pebbles!",
    rewardPopupDescription: 'You received {{count}} pebbles as a reward.',
    rewardPopupNoAdTitle: "You've got pebbles!",
    rewardPopupNoAdDescription:
      'This is a gift filled with love!\nYou reveived {{count}} pebbles from Nubbit.',
    goldBanner: 'Buy Pairlo Gold and add\nsome spice to your relationship!',
    diaryItem: "Nubbit's Diary",
    nameItem: 'Name Nubbit',
    petLimitTitle: 'Age limit for Naming Nubbit',
    petLimitDescription: "You can name your Nubbit \nwhen it's a bit older. ",
    renameItem: 'Change name',
    memoItem: 'Memo pad',
    memoDescription: 'Buy memo paper and write a \nshort message to your love.',
  },
  cashShop: {
    gemDesc:
      "Rubies that you can trade for pebbles.\nCan't you feel the power of love coming from them?",
    gemComplete: 'Rubies successfully purchased!',
    exchangeDesc: 'Pebbles for everything your Nubbit dreams of.',
    exchangeComplete: 'Pebbles successfully exchanged!',
    disclaimerDesc:
      'All currency is shared property between you and your partner.\nRefunds are available up to 7 days after purchase.\nOnce the currency is spent, it is non-refundable.',
    notEnoughGem: 'Not enough rubies',
    itemTab: 'Items',
    cashTab: 'Resources',
    purchaseErrorTitle: 'Transaction failed',
    purchaseErrorDesc: 'The purchase has failed.\nPlease try again later.',
    gemAmount: '{{amount}} rubies',
    pebbleAmount: '{{amount}} pebbles',
    purchaseValidationFailTitle: 'Items have failed to be delivered.',
    purchaseValidationFailDesc:
      'The items have failed to be delivered.\nPlease inquire with Pairlo.',
    exchange: 'Exchange',
    networkError: 'Please check your internet.',
    decoTab: 'Decor',
    loadingRubyProduct: 'Loading',
  },
  purchase: {
    disclaimerTitle: 'Precautions before purchase',
    pendingPurchaseTitle: 'Purchase failed',
    pendingPurchaseDesc:
      'The previous purchase has not gone through.\nPlease tap the button below to complete your purchase.',
    pendingPurchaseCheck: 'Complete previous purchase',
    goExchangePage: 'Purchase pebbles',
  },
  itemShop: {
    petSkinBundleTitle: 'Nubbit Costume',
  },
};
