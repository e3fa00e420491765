/*
 * Supplies the wording for the pet's house: buying and placing objets, theme sales, and the
 * costume draw. It is data without logic, and its groups follow the user's path from the shop,
 * through delivery, to the interior and fitting-room pages. Several messages come in two forms,
 * one with the default pet name and one that takes petName, so an edit to one usually has to be
 * carried over to its partner. The import is a type and adds nothing at run time.
 */
import type { room as english } from '../en/room';

/**
 * The number-like keys in sp1402 label the areas of the room and sit beside ordinary text keys.
 * JavaScript lists such keys first in ascending order, so looping over sp1402 gives 1, 11, 21 and
 * so on before description, and would also return the non-area texts. Nub is joined to petName
 * without a space: Mo becomes MoNub. salePeriod and themeThumbnailDesc both take period, so the
 * date should be formatted alike for the two. The gacha texts cover the waiting, searching, retry
 * and error states of one draw.
 */
export const room: typeof english = {
  sp1102: {
    specialQuestionMark: '???',
    specialQuestionText: 'Special gift',
    complete: 'Purchased',
  },
  sp1103: {
    title: 'On its way...',
    description:
      'Nubbit is happy!\nYou can check the Interior page for your objet(s).\n\n*The brush icon at the top-right corner',
    descriptionWithPet:
      '{{petName}}Nub is happy!\nYou can check the Interior page for your objet(s). \n\n*The brush icon at the top-right corner',
    specialTitle: 'A very special gift is on its way.',
    specialDescription: 'It looks so heavy! What could it be?',
  },
  sp1402: {
    '1': 'Wallpaper',
    '11': 'Flooring',
    '21': 'Left Wall',
    '22': 'Right Wall',
    '31': 'Large Furniture',
    '32': 'Sofa',
    '41': 'Rug',
    '51': 'Special Gift',
    '61': 'Left Decor',
    '62': 'Right Decor',
    '81': 'Side Table',
    '82': 'Little things',
    description: "Welcome to Nubbit's House!\nHave fun decorating!",
    descriptionWithPet: "Welcome to {{petName}}Nub's House!\nHave fun decorating!",
    empty: 'Empty',
    own: 'Owned',
    buy: 'Shop',
  },
  sp1403: {
    popupTitle: 'Interior Tutorial',
    popupDescription: 'You can only put the items in their\ndesignated areas.',
  },
  objet: {
    arrange: 'Place now',
    buySpecialObjetDesc:
      "If you've purchased all of the objets within the theme,\ntap the special gift at the bottom right-hand corner!",
    buySpecialObjetButton: 'Purchase',
    objetItem: 'Objet',
    objetInfo: 'Theme information',
    snackBarDesc: 'The objet has successfully been placed.\nYou can view it on the Home page!',
    previewDesc: 'This is an example of {{title}}.',
    themeStoryTitle: 'Theme story',
    salesInfoTitle: 'Sale duration',
    goldThemeInfoTitle: 'Pairlo Gold theme',
    goldThemeInfoDesc: 'This theme is free if you purchase Pairlo Gold.',
    salePeriod:
      'Sale duration: Until {{period}}\nWhen the sale ends, it will disappear from the Shop page.',
    themeThumbnailDesc: 'Sale duration: Until {{period}}',
    stylePetSpaceButtonTitle: 'Interior Decor',
    petSpaceTutorialModalTitle: 'How to check purchased objets',
    petSpaceTutorialModalDesc:
      'You can check it from the [Brush Icon] \nat the top right of the home screen.',
  },
  petSkin: {
    bundlePurchaseTitle: "Pobby's Magic Wardrobe Draw",
    bundlePurchaseDesc:
      'Pobby will pick one costume from the list. No one knows which one it will be!',
    bundlePurchaseGachaButton: 'Costume Draw',
    gachaPendingTemplateTitle: 'Shall we visit the wardrobe world?',
    gachaPendingTemplateDesc: 'Press the wardrobe to draw a costume!',
    gachaProceedingTemplateTitle: 'Searching for a new costume...',
    gachaProceedingTemplateDesc:
      'The wardrobe fairy Pobby is searching for a costume. Please wait a moment!',
    gachaRetryButton: 'Draw again',
    gachaErrorTitle: 'Please try again.',
    gachaErrorDesc:
      'Temporarily failed to purchase the item. Please check your network connection or restart the app and try again.',
    customPageDesc: "Welcome to {{petName}}Nub's fitting room!",
    empty: 'Undress',
    ownedListTab: 'In Possession',
    hasAllBundleItemDesc: 'You now own all the costumes in the wardrobe!',
    hasAllBundleItemPopupTitle: 'You have drawn all the costumes!',
    hasAllBundleItemPopupDesc:
      'Congratulations! \nYou now own all the costumes in the {{bundleTitle}}. \n{{petName}}Nub is also happy.',
    open: '*The Nubbit outfit feature on the Shop page has been opened.',
    browse: 'Browse outfits',
    allTier: 'Overall',
    STier: 'S Grade',
    ATier: 'A Grade',
    BTier: 'B Grade',
  },
};
