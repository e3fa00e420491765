/*
 * Supplies the German texts for furnishing the pet's room, buying furniture collections and
 * drawing outfits from a wardrobe. The strings are static, and names, titles and sale periods come
 * in through placeholders. Some texts exist with and without the pet's name, so the caller has to
 * choose the version that fits the data it holds. The outfit texts follow the course of a draw:
 * waiting for the tap, searching, then drawing again or an error.
 */
import type { room as english } from '../en/room';

/**
 * `sp1402` mixes two kinds of key: numbers for places in the room and words for the screen's own
 * texts. `sp1402['21']` gives "Linke Wand", but looping over the whole group would also return
 * `description`, `empty` and `buy`. The numbers are lookup keys, so renumbering one here breaks
 * the match with the English type. `description` and `descriptionWithPet` form a pair in `sp1103`
 * and `sp1402`; `petSkin.customPageDesc` and `hasAllBundleItemPopupDesc` have no nameless version
 * and need `{{petName}}`. Several texts send the user to the brush symbol at the top right, so
 * they depend on where that button sits.
 */
export const room: typeof english = {
  sp1102: {
    specialQuestionMark: '???',
    specialQuestionText: 'Überraschung',
    complete: 'Gekauft',
  },
  sp1103: {
    title: 'Schon unterwegs …',
    description:
      'Nubbit freut sich!\nEure Möbel findet ihr beim Einrichten.\n\n*Das Pinsel-Symbol oben rechts',
    descriptionWithPet:
      '{{petName}}Nub freut sich!\nEure Möbel findet ihr beim Einrichten.\n\n*Das Pinsel-Symbol oben rechts',
    specialTitle: 'Eine Überraschung ist unterwegs.',
    specialDescription: 'Die ist ja schwer! Was da wohl drin ist?',
  },
  sp1402: {
    '1': 'Tapete',
    '11': 'Boden',
    '21': 'Linke Wand',
    '22': 'Rechte Wand',
    '31': 'Große Möbel',
    '32': 'Sofa',
    '41': 'Teppich',
    '51': 'Überraschung',
    '61': 'Deko links',
    '62': 'Deko rechts',
    '81': 'Beistelltisch',
    '82': 'Kleinkram',
    description: 'Willkommen bei Nubbit!\nViel Spaß beim Einrichten!',
    descriptionWithPet: 'Willkommen bei {{petName}}Nub!\nViel Spaß beim Einrichten!',
    empty: 'Leer',
    own: 'Unsere Möbel',
    buy: 'Shop',
  },
  sp1403: {
    popupTitle: 'So richtet ihr ein',
    popupDescription: 'Jedes Möbelstück hat\nseinen festen Platz.',
  },
  objet: {
    arrange: 'Gleich aufstellen',
    buySpecialObjetDesc:
      'Habt ihr alle Möbel einer Kollektion?\nDann tippt unten rechts auf die Überraschung!',
    buySpecialObjetButton: 'Zum Shop',
    objetItem: 'Möbel',
    objetInfo: 'Zur Kollektion',
    snackBarDesc: 'Es steht!\nSchaut es euch auf der Startseite an.',
    previewDesc: 'So sieht „{{title}}“ aus.',
    themeStoryTitle: 'Die Geschichte dazu',
    salesInfoTitle: 'Nur für kurze Zeit',
    goldThemeInfoTitle: 'Mit Pairlo Gold',
    goldThemeInfoDesc: 'Mit Pairlo Gold bekommt ihr sie geschenkt.',
    salePeriod: 'Zu haben bis {{period}}\nDanach verschwindet sie aus dem Shop.',
    themeThumbnailDesc: 'Zu haben bis {{period}}',
    stylePetSpaceButtonTitle: 'Einrichten',
    petSpaceTutorialModalTitle: 'Wo sind eure neuen Möbel?',
    petSpaceTutorialModalDesc:
      'Ihr findet sie auf der Startseite\noben rechts unter dem [Pinsel-Symbol].',
  },
  petSkin: {
    bundlePurchaseTitle: 'Pobbys Zauberschrank',
    bundlePurchaseDesc: 'Pobby zieht ein Outfit aus der Liste.\nWelches es wird, weiß niemand!',
    bundlePurchaseGachaButton: 'Outfit ziehen',
    gachaPendingTemplateTitle: 'Ab ins Land der Kleiderschränke?',
    gachaPendingTemplateDesc: 'Tipp auf den Schrank, um ein Outfit zu ziehen!',
    gachaProceedingTemplateTitle: 'Ein neues Outfit wird gesucht …',
    gachaProceedingTemplateDesc:
      'Schrankfee Pobby wühlt sich durch die Kleider.\nNur einen Moment!',
    gachaRetryButton: 'Noch eins ziehen',
    gachaErrorTitle: 'Versuch es bitte noch einmal.',
    gachaErrorDesc:
      'Der Kauf hat gerade nicht geklappt. Schau nach deiner Verbindung oder starte Pairlo neu.',
    customPageDesc: 'Willkommen in {{petName}}Nubs Umkleide!',
    empty: 'Ausziehen',
    ownedListTab: 'Habt ihr schon',
    hasAllBundleItemDesc: 'Alle Outfits aus diesem Schrank gehören euch!',
    hasAllBundleItemPopupTitle: 'Der Schrank ist leer!',
    hasAllBundleItemPopupDesc:
      'Glückwunsch!\nJetzt gehören euch alle Outfits aus\n{{bundleTitle}}.\n{{petName}}Nub freut sich auch.',
    open: '*Im Shop gibt es jetzt Outfits für Nubbit.',
    browse: 'Outfits ansehen',
    allTier: 'Alle',
    STier: 'Stufe S',
    ATier: 'Stufe A',
    BTier: 'Stufe B',
  },
};
