/*
 * Follows the photos of a day on two paired phones, from picking a file to replacing, deleting or
 * losing one on its way. Each photo is chosen through pick, usually opened from one of the two
 * places that print finds by number and caption. The captions tell how many places are filled, so
 * they double as signals that a change has reached a phone. photosIn reads the addresses of loaded
 * photos, and comparing those tells a photo from its replacement. The last test does without the
 * app's pages and asks the server directly.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { ask, holdUp, press, signUpTogether } from './steps.ts';

const BREAKFAST = 'src/assets/images/kinlog/kinlogTutorialStart.png';
const LUNCH = 'src/assets/images/kinlog/kinlogTutorialMain.png';

const NOBODY = /What does your day look like/;
const ONE = /One more photo makes it the two of you/;
const BOTH = /A day seen by both of you/;

const openKinlog = (phone: Page) => phone.getByRole('tab', { name: 'Kinlog' }).click();
/** Picks a file where `open` asks for one, and cuts out what the frame shows first. */
const pick = async (phone: Page, file: string, open: () => Promise<void>) => {
  // Not awaited yet: the chooser appears only once open() has pressed, so awaiting here would
  // block, and listening after the press could miss the event.
  const chooser = phone.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(file);
  await press(phone, 'Choose');
};
/**
 * The button's name joins place and caption, so print(phone, 1, ONE) looks for a name that starts
 * with "1 / 2, One more photo makes it". The caller must pass the caption showing at that moment;
 * as soon as the second photo arrives, ONE no longer finds the button.
 */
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

/** Two fingers at one height move from these places to others. Tells where the photo lies then. */
const moveFingers = async (phone: Page, photo: string, from: number[], to: number[]) => {
  // Playwright's own touchscreen only taps, so a gesture with two fingers goes through the
  // DevTools protocol, which ties this helper to Chromium.
  const touch = await phone.context().newCDPSession(phone);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', places: number[]) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((x) => ({ x, y: 400 })),
    });
  await send('touchStart', from);
  // Moves in ten equal steps, as a real gesture would, rather than in one jump. From 160 to 90 a
  // finger passes 153, 146 and so on. A finger without a target stays where it is.
  for (let step = 1; step <= 10; step++)
    await send(
      'touchMove',
      from.map((x, finger) => x + (((to[finger] ?? x) - x) * step) / 10),
    );
  // The protocol wants an empty list of points when the fingers lift.
  await send('touchEnd', []);
  return phone.getByRole('img', { name: photo }).boundingBox();
};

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
  // Jun's phone lists his own photo before Mina's, and the checks on [0] and [1] below rely on
  // that order. The poll above has made sure that both have loaded.
  const [lunch, breakfast] = await photosIn(jun);

  await print(mina, 1, BOTH).click();
  const menu = mina.getByRole('main').getByRole('button', { name: 'Edit' });
  await expect(mina.getByRole('img', { name: 'Jun' })).toBeVisible();
  // The first gesture spreads the fingers from 50 to 190 apart around the same middle, 185, so it
  // only enlarges. The second keeps them 100 apart and shifts both by 60, so it only moves: the
  // photo must stay wider than 500 and lie more than 30 further right.
  const large = await moveFingers(mina, 'Jun', [160, 210], [90, 280]);
  const moved = await moveFingers(mina, 'Jun', [130, 230], [190, 290]);
  expect([large?.width, moved?.width].map((width = 0) => width > 500)).toEqual([true, true]);
  expect((moved?.x ?? 0) - (large?.x ?? 0)).toBeGreaterThan(30);
  // The wheel acts on what lies under the mouse, so the mouse goes over the photo first. Scrolling
  // on brings Mina's own photo into view, and the menu then works on that one.
  await mina.mouse.move(180, 400);
  await mina.mouse.wheel(0, 100);
  await expect(mina.getByRole('img', { name: 'Mina' })).toBeInViewport();
  await menu.click();
  await pick(mina, LUNCH, () => mina.getByRole('dialog').getByText('Edit').click());
  await expect.poll(async () => (await photosIn(jun))[1]).not.toBe(breakfast);
  // Only Mina's photo has a new address; Jun's keeps its old one.
  expect((await photosIn(jun))[0]).toBe(lunch);
  await expect(mina.getByRole('img', { name: 'Mina' })).toBeInViewport();

  await menu.click();
  await mina.getByRole('dialog').getByText('Delete').click();
  await expect(jun.getByText(ONE)).toBeVisible();
  // With her own photo gone, the large view stays open and falls back to Jun's.
  await expect(mina.getByRole('img', { name: 'Jun' })).toBeInViewport();
  await press(mina, 'Close');
  await expect(mina.getByText(ONE)).toBeVisible();
  expect(await photosIn(mina)).toEqual([lunch]);

  await press(mina, 'A calendar full of little seals');
  await expect.poll(() => photosIn(mina)).toEqual([lunch]);

  // Its day opens, and is still pulled up after a look at the photo.
  await expect(mina.locator('[data-early]')).toHaveCount(0);
  const inMonth = await mina.locator('img[src*="/v2/kinlog/photos/"]:visible').boundingBox();
  await mina.mouse.click((inMonth?.x ?? 0) + 20, (inMonth?.y ?? 0) + 20);
  const day = mina.getByRole('dialog').getByRole('heading');
  // The distance of the day's heading from the top of the screen, so a smaller number means that
  // the sheet is pulled up further. It opens below 400, and the Tab key brings it above 150.
  const heightOf = async () => (await day.boundingBox())?.y;
  await expect.poll(heightOf).toBeGreaterThan(400);
  await mina.keyboard.press('Tab');
  await expect.poll(heightOf).toBeLessThan(150);
  await print(mina, 1, ONE).click();
  await press(mina, 'Close');
  await expect.poll(heightOf).toBeLessThan(150);

  // In January the page's title is the photo's year, which makes way for that of the large photo.
  const { year, january } = await mina.evaluate(() => {
    // Reckoned in the page, because the phone's clock counts and not that of the test run. Months
    // start at 0, so this is 9 January of the next year, while the photo belongs to the current
    // one.
    const year = new Date().getFullYear();
    return { year: `${year}`, january: Number(new Date(year + 1, 0, 9)) };
  });
  await mina.clock.setSystemTime(january);
  // Loads the page anew, so that the app starts under the changed clock.
  await mina.goto(`${mina.origin}/kinlog-timeline`);
  const title = mina.getByText(year, { exact: true });
  await expect(title).toBeVisible();
  await print(mina, 1, ONE).click();
  await expect(mina.getByRole('img', { name: 'Jun' })).toBeVisible();
  await expect(title).toBeHidden();
});

test('a photo that got lost on its way can be sent again, and nobody has to wait for it', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await openKinlog(mina);
  const uploads = '**/v2/kinlog/photos/*';
  // Cuts off each request to a photo's address. The phone reports the failure in a dialog, and
  // afterwards the place is empty and can be pressed again.
  await mina.route(uploads, (route) => route.abort());
  await pick(mina, BREAKFAST, () => print(mina, 1, NOBODY).click());
  await mina.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(print(mina, 1, NOBODY)).toBeVisible();

  await mina.unroute(uploads);
  // Keeps breakfast's upload waiting until letGo() is called, which happens only after lunch has
  // arrived.
  const letGo = await holdUp(mina, uploads, (request) => request.method() === 'POST');
  await pick(mina, BREAKFAST, () => print(mina, 1, NOBODY).click());
  await expect(mina.getByText("I'm taking a photo!")).toBeVisible();
  await press(mina, 'Close');
  // What is picked meanwhile takes its place.
  await pick(mina, LUNCH, () => print(mina, 1, NOBODY).click());
  await expect.poll(async () => (await photosIn(mina)).length).toBe(1);
  const [lunch] = await photosIn(mina);
  await press(mina, 'FAQ');
  const tab = mina.getByRole('tab', { name: 'Kinlog' });
  await expect(tab).toBeHidden();
  // Listens before letGo(), as the answer could otherwise come before anyone waits for it.
  const breakfast = mina.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().includes('/photos/'),
  );
  letGo();
  await breakfast;
  await openKinlog(jun);
  await expect(jun.getByText(ONE)).toBeVisible();
  // Breakfast reached the server last but was picked first, so it must not displace lunch.
  await expect.poll(() => photosIn(jun)).toEqual([lunch]);
  // The FAQ still covers the tab bar: an upload that ends late doesn't pull Mina away from the
  // page she has moved on to.
  await expect(tab).toBeHidden();
});

test('whoever is left alone changes the photos that there are, and adds none', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await Promise.all([openKinlog(mina), openKinlog(jun)]);
  await pick(jun, LUNCH, () => print(jun, 1, NOBODY).click());
  // Finds the second place only while it can be pressed. The locator is evaluated at each check,
  // so the same one first proves that the place is offered and later that it no longer is.
  const empty = mina.getByRole('button', { name: /^2 \/ 2/, disabled: false });
  const write = mina.getByRole('button', { name: 'What would you like to log?' });
  await expect(mina.getByText(ONE)).toBeVisible();
  await expect(empty).toBeVisible();
  await expect(write).toBeVisible();
  const [lunch] = await photosIn(mina);

  // Jun leaves through the API. Mina's open page has to notice by itself, as nothing is pressed or
  // reloaded on her phone.
  await ask(jun, 'mutation { resetUser }');
  await expect(empty).toHaveCount(0);
  await expect(write).toHaveCount(0);
  await print(mina, 1, ONE).click();
  const menu = mina.getByRole('main').getByRole('button', { name: 'Edit' });
  await menu.click();
  await pick(mina, BREAKFAST, () => mina.getByRole('dialog').getByText('Edit').click());
  await expect.poll(async () => (await photosIn(mina))[0]).not.toBe(lunch);
  await menu.click();
  await mina.getByRole('dialog').getByText('Delete').click();
  await expect(mina.getByText(ONE)).toHaveCount(0);
  // No photo is left to edit, so the menu goes as well.
  await expect(menu).toHaveCount(0);
});

test('nobody guesses where a photo lies', async ({ mina }) => {
  const statuses = await mina.evaluate(async () => {
    const guess = '/v2/kinlog/photos/00000000-0000-4000-8000-000000000000';
    const body = new FormData();
    body.append('file', new Blob(['?']), 'guess');
    // Reading an id that no photo has answers 404, and sending a file to it is refused with 403.
    // Mina hasn't signed up in this test.
    const answers = [await fetch(guess), await fetch(guess, { method: 'POST', body })];
    return answers.map(({ status }) => status);
  });
  expect(statuses).toEqual([404, 403]);
});
