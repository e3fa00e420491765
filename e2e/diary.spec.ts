/*
 * Follows a page of the pet's diary from buying it to seeing it on both phones' home screens, and
 * checks that the list of pages keeps its place. The first test goes through the shop by hand,
 * once giving up and once losing the server's reply. The second draws its pages by request, as
 * only a long list can show whether the scroll position survives.
 */
import type { Page } from '@playwright/test';
import { DRAW_DIARY_PRICE } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import {
  ask,
  changeSettings,
  loseAnswer,
  signUp,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
} from './steps.ts';

const DIARY = { name: "Nubbit's Diary" };

/**
 * Stops while the pet is still writing and nothing has been paid, so that the caller can either
 * close the page or go on with OK. Waiting for the dialog to disappear keeps the next press from
 * landing on the purchase sheet.
 */
const buyPage = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'The two of us' }).click();
  await phone.getByRole('button', { name: /^Pebble/ }).click();
  await phone.getByRole('tab', { name: 'Items' }).click();
  await phone.getByRole('button', DIARY).click();
  await phone.getByRole('button', { name: 'Purchase', exact: true }).click();
  await expect(phone.getByText(/Nubbit is writing/)).toBeVisible();
  await expect(phone.getByRole('dialog')).toHaveCount(0);
};

test('a page of the diary is drawn, read by both, and hangs at home as long as they like', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);
  await Promise.all([takeDailyPebbles(mina), takeDailyPebbles(jun)]);

  // Whoever thinks better of it pays nothing.
  await mina.getByRole('button', { name: 'Notification' }).click();
  await buyPage(mina);
  await mina.getByRole('button', { name: 'Close' }).click();
  await expect(mina.getByRole('tab', { name: 'Items' })).toBeVisible();
  await mina.getByRole('button', { name: 'Back' }).click();

  // The pet has written and been paid, but the phone doesn't hear of that.
  await buyPage(mina);
  // Set up between buying and OK because it is OK that sends the draw. The next OK dismisses the
  // alert, and the one after it asks again for the page already paid for.
  await loseAnswer(mina, 'drawDiary');
  await mina.getByRole('button', { name: 'OK' }).click();
  await mina.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await mina.getByRole('button', { name: 'OK' }).click();
  await expect(mina.getByText(/You discovered a new page/)).toBeVisible();
  await mina.getByRole('button', { name: 'Display' }).click();
  await expect(mina.getByRole('button', { name: /161/ })).toBeVisible();
  // It closes what was open at home, so "back" leads out of the app.
  await mina.goBack();
  await mina.getByRole('alertdialog').getByRole('button', { name: 'No' }).click();

  await jun.getByRole('button', DIARY).click();
  // Which page was drawn is left to chance, one of the first six here, so its title is read from
  // the dialog and used to find the same page in the list later.
  const page = jun.getByRole('dialog', { name: /^#0[1-6] / });
  const title = (await page.getAttribute('aria-label')) ?? '';
  await expect(page.getByText(title)).toBeVisible();
  await jun.keyboard.press('Escape');

  await jun.getByRole('tab', { name: 'The two of us' }).click();
  await jun.getByRole('button', DIARY).click();
  await jun.getByRole('button', { name: title }).click();
  await jun.getByRole('button', { name: 'Hide' }).click();
  await expect(jun.getByRole('button', { name: 'Display' })).toBeVisible();
  // Jun hides the page on his phone, and it has to leave Mina's home as well, since the two share
  // one.
  await expect(mina.getByRole('button', DIARY)).toHaveCount(0);
});

test('the list stands where it stood, also once a page from its end hangs at home', async ({
  mina,
}) => {
  // At the latest, so many draws fill four chapters.
  const draws = 70;
  // Comes before signing up, so that the new couple starts with enough for all 70 draws.
  await changeSettings(mina, { newCouplePebbles: draws * DRAW_DIARY_PRICE });
  await signUp(mina, 'Mina');
  for (let count = 0; count < draws; count += 1)
    await ask(mina, 'mutation { drawDiary { diary { id } } }');

  await mina.getByRole('tab', { name: 'The two of us' }).click();
  await mina.getByRole('button', DIARY).click();
  // The wheel turns whatever lies under the pointer, so the pointer is first brought over the
  // list.
  await mina.getByRole('button', { name: '#01 My planet' }).hover();
  await mina.mouse.wheel(0, 2_000);
  const page = mina.getByRole('button', { name: '#24 Two lit windows' });
  await page.click();
  await mina.getByRole('button', { name: 'Display' }).click();
  await expect(mina.getByRole('button', { name: 'Hide' })).toBeVisible();
  await mina.getByRole('button', { name: 'Close' }).click();
  // A button scrolled out of sight still counts as visible; only the viewport check shows that the
  // list has kept its place.
  await expect(page).toBeInViewport();
});
