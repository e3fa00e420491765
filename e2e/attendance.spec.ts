import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  ask,
  connect,
  openDailyPebbles,
  signUp,
  takeDailyPebbles,
  takeWelcomePebbles,
} from './steps.ts';

const pebbles = async (phone: Page) => (await ask(phone, '{ couple { pebble } }')).couple.pebble;

const setAds = (phone: Page, ads: string) =>
  phone.evaluate(
    (body) =>
      fetch('/test/settings', {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(body),
      }),
    { ads },
  );

test('the day’s pebbles come without an ad, and twice as many with one', async ({ mina, jun }) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  await connect(mina, jun);
  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);

  await takeDailyPebbles(mina);
  await expect(mina.getByRole('button', { name: /203/ })).toBeVisible();
  await expect(mina.getByRole('button', { name: /today's pebbles/i })).toHaveCount(0);

  await openDailyPebbles(jun);
  await jun.getByRole('button', { name: 'Pebbles x2' }).click();
  await jun.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(jun.getByRole('button', { name: /209/ })).toBeVisible();
  expect(await pebbles(mina)).toBe(209);
});

test('an ad that fails costs nobody the pebbles', async ({ mina, jun }) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  await connect(mina, jun);
  await takeWelcomePebbles(jun);
  await setAds(jun, 'fail');
  await jun.clock.install();
  await jun.reload();

  await openDailyPebbles(jun);
  await jun.getByRole('button', { name: 'Pebbles x2' }).click();
  const ad = jun.getByRole('dialog', { name: 'Ad' });
  await expect(ad.getByRole('button', { name: 'OK' })).toBeDisabled();
  await jun.clock.runFor(15_000);
  await ad.getByRole('button', { name: 'OK' }).click();
  await expect(jun.getByText('You received more pebbles!')).toBeVisible();
  await jun.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(jun.getByRole('button', { name: /106/ })).toBeVisible();
  expect(await pebbles(jun)).toBe(106);
});
