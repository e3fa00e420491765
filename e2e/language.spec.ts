/*
 * Changes the language on one phone and follows the change on the other, which shows a shop page
 * at that moment. It covers texts of the app, names that come from the server, a restart and the
 * website in its frame.
 */
import { expect, test } from './phones.ts';
import { signUpTogether } from './steps.ts';

test('one partner chooses the language of both phones', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  // Visits the timeline while it is still English, so that the later check meets a page that has
  // to change its words and not one opened for the first time.
  await jun.getByRole('tab', { name: 'Kinlog' }).click();
  await expect(jun.getByText('Our first day')).toBeVisible();
  await jun.getByRole('tab', { name: 'Home' }).click();
  await jun.getByRole('button', { name: /^Pebble/ }).click();
  await expect(jun.getByText('Breakfast Wardrobe')).toBeVisible();

  await mina.getByRole('tab', { name: 'The two of us' }).click();
  await mina.getByRole('button', { name: 'System Setting' }).click();
  await mina.getByRole('button', { name: 'Language Setting' }).click();

  await mina.getByText('Deutsch (Beta)').last().click();
  // The choice concerns both partners, so OK stays disabled until the checkbox is ticked.
  await expect(mina.getByRole('button', { name: 'OK' })).toBeDisabled();
  await mina.getByRole('checkbox').click();
  await mina.getByRole('button', { name: 'OK' }).click();

  await expect(mina.getByRole('heading', { name: 'Welche Sprache sprecht ihr?' })).toBeVisible();
  // What the server has named speaks German, too.
  await expect(jun.getByText('Frühstücksschrank')).toBeVisible();
  await jun.getByRole('button', { name: 'Zurück' }).click();
  await jun.getByRole('tab', { name: 'Kinlog' }).click();
  await expect(jun.getByText('Unser erster Tag')).toBeVisible();
  await jun.reload();
  await jun.getByRole('tab', { name: 'Wir beide' }).click();
  // So does the website, in an English browser.
  await jun.getByRole('button', { name: 'Neuigkeiten' }).click();
  await expect(jun.frameLocator('iframe').getByRole('heading')).toHaveText('Mitteilungen');
});
