/*
 * Plays the item bag through on two paired phones: gifts and purchases put tickets there, and
 * using one changes what both partners see. The tests pair the phones with signUpTogether, fill
 * the bag either straight through ask or by pressing through the app, and then check the bag's
 * rows and the balance buttons. Two of them let the answer to a use get lost, to pin down that one
 * press spends one ticket.
 */
import type { Page } from '@playwright/test';
import { GOLD_PRODUCT, storeId } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  ask,
  loseAnswer,
  passDays,
  saveAnswer,
  signUpTogether,
  writeAnswer,
} from './steps.ts';

const GIFTS = '{ operationEventItems(input: { notUsed: true }) { edges { node { id } } } }';
const RECEIVE =
  'mutation ($id: ID!) { receiveOperationEventItem(input: { id: $id }) { __typename } }';

/**
 * Lists the gifts once and then receives them one after another, each mutation awaited before the
 * next. Without gifts the loop sends nothing.
 */
const receiveGifts = async (phone: Page) => {
  const { operationEventItems } = await ask(phone, GIFTS);
  for (const { node } of operationEventItems.edges) await ask(phone, RECEIVE, { id: node.id });
};

const BUY_GOLD = `mutation ($input: PurchaseMembershipProductInput!) {
  purchaseMembershipProduct(input: $input) { couple { id } }
}`;

/** It brings a ticket for another question time. */
const buyGold = async (phone: Page) => {
  // Runs inside the page, so the relative address resolves against the phone's own origin. The
  // callback can't reach this module's imports there, which is why the store's id is handed in as
  // an argument.
  const purchaseReceipt = await phone.evaluate(async (productId) => {
    const headers = { 'content-type': 'application/json' };
    const body = JSON.stringify({ productId });
    const answer = await fetch('/store/receipts', { method: 'POST', headers, body });
    return (await answer.json()).transactionReceipt;
  }, storeId(GOLD_PRODUCT));
  const { goldMembershipProduct } = await ask(phone, '{ goldMembershipProduct { id } }');
  const input = { id: goldMembershipProduct.id, iapProvider: 'GOOGLE', purchaseReceipt };
  await ask(phone, BUY_GOLD, { input });
};

/**
 * hasText matches part of a row's text, so 'Pebbles Gift' also finds 'Pebbles Gift (+30)'.
 */
const row = (phone: Page, title: string) => phone.getByRole('listitem').filter({ hasText: title });
/**
 * A click needs exactly one match: two rows with the same title would fail here, so tickets of one
 * kind have to share a row.
 */
const use = (phone: Page, title: string) =>
  row(phone, title).getByRole('button', { name: 'Use' }).click();

const openBag = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'The two of us' }).click();
  await phone.getByRole('button', { name: 'Item Bag' }).click();
};

/** As the alarm list offers it. */
const receiveOldestGift = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'Home' }).click();
  await phone.getByRole('button', { name: 'Notification' }).click();
  await phone.getByRole('button', { name: 'Receipt' }).last().click();
};

const confirm = (phone: Page) =>
  phone.getByRole('dialog').getByRole('button', { name: 'OK' }).click();

const chooseTime = async (phone: Page, end: 'first' | 'last') => {
  await use(phone, 'Change Pairlo time');
  await confirm(phone);
  // That dialog has an OK of its own, so it must be gone before OK is looked for on the page
  // below.
  await expect(phone.getByRole('dialog')).toHaveCount(0);
  // Matches a whole name such as "07 : 30" and skips times that can't be pressed. The locator is
  // evaluated anew at the click, so first and last refer to the times free at that moment.
  const free = phone.getByRole('button', { name: /^\d\d : \d\d$/, disabled: false });
  await free[end]().click();
  await phone.getByRole('button', { name: 'OK' }).click();
  await phone.getByRole('button', { name: "We've confirmed it" }).click();
  await phone.getByRole('button', { name: 'Set' }).click();
  await phone.getByRole('button', { name: 'OK' }).click();
};

/**
 * The question that the ticket added is the couple's second, hence #02.
 */
const answerFromList = async (phone: Page, text: string) => {
  await phone.getByRole('tab', { name: 'Questions' }).click();
  await phone.getByRole('button', { name: '#02' }).click();
  await writeAnswer(phone, 'Love you, muah!', text);
  await saveAnswer(phone);
};

test('a couple uses its tickets, and both answer what one of them asks', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await passDays(mina, 7);
  await receiveGifts(mina);
  await buyGold(mina);
  await openBag(mina);

  await use(mina, 'Pebbles Gift (+30)');
  await confirm(mina);
  await expect(row(mina, 'Pebbles Gift')).toHaveCount(0);
  for (const phone of [mina, jun])
    await expect(phone.getByRole('button', { name: 'Pebble 30' })).toBeVisible();

  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await use(mina, 'Add Question Ticket');
  // The ticket is refused while the current question is still unanswered, so both answer before
  // Mina tries again.
  await expect(mina.getByRole('button', { name: "Can't use" })).toBeDisabled();
  await mina.getByRole('button', { name: 'Cancel' }).click();
  await answerUnseen(mina);
  await answerUnseen(jun);
  // Proof that Jun's answer has reached Mina's phone. Without this wait the next press could still
  // meet the disabled button.
  await expect(mina.getByText('Jun has answered your question.')).toBeVisible();
  await use(mina, 'Add Question Ticket');
  await confirm(mina);
  // Both this dialog and the one before it are closed with OK. Waiting for this one by name keeps
  // the second confirm from pressing the first dialog's button again.
  await expect(mina.getByRole('dialog', { name: 'The Question was received.' })).toBeVisible();
  await confirm(mina);
  await expect(row(mina, 'Add Question Ticket')).toHaveCount(0);

  // The first time is free. A ticket opens sold out times, too, so their places change.
  await chooseTime(mina, 'first');
  await chooseTime(mina, 'last');
  await expect(mina.getByText("You don't have any items.")).toBeVisible();
  await mina.getByRole('tab', { name: 'Used items' }).click();
  for (const title of ['Pebbles Gift', 'Add Question Ticket', 'Change Pairlo time'])
    await expect(row(mina, title)).toBeVisible();

  await answerFromList(mina, 'The map in your handwriting');
  await answerFromList(jun, 'Your scarf');
  await expect(mina.getByText('Your scarf')).toBeVisible();
  await expect(jun.getByText('The map in your handwriting')).toBeVisible();
});

test('a gift lies in the bag at once, and a lost answer takes no second one', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await openBag(mina);
  await expect(mina.getByText("You don't have any items.")).toBeVisible();
  await mina.getByRole('button', { name: 'Close' }).click();

  await passDays(mina, 30);
  await receiveOldestGift(mina);
  await mina.getByRole('button', { name: 'Go to use' }).click();
  // Has to be in place before the press that sends the mutation. The server still hears it and
  // spends the ticket; only the answer is missing.
  await loseAnswer(mina, 'ItemUseRubyTicketMutation');
  await use(mina, 'Rubies Gift (+10)');
  await confirm(mina);
  // Mina declines to try again, and yet the bag is empty and both phones show 10 rubies: the use
  // counted once, without a repeat.
  await mina.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(mina.getByText("You don't have any items.")).toBeVisible();
  for (const phone of [mina, jun])
    await expect(phone.getByRole('button', { name: 'Ruby 10' })).toBeVisible();
});

test('an open bag gets what comes meanwhile: a gift, and the ticket of gold', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await openBag(mina);
  await expect(mina.getByText("You don't have any items.")).toBeVisible();

  await receiveOldestGift(mina);
  await mina.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // Item Bag isn't pressed again. The tab comes back with the bag still open, so the row shows
  // that an open bag takes in new gifts.
  await mina.getByRole('tab', { name: 'The two of us' }).click();
  await expect(row(mina, 'Pebbles Gift (+30)')).toBeVisible();

  await mina.getByRole('button', { name: /^Ruby/ }).click();
  await mina.getByRole('button', { name: /Buy Pairlo Gold/ }).click();
  await mina.getByRole('button', { name: 'Purchase Pairlo Gold' }).click();
  await mina.getByRole('button', { name: /^Pay / }).click();
  await expect(mina.getByText('We are on Pairlo Gold')).toBeVisible();
  await mina.getByRole('button', { name: 'Close' }).click();
  await mina.getByRole('button', { name: 'Back' }).click();
  await expect(row(mina, 'Change Pairlo time')).toBeVisible();
});

// Four purchases leave more ruby tickets than the two uses need, so a press that spent two would
// show. The sums tell the cases apart: 305 after the first use, 610 after the second. Had the
// second press sent the spent ticket again, the balance would have stayed at 305.
test('after a lost answer, the next press takes the next ticket of the stack', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  // What is paid for gold once more becomes rubies.
  for (const _ of [1, 2, 3, 4]) await buyGold(mina);
  await openBag(mina);
  await loseAnswer(mina, 'ItemUseRubyTicketMutation');
  await use(mina, 'Rubies Gift (+305)');
  await confirm(mina);
  await mina.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(mina.getByRole('button', { name: 'Ruby 305' })).toBeVisible();
  // The second use must start from a closed dialog, or confirm could press the OK of the first.
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await use(mina, 'Rubies Gift (+305)');
  await confirm(mina);
  for (const phone of [mina, jun])
    await expect(phone.getByRole('button', { name: 'Ruby 610' })).toBeVisible();
});
