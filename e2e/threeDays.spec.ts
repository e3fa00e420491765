import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  openQuestion,
  saveAnswer,
  signUpTogether,
  sleep,
  takeDailyPebbles,
  takeWelcomePebbles,
  writeAnswer,
} from './steps.ts';

const chooseTime = async (phone: Page) => {
  await phone.getByRole('button', { name: /When shall I bring your questions/ }).click();
  await phone.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(phone.getByRole('dialog')).toHaveCount(0);
  await phone
    .getByRole('button', { name: /^\d\d : \d\d$/, disabled: false })
    .first()
    .click();
  await phone.getByRole('button', { name: 'OK' }).click();
  await phone.getByRole('button', { name: "We've confirmed it" }).click();
  await phone.getByRole('button', { name: 'Set' }).click();
  await expect(phone.getByRole('heading', { name: /Our Pairlo Time is set/ })).toBeVisible();
  await phone.getByRole('button', { name: 'OK' }).click();
};

const answer = async (phone: Page, text: string) => {
  await openQuestion(phone);
  await writeAnswer(phone, 'Love you, muah!', text);
  await saveAnswer(phone);
  await phone.getByRole('button', { name: 'Close' }).click();
};

const watchEvolution = async (phone: Page, words: RegExp, news: string) => {
  await phone.getByRole('button', { name: words }).click();
  await phone.getByRole('button', { name: 'Tap Nubbit to help it grow!' }).click();
  await expect(phone.getByRole('heading', { name: news })).toBeVisible();
  await phone.getByRole('button', { name: 'OK' }).click();
};

test('a couple lives through its first three days', async ({ mina, jun }) => {
  test.slow();
  for (const phone of [mina, jun]) {
    await phone.clock.install();
    await phone.reload();
  }
  await signUpTogether(mina, jun);

  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);
  await expect(mina.getByRole('button', { name: /200/ })).toBeVisible();
  await expect(jun.getByRole('button', { name: /200/ })).toBeVisible();
  await Promise.all([takeDailyPebbles(mina), takeDailyPebbles(jun)]);

  // The first touch is explained, the second one answered.
  const pet = mina.getByRole('button', { name: 'Nubbit', exact: true });
  await pet.click();
  await mina.getByRole('button', { name: 'Close' }).click();
  await pet.click();
  await expect(mina.getByText(/tickles|when you two are here|said "I love you"/)).toBeVisible();

  await chooseTime(mina);
  await expect(jun.getByRole('button', { name: /first impression/ })).toBeVisible();
  await answer(mina, 'You held the door with your foot.');
  await answer(jun, 'Your laugh came in before you did.');
  for (const phone of [mina, jun])
    await watchEvolution(phone, /something is moving/, 'The egg has wobbled!');
  await expect(mina.getByRole('button', { name: /Love battery all charged/ })).toBeVisible();

  // Whoever comes first opens the next question for both.
  for (const [opener, other, day] of [
    [jun, mina, 2],
    [mina, jun, 3],
  ] as const) {
    await sleep(1, mina, jun);
    await expect(other.getByText(`Together for${day}days`)).toBeVisible();
    await Promise.all([takeDailyPebbles(mina), takeDailyPebbles(jun)]);
    await opener.getByRole('button', { name: /received today's question/ }).click();
    await expect(other.getByRole('button', { name: /received today's question/ })).toHaveCount(0);
    await answer(other, `Words of day ${day}`);
    await answer(opener, `More words of day ${day}`);
  }
  await watchEvolution(mina, /getting tight/, 'Two little feet! 🐣');
  await mina.getByRole('button', { name: /Love battery all charged/ }).click();
  await expect(mina.getByText('More words of day 3')).toBeVisible();
});
