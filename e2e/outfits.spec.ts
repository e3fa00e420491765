/*
 * Draws outfits in the shop and dresses the pet, on one phone or on both. A draw takes three
 * presses: the priced button, the one in the dialog and the wardrobe itself, and only the last one
 * asks the server. The first two tests leave or break that path at different points and check the
 * purse, the fitting room or the shop afterwards. The third draws through `ask` and follows the
 * outfit from the fitting room to both homes.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  ask,
  countPebbles,
  passDays,
  setPairloTime,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
} from './steps.ts';

/**
 * Both collect their welcome and daily pebbles, because the draws below have to be paid for.
 */
const arrive = async (mina: Page, jun: Page) => {
  await signUpTogether(mina, jun);
  for (const phone of [mina, jun]) {
    await takeWelcomePebbles(phone);
    await takeDailyPebbles(phone);
  }
};

const openFittingRoom = (phone: Page) =>
  phone.getByRole('button', { name: 'Outfits', exact: true }).click();

/**
 * This stops in front of the wardrobe, before anything is drawn. The wardrobe's page in the shop
 * must be open already. The label carries the price, here 50.
 */
const openDraw = async (phone: Page) => {
  await phone.getByRole('button', { name: /^Costume Draw, 50/ }).click();
  await phone.getByRole('dialog').getByRole('button', { name: 'Costume Draw' }).click();
  await expect(phone.getByText('Press the wardrobe to draw a costume!')).toBeVisible();
};

test('a drawn outfit hangs in the open fitting room, and a draw that fails costs nothing', async ({
  mina,
  jun,
}) => {
  await arrive(mina, jun);
  await openFittingRoom(mina);
  await expect(mina.getByRole('radio')).toHaveCount(1);
  await mina.getByRole('button', { name: 'Browse outfits' }).click();
  await mina.getByRole('button', { name: /Breakfast Wardrobe/ }).click();
  // Back closes the closer look, not the wardrobe.
  await mina.getByRole('button', { name: 'The Filling' }).click();
  await expect(mina.getByRole('dialog')).toBeVisible();
  await mina.goBack();
  // Going on from here works only if the wardrobe is still open below the closed picture.
  await openDraw(mina);
  await mina.getByRole('button', { name: 'Costume Draw' }).click();
  await mina.getByRole('button', { name: 'Close' }).click();
  await expect(mina.getByRole('button', { name: /In Possession/ })).toBeVisible();
  await mina.getByRole('button', { name: 'Back' }).click();
  await expect(mina.getByRole('tab', { name: 'Decor' })).toBeVisible();
  await mina.getByRole('button', { name: 'Back' }).click();
  // The fitting room was opened before the draw and lies two steps back. It must show the new
  // outfit without a reload.
  await expect(mina.getByRole('radio')).toHaveCount(2);

  // Taken after the first, paid draw. The closed and the failed draw below must both leave this
  // number as it is.
  const pebbles = await countPebbles(mina);
  await mina.goto(`${mina.origin}/shop/STYLE`);
  await mina.getByRole('button', { name: /Breakfast Wardrobe/ }).click();

  // Whoever thinks better of it pays nothing.
  await openDraw(mina);
  await mina.getByRole('button', { name: 'Close' }).click();
  await openDraw(mina);
  // Only the draw is cut off. The other requests share the same address and have to pass, or the
  // whole page would fail instead.
  await mina.route('**/graphql', (route) =>
    route.request().postData()?.includes('drawPetSkin') ? route.abort() : route.continue(),
  );
  await mina.getByRole('button', { name: 'Costume Draw' }).click();
  const failure = mina.getByRole('dialog', { name: 'Please try again.' });
  await failure.getByRole('button', { name: 'OK' }).click();

  await expect(mina.getByRole('button', { name: `Pebble ${pebbles}` })).toBeVisible();
  await openFittingRoom(mina);
  await expect(mina.getByRole('radio')).toHaveCount(2);
});

test('a wardrobe whose sale has ended is gone after the refused draw', async ({ mina, jun }) => {
  await arrive(mina, jun);
  const limited = mina.getByRole('button', { name: /All-Weather Wardrobe/ });
  // Asks the server rather than the page, since the open page is meant to fall behind it.
  const isOnSale = async () => {
    const { petSkinBundles } = await ask(
      mina,
      '{ petSkinBundles { edges { node { eventType } } } }',
    );
    return petSkinBundles.edges.some(
      ({ node }: { node: { eventType: string } }) => node.eventType === 'LIMITED',
    );
  };
  // The test doesn't know the date of the sale, so it walks there in steps of ten days. A sale
  // shorter than one step could be jumped over.
  while (!(await isOnSale())) await passDays(mina, 10);
  await mina.goto(`${mina.origin}/shop/STYLE`);
  await limited.click();
  await mina.getByRole('button', { name: /^Costume Draw, 40/ }).click();
  await mina.getByRole('dialog').getByRole('button', { name: 'Costume Draw' }).click();
  // Mina already stands in front of the wardrobe while the sale runs out. Her page still lets her
  // press, so it is the server that has to refuse.
  while (await isOnSale()) await passDays(mina, 10);
  await mina.getByRole('button', { name: 'Costume Draw' }).click();
  const failure = mina.getByRole('dialog', { name: 'Please try again.' });
  await failure.getByRole('button', { name: 'OK' }).click();
  await mina.getByRole('button', { name: /^Pebble/ }).click();
  await mina.getByRole('tab', { name: 'Decor' }).click();
  await expect(mina.getByRole('button', { name: /Breakfast Wardrobe/ })).toBeVisible();
  // The breakfast wardrobe is awaited first: on a list that is still loading, the limited one
  // would be missing as well.
  await expect(limited).toHaveCount(0);
});

/**
 * The outfit is recognised by the address of its picture, which names the pet in its query. Both
 * conditions must hold for the same image.
 */
const worn = (phone: Page, pet: string) =>
  phone.locator(`img[src*="/outfits/sheet"][src*="pet=${pet}"]`);

test('a dressed pet is dressed at both homes, and stays so when it grows', async ({
  mina,
  jun,
}) => {
  // Triples the time limit, as two phones go through the whole way.
  test.slow();
  await arrive(mina, jun);
  await setPairloTime(mina);
  const { petSkinBundles } = await ask(
    mina,
    '{ petSkinBundles { edges { node { id eventType } } } }',
  );
  const { node } = petSkinBundles.edges.at(-1);
  await ask(mina, 'mutation ($id: ID!) { drawPetSkin(petSkinBundleId: $id) { hasAllSkins } }', {
    id: node.id,
  });

  for (const phone of [mina, jun]) await openFittingRoom(phone);
  // The first choice was there from the start; the second is the outfit just drawn.
  await mina.getByRole('radio').nth(1).click();
  await expect(worn(mina, 'CE0').first()).toBeVisible();
  await mina.getByRole('button', { name: 'OK' }).click();
  // He has picked nothing, so his OK leaves the pet in what she has chosen.
  await expect(worn(jun, 'CE0').filter({ visible: true })).toBeVisible();
  await jun.getByRole('button', { name: 'OK' }).click();
  // At home exactly one picture may match on each phone, since a locator that finds several fails
  // here. In the fitting room above there can be more, hence `first` and the filter.
  for (const phone of [jun, mina]) await expect(worn(phone, 'CE0')).toBeVisible();

  // Both answers together make the pet ready to grow. The reload fetches that state, and each
  // phone then helps it along by itself.
  for (const phone of [mina, jun]) await answerUnseen(phone);
  for (const phone of [mina, jun]) {
    await phone.reload();
    await phone.getByRole('button', { name: /something is moving/ }).click();
    await phone.getByRole('button', { name: 'Tap Nubbit to help it grow!' }).click();
    await phone.getByRole('button', { name: 'OK' }).click();
    // The address now names the grown pet, and it still comes from the outfits: growing hasn't
    // undressed it.
    await expect(worn(phone, 'CE1')).toBeVisible();
  }
});
