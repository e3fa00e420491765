/*
 * Supplies the wording for tickets, gifts, the item bag and the menu entries around it, as plain
 * data with no logic. The import brings in a type alone and is erased on compile, so loading this
 * table does not load the English one.
 */
import type { items as english } from '../en/items';

/**
 * Keys have to match the English table or the annotation fails to compile. questionPopupBodyError
 * is worded for a latest Question that still lacks one of its two answers, questionPopupBodyNormal
 * for a new one that can be received. itemCount is the bare placeholder, so a count of 3 reads 3,
 * with no unit.
 */
export const items: typeof english = {
  item: {
    itemButtonTitle: 'Use',
    itemPairloTimeTicketTitle: 'Change Pairlo time',
    itemPairloTimeTicketBody: "You can even choose a 'sold out' time.",
    beforeUse: 'Items',
    afterUse_one: 'Used item',
    afterUse_other: 'Used items',
    questionTitle: 'Add Question Ticket',
    questionBody: 'Receive a new Question.',
    questionPopupTitle: 'Add Question Ticket',
    questionPopupBodyError:
      'You need both answers to the latest Question \nbefore receiving a new one.',
    questionPopupBodyNormal: 'You can receive a new Question.',
    pebbleTitle: 'Pebbles Gift',
    pebbleBody: 'You received free pebbles.',
    pebblePopupTitle: 'You received free pebbles.',
    pebblePopupBody: 'You received free pebbles!\nUse it well.',
    impossible: "Can't use",
    questionResultPopupTitle: 'The Question was received.',
    questionResultPopupBody: 'A new Question was added to your list!',
    gemItemPopupTitle: 'You received free rubies.',
    gemBody: 'You received free rubies.',
    gemTitle: 'Rubies Gift',
    itemTitle: 'Item Distribution Delay',
    itemError:
      'Please check if the items have been\nproperly distributed after fully closing the app.\nIf the distribution is not completed afterwards,\nplease try purchasing again.',
  },
  sp0801: {
    pairloPremium: 'We are on Pairlo Gold',
    dDay: 'Our Anniversary',
    pairloTime: 'Pairlo Time',
    petNameTitle: 'Our Nubbit',
    memo: 'Memo',
    storage: 'Item Bag',
    notice: 'Notice',
    faq: 'FAQ',
    suggest: 'Suggest a question',
    about: 'My Pairlo information',
    couplepage: "Nubbit's Social Media",
  },
  sp0803: {
    noItem: "You don't have any items.",
    noUsedItem: 'You have not used any items.',
  },
  rewardItem: {
    itemCount: '{{count}}',
  },
};
