/*
 * Plays the first naming and a later renaming of a pet that two partners share, on two phones at
 * once. Both phones open the naming purchase before either sends a name, so the test settles who
 * wins, who is turned away and how often the couple pays. buy leads to the name field, propose
 * fills and confirms it, and register also waits for the success message and closes it. The pebble
 * balance is shared and runs through the whole test.
 */
import type { Page } from '@playwright/test';
import { PET_NAME_PRICE, PET_RENAME_PRICE, WELCOME_PEBBLES } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import { answerUnseen, ask, signUpTogether, takeWelcomePebbles } from './steps.ts';

const buy = async (phone: Page, item: string) => {
  await phone.getByRole('button', { name: item }).click();
  await phone.getByRole('button', { name: 'Purchase', exact: true }).click();
  await phone.getByRole('button', { name: 'Yes, we did!' }).click();
};

const propose = async (phone: Page, name: string) => {
  await phone.getByRole('textbox').fill(name);
  await phone.getByRole('button', { name: "That's the one!" }).click();
  await phone.getByRole('button', { name: 'Yes, we did!' }).click();
};

/**
 * The exact match keeps a balance of 50 from being found inside 150.
 */
const balance = (phone: Page, pebbles: number) =>
  phone.getByText(`${pebbles}`, { exact: true }).filter({ visible: true });

const register = async (phone: Page, name: string) => {
  await propose(phone, name);
  // The name goes into the pattern unescaped, so a name with regular expression signs would need
  // escaping first.
  await expect(phone.getByText(new RegExp(`Take good care of ${name}Nub`))).toBeVisible();
  await phone.getByRole('button', { name: 'OK' }).click();
};

test('one partner names the pet, the other gives it a better name', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);
  await Promise.all([answerUnseen(mina), answerUnseen(jun)]);
  await ask(mina, 'mutation { checkPetEvolve }');
  for (const phone of [mina, jun]) await phone.goto(`${phone.origin}/shop/ITEM`);

  for (const phone of [mina, jun]) await buy(phone, 'Name Nubbit');
  await register(mina, 'Mochi');
  await propose(jun, 'Pea');
  await expect(jun.getByText(/Your love was faster/)).toBeVisible();
  await jun.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // Both welcome gifts land in one balance and one naming price comes off: Jun's late try costs
  // nothing.
  const left = 2 * WELCOME_PEBBLES - PET_NAME_PRICE;
  await expect(balance(mina, left)).toBeVisible();

  await buy(jun, 'Change name');
  await expect(jun.getByRole('textbox')).toHaveValue('Mochi');
  // The field starts with the present name, and the button stays disabled until register fills in
  // another.
  await expect(jun.getByRole('button', { name: "That's the one!" })).toBeDisabled();
  await register(jun, 'Pea');
  for (const phone of [mina, jun])
    await expect(balance(phone, left - PET_RENAME_PRICE)).toBeVisible();
});
