/*
 * Plays the feeding game on one phone of a connected couple and follows the counter on its retry
 * button, through an ad that is watched and one that is closed early. The setup signs both up,
 * connects them and takes Mina's pebbles; before connecting there must be no feed button at all.
 * Each test begins with one full meal and goes on from the counter which that leaves.
 */
import type { Page } from '@playwright/test';
import { MEALS_A_DAY } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import { connect, countPebbles, signUp, takeWelcomePebbles } from './steps.ts';

/** A meal with its shuffle, also where the machine is busy with other things. */
const MEAL = { timeout: 30_000 };

/**
 * The count is read once, then the label gets time to catch up with it.
 */
const expectCountedPebbles = async (phone: Page) => {
  const pebbles = await countPebbles(phone);
  await expect(phone.getByRole('button', { name: `Pebble ${pebbles}` })).toBeVisible();
};

const spoon = (phone: Page) => phone.getByRole('button', { name: 'Feed Nubbit' });
const tryAgain = (phone: Page, left: number) =>
  phone.getByRole('button', { name: `Try again (${left}/${MEALS_A_DAY - 1})` });

const eat = async (phone: Page) => {
  await spoon(phone).click();
  await phone.getByRole('dialog', { name: 'Feed Nubbit' }).locator('canvas').click(MEAL);
  await expect(tryAgain(phone, MEALS_A_DAY - 1)).toBeVisible(MEAL);
};

test.beforeEach(async ({ mina, jun }) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  await expect(spoon(mina)).toHaveCount(0);
  await connect(mina, jun);
  await takeWelcomePebbles(mina);
});

test('the pet eats, and once more after an ad', async ({ mina }) => {
  const fetched: string[] = [];
  mina.on('request', (request) => fetched.push(request.url()));
  await expect(spoon(mina)).toBeVisible();
  const ofTheGame = () => fetched.filter((url) => /\.(riv|wasm)/.test(url)).length;
  expect(ofTheGame()).toBe(0);

  await eat(mina);
  expect(ofTheGame()).toBe(2);
  await tryAgain(mina, MEALS_A_DAY - 1).click();
  // The retry needs no tap on the canvas: the counter drops by one after the ad.
  await expect(tryAgain(mina, MEALS_A_DAY - 2)).toBeVisible(MEAL);
  await mina.getByRole('button', { name: "I'll feed you next time" }).click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await expectCountedPebbles(mina);
});

test('an ad that is broken off ends the game, and the next one feeds the pet', async ({ mina }) => {
  await eat(mina);
  await tryAgain(mina, MEALS_A_DAY - 1).click();
  await mina.getByRole('button', { name: 'Close ad' }).click();
  const alert = mina.getByRole('alertdialog', { name: 'Oops' });
  await expect(alert.getByText(/ended abnormally/)).toBeVisible();
  await alert.getByRole('button').click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await expectCountedPebbles(mina);

  // The broken ad has used up no meal. The counter stood at MEALS_A_DAY - 1 and this feeding takes
  // it to MEALS_A_DAY - 2, not one lower.
  await spoon(mina).click();
  await expect(tryAgain(mina, MEALS_A_DAY - 2)).toBeVisible(MEAL);
});
