/*
 * Loses the server's answers at awkward moments and checks that both phones still agree
 * afterwards. Each test sets loseAnswer for one mutation by name just before the press that sends
 * it, then either tries again or walks away. The outcome is read from the timeline, the pebbles or
 * the landing page, so a change made twice or not at all would show.
 */
import type { Page } from '@playwright/test';
import { format } from 'date-fns/format';
import { expect, test } from './phones.ts';
import {
  countPebbles,
  loseAnswer,
  press,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
  todayOn,
} from './steps.ts';

const HEADING = 'What would you like to log?';

/** The phone has asked in vain, and says so. */
const hearOfFailure = async (phone: Page) => {
  await expect(phone.getByText(/Pairlo can't be reached/)).toBeVisible();
  await press(phone, 'OK');
};

const openTimeline = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'Kinlog' }).click();
  await expect(phone.getByText('Our first day')).toBeVisible();
};

/**
 * Wants Mina's name before the text, so only a row that names her as well as the entry counts.
 */
const row = (phone: Page, text: string) =>
  phone.getByRole('button', { name: new RegExp(`Mina.*${text}`) });

/**
 * A press of 700 ms counts as holding the row, which opens its menu instead of the day.
 */
const hold = async (phone: Page, text: string, action: string) => {
  await row(phone, text).click({ delay: 700 });
  await press(phone, action);
};

/**
 * Stops one step before Done, so that the caller can still arrange which answer gets lost.
 */
const reword = async (phone: Page, former: string, text: string) => {
  await hold(phone, former, 'Edit Kinlog');
  await phone.getByRole('textbox', { name: HEADING }).fill(text);
  await press(phone, 'Next');
  await press(phone, 'Next');
};

const expectOnBoth = async (phones: Page[], text: string, count = 1) => {
  for (const phone of phones) await expect(row(phone, text)).toHaveCount(count);
};

test('an entry is the same on both phones, whatever answers get lost', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const phones = [mina, jun];
  await Promise.all(phones.map(openTimeline));

  await press(mina, HEADING);
  await mina.getByRole('textbox', { name: HEADING }).fill('Soup');
  await press(mina, 'Next');
  await mina.getByRole('radio', { name: '2', exact: true }).click();
  await press(mina, 'Next');
  await mina.getByRole('checkbox', { name: format(await todayOn(mina), 'PPPP') }).click();
  await loseAnswer(mina, 'KinlogCreateKinlogDiaryMutation');
  await press(mina, 'Done');
  await hearOfFailure(mina);
  // Jun's phone shows the entry although Mina's reported a failure: the server had done its work.
  await expect(row(jun, 'Soup')).toBeVisible();

  // She doesn't know that it is there, and thinks better of it.
  await press(mina, 'Previous');
  await press(mina, 'Previous');
  await mina.getByRole('textbox', { name: HEADING }).fill('Salad');
  await press(mina, 'Next');
  await mina.getByRole('radio', { name: '3', exact: true }).click();
  await press(mina, 'Next');
  await press(mina, 'Done');
  await press(mina, 'Close ad');
  // The second Done has to change the entry that already exists. Had it created another, Soup
  // would still stand beside Salad.
  await expectOnBoth(phones, 'Salad');
  await expectOnBoth(phones, 'Soup', 0);

  await reword(mina, 'Salad', 'Bread');
  // Only one answer is lost, so the phone gets through by itself and no failure is reported.
  await loseAnswer(mina, 'KinlogUpdateKinlogDiaryMutation', { times: 1 });
  await press(mina, 'Done');
  await expectOnBoth(phones, 'Bread');

  // What the server hasn't heard either is still to be done.
  await reword(mina, 'Bread', 'Butter');
  await loseAnswer(mina, 'KinlogUpdateKinlogDiaryMutation', { isUnheard: true });
  await press(mina, 'Done');
  await hearOfFailure(mina);
  // Here the request itself never arrived, so Jun still sees the former text, and pressing Done
  // once more does the work.
  await expect(row(jun, 'Bread')).toBeVisible();
  await press(mina, 'Done');
  await expectOnBoth(phones, 'Butter');

  await reword(mina, 'Butter', 'Cheese');
  await loseAnswer(mina, 'KinlogUpdateKinlogDiaryMutation');
  await press(mina, 'Done');
  await hearOfFailure(mina);
  // Mina closes the form instead of trying again, and her own timeline must still learn that the
  // change went through.
  await press(mina, 'Close');
  await expectOnBoth(phones, 'Cheese');

  await loseAnswer(mina, 'KinlogDeleteKinlogDiaryMutation');
  await hold(mina, 'Cheese', 'Delete');
  await hearOfFailure(mina);
  await expectOnBoth(phones, 'Cheese', 0);
});

test('a costume is paid once, also after the restart that its failure advises', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  for (const phone of [mina, jun]) {
    await takeWelcomePebbles(phone);
    await takeDailyPebbles(phone);
  }
  // Goes as far as the wardrobe and leaves the paying press to the caller. It begins by loading
  // the shop's address, so calling it again also restarts the app.
  const draw = async () => {
    await mina.goto(`${mina.origin}/shop/STYLE`);
    await mina.getByRole('button', { name: /Breakfast Wardrobe/ }).click();
    await mina.getByRole('button', { name: /^Costume Draw, 50/ }).click();
    await mina.getByRole('dialog').getByRole('button', { name: 'Costume Draw' }).click();
    await expect(mina.getByText('Press the wardrobe to draw a costume!')).toBeVisible();
  };
  const pebbles = await countPebbles(mina);
  await draw();
  await loseAnswer(mina, 'PetSkinBundleGachaMutation');
  await press(mina, 'Costume Draw');
  await expect(mina.getByRole('dialog', { name: 'Please try again.' })).toBeVisible();
  await draw();
  await press(mina, 'Costume Draw');
  await expect(mina.getByRole('button', { name: 'Draw again' })).toBeVisible();
  // Counted on Jun's phone, as the couple shares its pebbles. Two draws were pressed, but 50 are
  // gone and not 100: the second delivers what the first has paid for.
  expect(await countPebbles(jun)).toBe(pebbles - 50);
});

test('whoever leaves has left, whatever answers get lost', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const openSettings = async (phone: Page) => {
    await phone.getByRole('tab', { name: 'The two of us' }).click();
    await press(phone, 'System Setting');
  };
  const confirm = (phone: Page, name: string) =>
    phone.getByRole('alertdialog').getByRole('button', { name }).click();
  const landing = (phone: Page) => phone.getByRole('tab', { name: '4 / 4' });

  await openSettings(mina);
  await press(mina, 'Sign out');
  // One lost answer goes unnoticed. Further down no limit is set, so the phone reports the
  // failure, but it still ends on the landing page.
  await loseAnswer(mina, 'UserSignOutMutation', { times: 1 });
  await confirm(mina, 'Sign out');
  await expect(landing(mina)).toBeVisible();
  await expect(mina.getByRole('alertdialog')).toHaveCount(0);

  await landing(mina).click();
  await press(mina, 'Continue with Google');
  await press(mina, 'Mina');
  await openSettings(mina);
  await press(mina, 'Sign out');
  await loseAnswer(mina, 'UserSignOutMutation');
  await confirm(mina, 'Sign out');
  await hearOfFailure(mina);
  await expect(landing(mina)).toBeVisible();
  await expect(mina.getByRole('alertdialog')).toHaveCount(0);

  const lockCode = 'mmkv.default\\passwordArray';
  // Gives Jun a lock code, to show at the end that leaving removes it from the phone even when the
  // answer is lost.
  await jun.evaluate((key) => localStorage.setItem(key, '["4","0","7","1"]'), lockCode);
  await openSettings(jun);
  await press(jun, 'Couple Connection');
  await press(jun, /Disconnect with partner/);
  await press(jun, 'Disconnect');
  await loseAnswer(jun, 'UserResetMutation');
  await confirm(jun, 'Disconnect');
  await expect(landing(jun)).toBeVisible();
  await expect(jun.getByRole('alertdialog')).toHaveCount(0);
  expect(await jun.evaluate((key) => localStorage.getItem(key), lockCode)).toBeNull();
});
