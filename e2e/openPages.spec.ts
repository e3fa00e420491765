/*
 * Keeps a page open on Mina's phone while Jun changes the same data through `ask`, and expects her
 * page to follow without a reload. It goes from page to page in one long test, and later parts
 * build on earlier ones: the memos written near the start are counted in the alarm list at the
 * end. The helpers turn a mutation or a list into a one-line call, so that Jun needs no pages of
 * his own.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { ask, changeSettings, holdUp, press, signUpTogether } from './steps.ts';

const DRAW = 'mutation ($id: ID!) { drawPetSkin(petSkinBundleId: $id) { hasAllSkins } }';
const RECEIVE =
  'mutation ($id: ID!) { receiveOperationEventItem(input: { id: $id }) { __typename } }';

const writeMemo = async (phone: Page, text: string): Promise<string> => {
  const write = 'mutation ($text: String!) { writeMemo(input: { text: $text }) { memo { id } } }';
  return (await ask(phone, write, { text })).writeMemo.memo.id;
};
/**
 * The field name goes into the text of the mutation, since GraphQL variables can only stand for
 * values. It suits mutations that take `id` directly; those with another argument have their own
 * constant above.
 */
const change = (phone: Page, field: string, id: string) =>
  ask(phone, `mutation ($id: ID!) { ${field}(id: $id) { __typename } }`, { id });
/**
 * The alias `list` gives every answer the same shape, whichever field is asked for. An empty list
 * has no first entry and throws here.
 */
const first = async (phone: Page, list: string): Promise<string> => {
  const answer = await ask(phone, `{ list: ${list} { edges { node { id } } } }`);
  return answer.list.edges[0].node.id;
};

test('what is open on one phone follows what the other does', async ({ mina, jun }) => {
  // This has to come before the two connect. The pebbles pay for the memos, the diary and the
  // outfit further down.
  await changeSettings(mina, { newCouplePebbles: 1_000 });
  await signUpTogether(mina, jun);
  const open = (address: string) => mina.goto(`${mina.origin}/${address}`);

  // Nobody has turned the wheels, so the day stays the one that he has chosen meanwhile.
  await open('couple');
  await press(mina, /^Our Anniversary/);
  await ask(jun, 'mutation { updateCouple(input: { startDate: "20240229" }) { id } }');
  await expect(mina.getByText('2024 February 29')).toBeVisible();
  // OK saves what the wheels show. Had they kept the day from before Jun's change, it would now
  // overwrite 29 February.
  await press(mina, 'OK');
  await expect(mina.getByText('2024.02.29')).toBeVisible();

  await open('memo');
  await expect(mina.getByText("You don't have any memos.")).toBeVisible();
  const soup = await writeMemo(jun, 'Soup is on the stove.');
  const memo = (text: string) => mina.getByRole('button', { name: new RegExp(text) });
  await memo('Soup is on the stove').click();
  await expect(mina.getByRole('button', { name: 'Display' })).toBeVisible();
  // Another memo moves nothing, and one that is gone can't be hung up any more.
  await writeMemo(jun, 'Bread, too.');
  await change(jun, 'deleteMemo', soup);
  await expect(mina.getByRole('main').getByText('Soup is on the stove.')).toBeInViewport();
  // The memo is still on her screen, but gone on the server. The refusal must lead her back to a
  // list that holds only the bread.
  await press(mina, 'Display');
  await expect(mina.getByText('This has already been deleted.')).toBeVisible();
  await press(mina, 'OK');
  await expect(memo('Bread, too')).toBeVisible();
  await expect(memo('Soup is on the stove')).toHaveCount(0);

  await open('diary');
  await ask(jun, 'mutation { drawDiary { diary { id } } }');
  // Any number from 01 to 06 will do, since the test doesn't know which diary is drawn.
  await expect(mina.getByRole('button', { name: /^#0[1-6] / })).toBeVisible();

  await open('fitting-room');
  await expect(mina.getByRole('radio')).toHaveCount(1);
  await ask(jun, DRAW, { id: await first(jun, 'petSkinBundles') });
  await expect(mina.getByRole('radio')).toHaveCount(2);

  await open('bag');
  await expect(mina.getByText("You don't have any items.")).toBeVisible();
  const id = await first(jun, 'operationEventItems(input: { notUsed: true })');
  await ask(jun, RECEIVE, { id });
  // The locator is looked up anew at each use, so the same one serves for the unused list, its
  // emptying and the tab of used items.
  const ticket = mina.getByRole('listitem').filter({ hasText: 'Pebbles Gift' });
  await expect(ticket).toBeVisible();
  await change(jun, 'usePebbleTicketItem', await first(jun, 'items(input: { hasUsed: false })'));
  await expect(ticket).toHaveCount(0);
  await mina.getByRole('tab', { name: 'Used items' }).click();
  await expect(ticket).toBeVisible();

  // The alarm list shows what has just happened, and what it hasn't shown stays new.
  await open('home/alarm');
  // Soup and bread: deleting a memo doesn't take its entry from the list. Cheese makes three, and
  // the apples make four at the end.
  await expect(mina.getByText('Jun has written a memo.')).toHaveCount(2);
  await writeMemo(jun, 'And cheese.');
  await expect(mina.getByText('Jun has written a memo.')).toHaveCount(3);
  // From here on the list can't fetch its news. Mina hears of the apples and leaves before the
  // list has shown them, so they must still count as new after the late answer has come in.
  const letGo = await holdUp(mina, '**/graphql', (request) =>
    Boolean(request.postData()?.includes('HistoryListQuery')),
  );
  await writeMemo(jun, 'And apples.');
  await expect(mina.getByText('Jun has written you a memo')).toBeVisible();
  await press(mina, 'Back');
  await expect(mina).toHaveURL(/\/home$/);
  letGo();
  const { userStatus } = await ask(mina, '{ userStatus { isNewHistory } }');
  expect(userStatus.isNewHistory).toBe(true);
  await press(mina, 'Notification');
  await expect(mina.getByText('Jun has written a memo.')).toHaveCount(4);
});
