/*
 * Locks the app with a stored code and checks that the prompt holds at the start, against the back
 * button and after the app was away. The code is planted in local storage, and a reload makes the
 * app read it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { putAway, signUp } from './steps.ts';

/**
 * The doubled backslash is an escape; the key itself contains one.
 */
const RECORD = 'mmkv.default\\passwordArray';

const enter = async (phone: Page, code: string) => {
  for (const digit of code) await phone.getByRole('button', { name: digit, exact: true }).click();
};

test('a locked app asks for its code at the start and when it comes back', async ({ mina }) => {
  await signUp(mina, 'Mina');
  // As earlier versions kept it, the digits in the clear.
  await mina.evaluate((key) => localStorage.setItem(key, '["4","0","7","1"]'), RECORD);
  await mina.reload();
  const prompt = mina.getByRole('heading', { name: 'Enter your password' });
  const eggs = mina.getByRole('progressbar', { name: 'Enter your password' });
  await expect(prompt).toBeVisible();
  // What home does on "back" comes later than the lock.
  await expect(mina).toHaveURL(/\/home$/);
  await mina.waitForTimeout(1_500);
  await mina.goBack();
  await expect(mina.getByRole('alertdialog')).toHaveCount(0);

  // Wrong in the last digit only: the progress returns to 0 and the prompt stays.
  await enter(mina, '4072');
  await expect(eggs).toHaveAttribute('aria-valuenow', '0');
  await expect(prompt).toBeVisible();
  await enter(mina, '4071');
  await expect(prompt).toHaveCount(0);
  // The right code also rewrites the old record into one with a digest.
  expect(await mina.evaluate((key) => localStorage.getItem(key), RECORD)).toContain('digest');

  await putAway(mina, true);
  await expect(prompt).toBeVisible();
  await putAway(mina, false);
  await mina.goBack();
  await expect(prompt).toBeVisible();
  await mina.keyboard.type('4071');
  await expect(prompt).toHaveCount(0);
  await expect(mina.getByRole('tab', { name: 'Home' })).toBeVisible();
});
