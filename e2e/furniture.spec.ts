/*
 * Buys furniture on one phone and watches it appear on the other, up to the gift that completes a
 * room. A purchase has two stages, ordering and unpacking, which the helpers keep apart so that
 * two orders can be open at once. The starting balance is set before signing up, and both tests
 * end by comparing what is left of it.
 */
import type { Page } from '@playwright/test';
import { FURNITURE_PRICES } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import { changeSettings, countPebbles, signUpTogether } from './steps.ts';

const openTheme = async (phone: Page, theme: string) => {
  await phone.getByRole('button', { name: /^Pebble \d/ }).click();
  await phone.getByRole('button', { name: theme }).click();
  await expect(phone.getByRole('heading', { name: theme })).toBeVisible();
};

/** Up to the parcel at the door. */
const order = async (phone: Page, piece: string) => {
  // Nothing is settled yet when this returns; the caller unpacks, and both phones can be brought
  // to this point first.
  await phone.getByRole('button', { name: piece }).click();
  await phone.getByRole('dialog').getByRole('button', { name: 'Purchase' }).click();
  await expect(phone.getByText('On its way...')).toBeVisible();
};

const unpack = (phone: Page) => phone.getByRole('button', { name: 'OK' }).click();

test('a couple furnishes its first home, and its gift comes to live there', async ({
  mina,
  jun,
}) => {
  await changeSettings(mina, { newCouplePebbles: 90 });
  await signUpTogether(mina, jun);
  await openTheme(mina, 'First Home');

  await order(mina, 'Armchair');
  await unpack(mina);
  await mina.getByRole('button', { name: 'Place now' }).click();
  // Jun's phone isn't touched, so the chair has to reach it by itself, and within a second.
  await expect(jun.locator('img[src*="home-rightBackBig"]')).toBeVisible({ timeout: 1_000 });

  // The gift must still be a secret before each of these four, and can be opened once the last has
  // joined the armchair.
  for (const piece of ['Warm Boards', 'Your Books', 'Tea for Now', 'Wool Basket']) {
    await expect(mina.getByRole('button', { name: 'Special gift' })).toContainText('???');
    await order(mina, piece);
    await unpack(mina);
    await mina.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  }
  await mina.getByRole('button', { name: 'Special gift' }).click();
  await unpack(mina);
  await expect(mina.getByText('asked for a blanket')).toBeVisible();
  await mina.getByRole('button', { name: 'Place now' }).click();
  await expect(jun.locator('img[src*="home-special"]')).toBeVisible({ timeout: 1_000 });
  // The five pieces use up the balance exactly, so a change to one of their prices or to the 90
  // above has to be matched by the other.
  await expect(jun.getByRole('button', { name: 'Pebble 0' })).toBeVisible();
});

test('of two who want the same piece, one pays', async ({ mina, jun }) => {
  await changeSettings(mina, { newCouplePebbles: 50 });
  await signUpTogether(mina, jun);
  for (const phone of [mina, jun]) await openTheme(phone, 'First Home');

  await order(jun, 'Tea for Now');
  await unpack(jun);
  await jun.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(mina.getByRole('button', { name: 'Tea for Now, Purchased' })).toBeVisible();

  // Mina orders first but Jun unpacks first, and the armchair is his purchase: it is decided at
  // OK, not at the order.
  for (const phone of [mina, jun]) await order(phone, 'Armchair');
  await unpack(jun);
  await expect(jun.getByRole('button', { name: 'Place now' })).toBeVisible();
  await unpack(mina);
  await expect(mina.getByText('This is already yours.')).toBeVisible();
  await expect(mina.getByRole('button', { name: 'Armchair, Purchased' })).toBeVisible();
  // The two start with 100, twice the 50 set above. The tea table and the armchair are each taken
  // off once, and a second charge for the armchair would leave less.
  expect(await countPebbles(mina)).toBe(
    100 - FURNITURE_PRICES.leftFrontSmall - FURNITURE_PRICES.rightBackBig,
  );
});
