/*
 * Changes the rug and the wall of a shared room and checks that both phones show the same. Jun
 * first acts by direct requests while Mina's sheet is open; after that Mina uses the sheet
 * herself, with a failed request, a press outside it and a purchase on the way. piece finds what
 * lies in the room by its picture, and each step starts from the room that the one before it left.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { ask, press, signUpTogether, takeWelcomePebbles } from './steps.ts';

/** Where a piece is in sight, by its picture. */
const piece = (phone: Page, picture: string) =>
  phone.locator(`img[src*="/room/${picture}."]`).filter({ visible: true });

/**
 * Sent in Jun's name straight to the server, so the room changes without anything being pressed on
 * his phone.
 */
const TAKE_RUG = 'mutation { unequipCoupleObjetItem(input: { position: CARPET }) { success } }';
const LAY_RUG = `mutation ($id: ID!) {
  equipCoupleObjetItem(input: { position: CARPET, id: $id }) { coupleObjetItem { id } }
}`;

test('one partner puts the rug away and lays a new one, and the other sees it lie there', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);
  await expect(piece(jun, 'home-carpet')).toHaveCount(1);

  // A sheet in which nothing was picked follows the room, and its OK leaves the room alone.
  await press(mina, 'Interior Decor');
  await press(mina, 'Rug');
  const rug = mina.getByRole('dialog', { name: 'Rug' });
  // The id has to be read before the rug is taken away, because laying it back needs it and the
  // position is empty by then.
  const { couple } = await ask(jun, '{ couple { activeObjetItem { carpet { id } } } }');
  await ask(jun, TAKE_RUG);
  await expect(rug.getByRole('button', { name: 'Empty' })).toHaveAttribute('aria-pressed', 'true');
  await press(mina, 'OK');
  await expect(rug).toHaveCount(0);
  // Had Mina's OK sent something of its own, it could have disturbed the room. The rug that Jun
  // lays back has to show up on her phone.
  await ask(jun, LAY_RUG, { id: couple.activeObjetItem.carpet.id });
  await expect(piece(mina, 'home-carpet').first()).toBeVisible();

  await press(mina, 'Rug');
  await expect(rug.getByRole('button', { name: 'Round Rug' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  await rug.getByRole('button', { name: 'Empty' }).click();
  // The double press checks that a second click on OK, while the sheet is closing, does no harm to
  // the removal.
  await rug.getByRole('button', { name: 'OK' }).dblclick();
  await expect(rug).toHaveCount(0);
  await expect(piece(mina, 'home-carpet')).toHaveCount(0);
  await expect(piece(jun, 'home-carpet')).toHaveCount(0);

  // What can't be sent is taken back, and said.
  await mina.route('**/graphql', (route) =>
    route.request().postData()?.includes('Unmount') ? route.abort() : route.continue(),
  );
  // Requests that contain 'Unmount' are cut off and the others pass, so emptying the wall fails
  // while the rest of the app works.
  await press(mina, 'Right Wall');
  const wall = mina.getByRole('dialog', { name: 'Right Wall' });
  await wall.getByRole('button', { name: 'Empty' }).click();
  await wall.getByRole('button', { name: 'OK' }).click();
  await mina.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // The wall piece was never removed on the server, so it has to come back after the notice is
  // closed.
  await expect(piece(mina, 'home-rightWall').first()).toBeVisible();
  await mina.unroute('**/graphql');

  // Pressing beside the sheet changes nothing.
  await press(mina, 'Rug');
  await rug.getByRole('button', { name: 'Round Rug' }).click();
  // The pick shows before it is saved: two pictures are in sight with the sheet open, and none
  // once it is left without OK.
  await expect(piece(mina, 'home-carpet')).toHaveCount(2);
  await mina.mouse.click(20, 100);
  await expect(piece(mina, 'home-carpet')).toHaveCount(0);

  await press(mina, 'Rug');
  await rug.getByRole('tab', { name: 'Shop' }).click();
  await rug.getByRole('button', { name: 'Picnic Blanket' }).click();
  await press(mina, 'Purchase');
  await press(mina, 'OK');
  await press(mina, 'Place now');
  // Both phones are checked, since a piece that is placed straight from the shop has to reach the
  // partner, too.
  for (const phone of [mina, jun]) await expect(piece(phone, 'lake-carpet').first()).toBeVisible();

  // Now it belongs to the couple, and the sheet shows the tab that was open last.
  await press(mina, 'Rug');
  // The sheet opens on Shop again, where neither rug is listed, as the couple owns both. The
  // blanket is then found under Owned.
  await expect(rug.getByRole('button', { name: 'Round Rug' })).toHaveCount(0);
  await expect(rug.getByRole('button', { name: 'Picnic Blanket' })).toHaveCount(0);
  await rug.getByRole('tab', { name: 'Owned' }).click();
  await rug.getByRole('button', { name: 'Picnic Blanket' }).click();
  await expect(mina.getByText('Ants are welcome in the lower left corner.')).toBeVisible();
});
