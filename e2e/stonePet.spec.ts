import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  ask,
  newestQuestion,
  setPairloTime,
  signUpTogether,
  sleep,
  takeDailyPebbles,
} from './steps.ts';

const answer = async (...phones: Page[]) => {
  for (const phone of phones) await answerUnseen(phone);
};

const news = 'Turns into a Stone';
const stone = (phone: Page) => phone.getByRole('button', { name: 'Please save the Nubbit' });

test('a pet that waits too long for a question turns to stone until both wake it', async ({
  mina,
  jun,
}) => {
  test.slow();
  for (const phone of [mina, jun]) {
    await phone.clock.install();
    await phone.reload();
  }
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  await answer(mina, jun);
  for (const phone of [mina, jun])
    await ask(phone, 'mutation { getWelcomePebble { id } checkPetEvolve }');
  await sleep(1, mina, jun);
  await ask(jun, 'mutation { createNextQna { id } }');

  await sleep(4, mina, jun);
  await mina.reload();
  await mina.getByRole('dialog', { name: news }).getByRole('button', { name: 'OK' }).click();
  await takeDailyPebbles(mina);
  const pet = mina.getByRole('button', { name: 'Nubbit', exact: true });
  await pet.click();
  await mina.getByRole('button', { name: 'Close' }).click();
  await pet.click();
  await expect(mina.getByText(/five more minutes|dreamed of|so quiet/)).toBeVisible();

  await answer(mina, jun);
  const waking = mina.getByRole('button', { name: /received today's question/ });
  await waking.click();
  await expect(mina.getByRole('heading', { name: 'You finally rescued me!' })).toHaveCount(0);
  await stone(mina).click();
  await expect(mina.getByRole('heading', { name: 'You finally rescued me!' })).toBeVisible();
  await mina.getByRole('button', { name: 'OK' }).click();
  await expect(waking).toHaveCount(0);
  expect((await newestQuestion(jun)).number).toBe(3);

  // The next time, the stone is whole again, and nobody is told the news twice.
  await answer(mina);
  await sleep(4, mina, jun);
  await answer(jun);
  await ask(mina, 'mutation { checkPetEvolve }');
  await takeDailyPebbles(mina);
  await waking.click();
  await expect(stone(mina)).toBeEnabled();
  await expect(mina.getByRole('button', { name: 'OK' })).toHaveCount(0);
});
