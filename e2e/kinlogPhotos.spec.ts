import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { signUpTogether } from './steps.ts';

const BREAKFAST = 'src/assets/images/kinlog/kinlogTutorialStart.png';
const LUNCH = 'src/assets/images/kinlog/kinlogTutorialMain.png';

const NOBODY = /What does your day look like/;
const ONE = /One more photo makes it the two of you/;
const BOTH = /A day seen by both of you/;

const openKinlog = (phone: Page) => phone.getByRole('tab', { name: 'Kinlog' }).click();
const press = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name }).click();

/** Picks a file where `open` asks for one, and cuts out what the frame shows first. */
const pick = async (phone: Page, file: string, open: () => Promise<void>) => {
  const chooser = phone.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(file);
  await press(phone, 'Choose');
};
const print = (phone: Page, place: 1 | 2, text: RegExp) =>
  phone.getByRole('button', { name: new RegExp(`^${place} / 2, ${text.source}`) });

/** The addresses of the photos in sight that have really come. */
const photosIn = (phone: Page) =>
  phone
    .locator('img[src*="/v2/kinlog/photos/"]:visible')
    .evaluateAll((all) =>
      (all as HTMLImageElement[])
        .filter(({ naturalWidth }) => naturalWidth > 0)
        .map(({ src }) => new URL(src).pathname),
    );

test('both show their day, one photo is replaced and one deleted', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await Promise.all([openKinlog(mina), openKinlog(jun)]);
  await pick(mina, BREAKFAST, () => print(mina, 1, NOBODY).click());
  await expect(mina.getByText(ONE)).toBeVisible();
  await pick(jun, LUNCH, () => print(jun, 2, ONE).click());
  for (const phone of [mina, jun]) {
    await expect(phone.getByText(BOTH)).toBeVisible();
    await expect.poll(async () => (await photosIn(phone)).length).toBe(2);
  }
  const [lunch, breakfast] = await photosIn(jun);

  await print(mina, 1, BOTH).click();
  const menu = mina.getByRole('main').getByRole('button', { name: 'Edit' });
  await expect(mina.getByRole('img', { name: 'Jun' })).toBeVisible();
  await mina.mouse.move(180, 400);
  await mina.mouse.wheel(0, 100);
  await expect(mina.getByRole('img', { name: 'Mina' })).toBeInViewport();
  await menu.click();
  await pick(mina, LUNCH, () => mina.getByRole('dialog').getByText('Edit').click());
  await expect.poll(async () => (await photosIn(jun))[1]).not.toBe(breakfast);
  expect((await photosIn(jun))[0]).toBe(lunch);
  await expect(mina.getByRole('img', { name: 'Mina' })).toBeInViewport();

  await menu.click();
  await mina.getByRole('dialog').getByText('Delete').click();
  await expect(jun.getByText(ONE)).toBeVisible();
  await expect(mina.getByRole('img', { name: 'Jun' })).toBeInViewport();
  await press(mina, 'Close');
  await expect(mina.getByText(ONE)).toBeVisible();
  expect(await photosIn(mina)).toEqual([lunch]);

  await press(mina, 'A calendar full of little seals');
  await expect.poll(() => photosIn(mina)).toEqual([lunch]);
});

test('a photo that got lost on its way can be sent again, and nobody has to wait for it', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await openKinlog(mina);
  const uploads = '**/v2/kinlog/photos/*';
  await mina.route(uploads, (route) => route.abort());
  await pick(mina, BREAKFAST, () => print(mina, 1, NOBODY).click());
  await mina.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(print(mina, 1, NOBODY)).toBeVisible();

  await mina.unroute(uploads);
  let goOn = () => {};
  const isHeldUp = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  await mina.route(uploads, async (route) => {
    if (route.request().method() === 'POST') await isHeldUp;
    await route.continue();
  });
  await pick(mina, BREAKFAST, () => print(mina, 1, NOBODY).click());
  await expect(mina.getByText("I'm taking a photo!")).toBeVisible();
  await mina.goBack();
  await press(mina, 'FAQ');
  const tab = mina.getByRole('tab', { name: 'Kinlog' });
  await expect(tab).toBeHidden();
  goOn();
  await openKinlog(jun);
  await expect(jun.getByText(ONE)).toBeVisible();
  await expect.poll(async () => (await photosIn(jun)).length).toBe(1);
  await expect(tab).toBeHidden();
});

test('nobody guesses where a photo lies', async ({ mina }) => {
  const statuses = await mina.evaluate(async () => {
    const guess = '/v2/kinlog/photos/00000000-0000-4000-8000-000000000000';
    const body = new FormData();
    body.append('file', new Blob(['?']), 'guess');
    const answers = [await fetch(guess), await fetch(guess, { method: 'POST', body })];
    return answers.map(({ status }) => status);
  });
  expect(statuses).toEqual([404, 403]);
});
