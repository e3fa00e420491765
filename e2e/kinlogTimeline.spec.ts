import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { expect, test } from './phones.ts';
import { anySeal, ask, signUpTogether, todayOn, writeDaysUnseen } from './steps.ts';

const daysFromToday = async (phone: Page, days: number[]) => {
  const today = await todayOn(phone);
  return days.map((day) => format(addDays(today, day), 'yyyyMMdd'));
};

const CHANGE = `mutation ($input: UpdateKinlogDiaryInput!) {
  updateKinlogDiary(input: $input) { kinlog { id } }
}`;

const DELETE = `mutation ($id: ID!) {
  deleteKinlogDiary(input: { kinlogId: $id }) { kinlog { id } }
}`;

const write = async (phone: Page, title: string, days: number[]) =>
  writeDaysUnseen(phone, title, await daysFromToday(phone, days));

const openTimeline = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'Kinlog' }).click();
  await expect(phone.getByText('Our first day')).toBeVisible();
};

/**
 * The first touch of a timeline also brings later days, which join above. The menu comes in under the finger, which
 * presses nothing of it by leaving.
 */
const holdByFinger = async (phone: Page, text: RegExp) => {
  const { x = 0, y = 0 } = (await rowOf(phone, text).boundingBox()) ?? {};
  const touch = await phone.context().newCDPSession(phone);
  const touchPoints = [{ x: x + 100, y: y + 50 }];
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await phone.waitForTimeout(1_000);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

const rowOf = (phone: Page, text: string | RegExp) => phone.getByRole('button', { name: text });

test('what one writes, moves, pins or deletes shows on the other’s open timeline', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await openTimeline(mina);

  const [id] = await write(jun, 'Picnic by the lake', [0, -1, -2]);
  await expect(rowOf(mina, /Picnic/)).toHaveCount(3);
  await expect(mina.getByText(/You have a new event/)).toHaveCount(1);

  const input = { sealId: await anySeal(jun), isWithUs: false, title: 'Picnic on the hill' };
  const [plainDateString] = await daysFromToday(jun, [-3]);
  await ask(jun, CHANGE, { input: { ...input, kinlogId: id, plainDateString } });
  await expect(rowOf(mina, /Jun.*on the hill/)).toHaveCount(1);
  await expect(mina.getByRole('heading')).toHaveCount(5);

  const press = (phone: Page, name: string) => phone.getByRole('button', { name }).click();
  // What joins above while another page covers the timeline moves nothing either.
  await press(mina, 'What would you like to log?');
  await write(jun, 'A trip', [2, 3, 4, 5]);
  await expect(mina.getByText('A trip').first()).toBeAttached();
  await press(mina, 'Close');
  await expect(mina.getByText('Our first day')).toBeInViewport();
  await openTimeline(jun);
  await holdByFinger(jun, /Our first day/);
  await press(jun, 'Cancel');
  await rowOf(jun, /on the hill/).click({ delay: 700 });
  await press(jun, 'Pin as main Kinlog');
  await expect(jun.getByText(/featured Kinlog/)).toBeVisible();
  await rowOf(mina, /on the hill/).click({ delay: 700 });
  await press(mina, 'Unpin main Kinlog');

  // By keyboard, from row to row, and from the open day.
  await rowOf(mina, 'Our first day').press('Tab');
  await mina.waitForTimeout(300);
  await mina.keyboard.press('Tab');
  await expect(rowOf(mina, /by the lake/).first()).toBeFocused();
  await rowOf(mina, /on the hill/).press('Enter');
  // Sooner it would be the second half of a double press.
  await mina.waitForTimeout(500);
  await mina
    .getByRole('dialog')
    .getByRole('button', { name: /on the hill/ })
    .press('Enter');
  await press(mina, 'Delete');
  await mina.keyboard.press('Escape');
  for (const phone of [mina, jun]) await expect(rowOf(phone, /on the hill/)).toHaveCount(0);
  await expect(rowOf(jun, /by the lake/)).toHaveCount(2);
});

test('what one has deleted is gone, also where nobody has heard of it', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const titles = ['Soup', 'Bread', 'Walk'];
  const ids = await Promise.all(titles.map(async (title) => (await write(jun, title, [0]))[0]));
  await mina.route('**/events', (route) => route.abort());
  await mina.clock.install();
  await mina.reload();
  await openTimeline(mina);
  for (const id of ids) await ask(jun, DELETE, { id });

  const choose = async (title: string, action: string) => {
    await rowOf(mina, title).click({ delay: 700 });
    await mina.getByRole('button', { name: action }).click();
  };
  const alert = mina.getByRole('alertdialog');
  for (const [title, action] of [
    ['Soup', 'Edit Kinlog'],
    ['Bread', 'Pin as main Kinlog'],
  ] as const) {
    await choose(title, action);
    await expect(alert.getByText('This has already been deleted.')).toBeVisible();
    await alert.getByRole('button', { name: 'OK' }).click();
    await expect(rowOf(mina, title)).toHaveCount(0);
  }
  await choose('Walk', 'Delete');
  await expect(rowOf(mina, 'Walk')).toHaveCount(0);
  await expect(alert).toHaveCount(0);

  // A day that closes is out of the way as soon as it is out of sight.
  await rowOf(mina, 'Our first day').click();
  const sheet = mina.getByRole('dialog');
  await expect(sheet.getByText('Our first day')).toBeVisible();
  await mina.clock.pauseAt(await mina.evaluate(() => Date.now() + 2_000));
  await mina.keyboard.press('Escape');
  await mina.clock.runFor(500);
  await expect(sheet).toHaveCount(0);

  // The next one is told to close before it has begun to rise.
  await rowOf(mina, 'Our first day').click();
  await sheet.press('Escape');
  await mina.clock.runFor(500);
  await expect(sheet).toHaveCount(0);
});

/** Where each row in sight begins. The day above it makes its text its own. */
const findRows = (phone: Page): Promise<Record<string, number>> =>
  phone.evaluate(() =>
    Object.fromEntries(
      [...document.querySelectorAll('[data-index]')]
        .map((row) => [row.textContent, row.getBoundingClientRect().top] as const)
        .filter(([, top]) => top > 0 && top < 800),
    ),
  );

test('a year of days scrolls up and down with every row staying put', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  for (let day = 180; day >= -180; day -= 60) {
    const more = day % 120 ? '' : ', and then so many more things that one line is not enough';
    const days = Array.from({ length: 6 }, (_, index) => day - index * 10);
    await write(mina, `Soup ${day}${more}`, days);
  }
  await openTimeline(mina);
  await mina.mouse.move(200, 400);

  /** Whatever joins the list above or below, the rows in sight move by what is scrolled, or less at an end. */
  const scroll = async (distance: number) => {
    const before = await findRows(mina);
    await mina.mouse.wheel(0, distance);
    await mina.waitForTimeout(150);
    for (const [text, top] of Object.entries(await findRows(mina))) {
      const moved = ((before[text] ?? top) - top) * Math.sign(distance);
      expect(moved, text).toBeGreaterThan(-1);
      expect(moved, text).toBeLessThan(Math.abs(distance) + 1);
    }
  };
  const scrollTo = async (title: string, distance: number) => {
    const row = mina.getByText(title).first();
    for (let count = 0; count < 300 && !(await row.count()); count++) await scroll(distance);
    await expect(row).toBeVisible();
  };
  await scrollTo('Soup 180', -400);
  await scrollTo('Soup -180', 600);
  await scrollTo('Soup 180', -600);

  await mina.getByRole('button', { name: 'Today', exact: true }).click();
  await expect(mina.getByText('Our first day')).toBeInViewport();
  await expect(mina.getByRole('button', { name: 'Today', exact: true })).toHaveCount(0);

  // Before the month has faded in, there is plain paper, a small picture: no other tab shines through.
  const motion = await mina.context().newCDPSession(mina);
  await motion.send('Animation.setPlaybackRate', { playbackRate: 0 });
  await mina.getByRole('button', { name: 'A calendar full of little seals' }).click();
  await expect(mina.getByText('Our first day')).toBeHidden();
  const middle = await mina.screenshot({ clip: { x: 40, y: 150, width: 280, height: 300 } });
  expect(middle.length).toBeLessThan(5_000);
  await motion.send('Animation.setPlaybackRate', { playbackRate: 1 });

  // Covered by the month, it draws no more rows than before.
  await expect(mina.getByText('Our first day')).toBeHidden();
  await mina.waitForTimeout(1_000);
  expect(await mina.locator('[data-index]').count()).toBeLessThan(30);
  await mina.goBack();
  await expect(mina.getByText('Our first day')).toBeInViewport();
});
