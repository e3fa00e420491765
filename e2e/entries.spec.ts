/*
 * Writes, edits and deletes calendar entries by hand and checks the result on the screens and on
 * the server. An entry goes through three steps, words, seal and days, and the helpers stop at the
 * days so that each test can choose its own. The first test has both partners change one entry at
 * the same time; the second loses replies and presses twice, and expects one entry and one
 * deletion. Requests are held back and let go at set moments to make these overlaps certain.
 */
import type { Page } from '@playwright/test';
import { format } from 'date-fns/format';
import { expect, test } from './phones.ts';
import {
  anySeal,
  ask,
  holdUp,
  loseAnswer,
  openMonth,
  press,
  sealOf,
  signUpTogether,
  todayOn,
} from './steps.ts';

const HEADING = 'What would you like to log?';

const pick = (phone: Page, day: Date) =>
  phone.getByRole('checkbox', { name: format(day, 'PPPP') }).click();

/** Days of this month that nothing else has marked. */
const freeDaysOn = async (phone: Page): Promise<[Date, Date, Date, Date]> => {
  const today = await todayOn(phone);
  // Today can take away one of the five at most, so four remain: on the 10th they are 8, 9, 11 and
  // 12, on the 20th 8 to 11. The defaults are there for the types and are not reached.
  const [first = 1, second = 1, third = 1, fourth = 1] = [8, 9, 10, 11, 12].filter(
    (day) => day !== today.getDate(),
  );
  const dayAt = (day: number) => new Date(today.getFullYear(), today.getMonth(), day);
  return [dayAt(first), dayAt(second), dayAt(third), dayAt(fourth)];
};

/** From the words to the days. */
const writeEntry = async (phone: Page, text: string, seal: string) => {
  // The same words are first something to press and then the name of the text field.
  await press(phone, HEADING);
  await phone.getByRole('textbox', { name: HEADING }).fill(text);
  await press(phone, 'Next');
  await phone.getByRole('radio', { name: seal, exact: true }).click();
  await press(phone, 'Next');
};

/**
 * Opens the day through its seal, keeps the entry pressed for 700 ms and takes one of the actions
 * that come up. The press is repeated until the action shows within half a second.
 */
const holdEntry = async (phone: Page, day: Date, text: string, action: string) => {
  await sealOf(phone, day).click();
  const choice = phone.getByRole('button', { name: action, exact: true });
  // A sheet that has just come up doesn't take presses yet.
  await expect(async () => {
    await phone.getByRole('dialog').getByText(text).click({ delay: 700 });
    await expect(choice).toBeVisible({ timeout: 500 });
  }).toPass();
  await choice.click();
};

const IDS = 'query ($input: KinlogsInput) { kinlogs(input: $input) { edges { node { id } } } }';
const REWORD =
  'mutation ($input: UpdateKinlogDiaryInput!) { updateKinlogDiary(input: $input) { kinlog { id } } }';

/** Gives the only entry of a day other words, and another seal. */
const reword = async (phone: Page, day: Date, title: string) => {
  const plainDateString = format(day, 'yyyyMMdd');
  // Takes the first entry found, so the day must hold exactly one.
  const { kinlogs } = await ask(phone, IDS, { input: { plainDateString } });
  const kinlogId = kinlogs.edges[0].node.id;
  // The day is sent along unchanged, so the entry stays where it is and just the words and the
  // seal differ.
  const input = { kinlogId, plainDateString, title, isWithUs: true, sealId: await anySeal(phone) };
  await ask(phone, REWORD, { input });
};

test('an entry for three days comes to the other phone, moves and goes', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await Promise.all([openMonth(mina), openMonth(jun)]);
  const [first, second, third, free] = await freeDaysOn(mina);

  await writeEntry(mina, 'Three days at the sea', '5');
  for (const day of [first, second, third]) await pick(mina, day);
  await press(mina, 'Done');
  await press(mina, 'Close ad');
  // Three days are told as the first and two more, and the title may be cut short.
  await expect(mina.getByText(/Three days at t.* \+ 2 days/)).toBeVisible();
  for (const phone of [mina, jun])
    for (const day of [first, second, third]) await expect(sealOf(phone, day)).toBeVisible();

  await holdEntry(mina, first, 'Three days at the sea', 'Edit Kinlog');
  await expect(mina.getByRole('textbox', { name: HEADING })).toHaveValue('Three days at the sea');
  await press(mina, 'Next');
  await press(mina, 'Next');
  // One entry is being edited, so the new day takes the place of the first instead of joining it.
  await pick(mina, free);
  // What she hasn't touched is his to change meanwhile, also before her phone has the whole entry.
  const letGo = await holdUp(mina, '**/graphql', (request) =>
    Boolean(request.postData()?.includes('query KinlogQuery')),
  );
  await reword(jun, first, 'Three days by the lake');
  // Mina is two steps past the text by now, yet it has to follow Jun's change because she left it
  // as it was.
  await expect(mina.locator('textarea')).toHaveValue('Three days by the lake');
  // Saved while her own query is still held back. The entry must keep Jun's words, which the
  // deletion below relies on to find it.
  await press(mina, 'Done');
  letGo();
  for (const phone of [mina, jun]) {
    await expect(sealOf(phone, free)).toBeVisible();
    await expect(sealOf(phone, first)).toHaveCount(0);
  }

  // The sheet of its former day still lies open.
  await mina.goBack();
  await holdEntry(mina, free, 'Three days by the lake', 'Delete');
  for (const phone of [mina, jun]) await expect(sealOf(phone, free)).toHaveCount(0);
});

const COUNT = 'query ($input: KinlogsInput) { kinlogs(input: $input) { count } }';

test('an entry that can’t be saved stays, and is saved and deleted once', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await openMonth(mina);
  const [day] = await freeDaysOn(mina);
  await writeEntry(mina, 'Soup for two', '2');
  await pick(mina, day);

  await loseAnswer(mina, 'KinlogCreateKinlogDiaryMutation');
  await press(mina, 'Done');
  await expect(mina.getByText(/Pairlo can't be reached/)).toBeVisible();
  await press(mina, 'OK');

  // Going back and forth shows that the failed attempt has left her choices in place.
  await press(mina, 'Previous');
  await expect(mina.getByRole('radio', { name: '2', exact: true })).toBeChecked();
  await press(mina, 'Next');
  // Keeps the second attempt under way, so that both the double press and the step back fall into
  // the time of saving. A request without a body has no post data and isn't held.
  const letGo = await holdUp(
    mina,
    '**/graphql',
    (request) => request.postData()?.includes('KinlogCreateKinlogDiaryMutation') ?? false,
  );
  await mina.getByRole('button', { name: 'Done' }).dblclick();
  // There is no way back while it is being saved.
  await mina.goBack();
  letGo();
  await press(mina, 'Close ad');
  await expect(sealOf(mina, day)).toBeVisible();
  const input = { plainDateString: format(day, 'yyyyMMdd') };
  // Asked of the server from Jun's side: the first attempt, whose reply was lost, and the two
  // presses after it have made one entry together.
  expect((await ask(jun, COUNT, { input })).kinlogs.count).toBe(1);

  await loseAnswer(mina, 'KinlogDeleteKinlogDiaryMutation');
  await holdEntry(mina, day, 'Soup for two', 'Delete');
  await press(mina, 'OK');
  // The server has done it, so the day is shown without it.
  await expect(mina.getByRole('dialog').getByText('Soup for two')).toHaveCount(0);
  await expect(sealOf(mina, day)).toHaveCount(0);
});
