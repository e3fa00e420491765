/*
 * Checks that what one partner writes shows up on the right day of the other's month, timeline and
 * reminders, and stays there when time passes or the phone changes its time zone. Entries mostly
 * go in through requests from Jun's side, while Mina's screen is watched. Days are made as local
 * dates, written as plain strings for the server and as long dates for finding buttons. The tests
 * that move time replace the page's clock before signing up, and those that travel carry the
 * stored session into a new page.
 */
import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { expect, test } from './phones.ts';
import {
  anySeal,
  ask,
  changeSettings,
  openMonth,
  putAway,
  sealOf,
  signUpTogether,
  sleep,
  todayOn,
  writeDaysUnseen,
} from './steps.ts';

const UPDATE = `mutation ($input: UpdateKinlogDiaryInput!) {
  updateKinlogDiary(input: $input) { kinlog { id } }
}`;
const PLAN = `mutation ($input: CreateCalendarsInput!) {
  createCalendars(input: $input) { edges { node { id } } }
}`;
const DELETE = `mutation ($input: DeleteKinlogDiaryInput!) {
  deleteKinlogDiary(input: $input) { kinlog { id } }
}`;

/**
 * A date without hour or zone, such as 20250309 for 9 March 2025.
 */
const plain = (day: Date) => format(day, 'yyyyMMdd');

/**
 * Exact matching leaves out a button whose name says more than the date.
 */
const dayOf = (phone: Page, day: Date) =>
  phone.getByRole('button', { name: format(day, 'PPPP'), exact: true });

/** Follows what the phone has just been told. */
const lookAtNews = async (phone: Page, text: string) => {
  await phone.getByRole('button', { name: 'Learn More' }).click();
  const day = phone.getByRole('dialog');
  await expect(day.getByText(text)).toBeVisible();
  // The sheet has to be gone before the caller goes on, as the month lies beneath it.
  await day.press('Escape');
  await expect(day).toHaveCount(0);
};

test('seals come to both months, move with their entry and go with it', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await Promise.all([openMonth(mina), openMonth(jun)]);
  const today = await todayOn(mina);
  await expect(sealOf(mina, today)).toBeVisible();

  // Today is left out because it already has a seal. If today is the 5th, the ninth of the others
  // is the 10th, so the four days taken are the 11th to the 14th; if it is the 20th, they are the
  // 10th to the 13th. Even a month of 28 days leaves 18 to take them from.
  const others = Array.from({ length: getDaysInMonth(today) }, (_, index) => index + 1)
    .filter((day) => day !== today.getDate())
    .map((day) => new Date(today.getFullYear(), today.getMonth(), day));
  const [first, second, third, free] = others.slice(9) as [Date, Date, Date, Date];
  // The ids stand in the order of the days: the first entry is moved below, the other two are
  // deleted.
  const [id, ...left] = await writeDaysUnseen(
    jun,
    'Three days at the sea',
    [first, second, third].map(plain),
  );
  await lookAtNews(mina, 'Three days at the sea');
  for (const day of [first, second, third]) await expect(sealOf(mina, day)).toBeVisible();

  const moved = {
    kinlogId: id,
    sealId: await anySeal(jun),
    isWithUs: true,
    title: 'One day at the lake',
    plainDateString: plain(free),
  };
  await ask(jun, UPDATE, { input: moved });
  await lookAtNews(mina, moved.title);
  await expect(sealOf(mina, free)).toBeVisible();
  // The day is found by its bare date again, so the entry has left it rather than been copied.
  await expect(dayOf(mina, first)).toBeVisible();

  for (const kinlogId of left) await ask(jun, DELETE, { input: { kinlogId } });
  for (const day of [second, third]) await expect(dayOf(mina, day)).toBeVisible();
});

test('the calendar on the wall wakes up for what today brings', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const awake = mina.getByRole('button', { name: 'Kinlog, Today' });
  await awake.click();
  await expect(mina.getByText('Our first day')).toBeVisible();
  await mina.getByRole('tab', { name: 'Home' }).click();
  // Without exact matching this would also find "Kinlog, Today" and pass while the calendar is
  // still awake.
  await expect(mina.getByRole('button', { name: 'Kinlog', exact: true })).toBeVisible();

  await writeDaysUnseen(jun, 'Soup for two', [plain(await todayOn(mina))]);
  await mina.getByRole('tab', { name: 'Questions' }).click();
  await mina.getByRole('tab', { name: 'Home' }).click();
  // However often it leads to the timeline, there is one.
  await awake.click();
  await openMonth(mina);
  await mina.getByRole('tab', { name: 'Home' }).click();
  await mina.getByRole('button', { name: 'Kinlog', exact: true }).click();
  await expect(mina).toHaveURL(/\/kinlog-timeline$/);
  await mina.goBack();
  await expect(mina).toHaveURL(/\/home$/);
});

test('timeline and month know today after a year has ended', async ({ mina, jun }) => {
  // The page is loaded again after this so that its code runs with the replaced clock from the
  // start.
  await mina.clock.install();
  await mina.reload();
  await signUpTogether(mina, jun);
  const today = await todayOn(mina);
  const newYear = new Date(today.getFullYear() + 1, 0, 1);
  await writeDaysUnseen(jun, 'Fireworks', [plain(newYear)]);
  await mina.getByRole('tab', { name: 'Kinlog' }).click();
  await expect(mina.getByText('Our first day')).toBeVisible();

  await putAway(mina, true);
  // Counts calendar days: from 30 December it is 2, which ends on 1 January. The phone is put away
  // for all of it, so it has to notice the new date when it comes back.
  await sleep(differenceInCalendarDays(newYear, today), mina);
  await putAway(mina, false);
  // Being in the viewport is more than being visible: the timeline must have moved to the new day
  // by itself.
  await expect(mina.getByRole('button', { name: /The two of us.*Fireworks/ })).toBeInViewport();
  await mina.getByRole('button', { name: 'A calendar full of little seals' }).click();
  await expect(sealOf(mina, newYear)).toBeVisible();

  // The next month begins before one's eyes.
  await sleep(31, mina);
  // 31 days after 1 January is 1 February, so the button has to lead to another month than the one
  // on show.
  await mina.getByRole('button', { name: 'Today', exact: true }).click();
  await expect(dayOf(mina, addDays(newYear, 31))).toBeVisible();
});

test('what a day holds is told on its morning, whatever has been looked at', async ({
  mina,
  jun,
}) => {
  await mina.clock.install();
  await mina.reload();
  await signUpTogether(mina, jun);
  const today = await todayOn(mina);
  await writeDaysUnseen(jun, 'Breakfast on the roof', [plain(addDays(today, 1))]);
  await openMonth(mina);
  await expect(sealOf(mina, today)).toBeVisible();
  // Reminders are planned some time after the entry arrives, so the stored plan is read repeatedly
  // until it holds this one.
  await expect.poll(() => getReminders(mina)).toContain(reminderOf(addDays(today, 1)));

  // Two days go past 8 o'clock tomorrow whatever the hour is now.
  await sleep(2, mina);
  const reminder = mina.getByRole('button', { name: /Breakfast on the roof/ });
  await reminder.click();
  await expect(mina).toHaveURL(/\/calendar\//);
});

/** In the morning of its day. */
const reminderOf = (day: Date) => `${day.getFullYear()}-${day.getMonth()}-${day.getDate()} at 8`;

/**
 * Just the fields read below; the timestamp is in milliseconds, as Date takes it.
 */
type Planned = { notification: { id: string }; trigger: { timestamp: number } };

/** The days and local hours for which this phone has planned reminders. */
const getReminders = (phone: Page) =>
  phone.evaluate(() => {
    // This function runs inside the page, so it can't use anything declared outside it. A phone
    // that has stored no plans yet counts as having an empty list.
    const planned: Planned[] = JSON.parse(
      localStorage.getItem('phone\\plannedNotifications') ?? '[]',
    );
    // The id has to spell the day as reminderOf does, with months counted from 0: 9 March 2025
    // gives "2025-2-9 at 8". The hour is worked out in the page, so it is the hour on that phone's
    // own clock.
    return planned.map(
      ({ notification, trigger }) =>
        `${notification.id} at ${new Date(trigger.timestamp).getHours()}`,
    );
  });

test('phones in New York and Seoul agree on the day', async ({ browser, mina, jun }) => {
  await signUpTogether(mina, jun);
  const day = addDays(await todayOn(mina), 3);
  await writeDaysUnseen(jun, 'The same evening', [plain(day)]);
  for (const [phone, timezoneId] of [
    [mina, 'America/New_York'],
    [jun, 'Asia/Seoul'],
  ] as const) {
    // Taken before the phone is closed, since the page abroad starts from its cookies and local
    // storage and is thus signed in already.
    const storageState = await phone.context().storageState();
    const abroad = await browser.newPage({ timezoneId, storageState });
    await phone.close();
    await abroad.goto(`${phone.origin}/kinlog-calendar`);
    const month = await abroad.evaluate(() => new Date().getMonth());
    // Three days ahead can lie in the next month: on 30 April the day is 3 May, so month 4 meets
    // month 3 and the calendar is turned once.
    if (day.getMonth() !== month)
      await abroad.getByRole('button', { name: /\d{4}/ }).first().press('ArrowRight');
    await expect(sealOf(abroad, day)).toBeVisible();
    // The same text is expected in both cities, because the reminder belongs to 8 o'clock local
    // time and not to one shared moment.
    await expect.poll(() => getReminders(abroad)).toContain(reminderOf(day));
    await abroad.close();
  }
});

test('whoever flies west finds each day where it was', async ({ browser, mina, jun }) => {
  await signUpTogether(mina, jun);
  const today = await todayOn(mina);
  const storageState = await mina.context().storageState();
  await mina.close();

  // No zone is given here because it has to change while the page is open, which flyTo does
  // through the inspector.
  const phone = await browser.newPage({ timezoneId: undefined, storageState });
  // It is the same date in both places.
  await phone.clock.setFixedTime(`${format(today, 'yyyy-MM-dd')}T15:00:00Z`);
  const inspector = await phone.context().newCDPSession(phone);
  const flyTo = async (timezoneId: string) => {
    await inspector.send('Emulation.setTimezoneOverride', { timezoneId });
    // The page hears of it later.
    await phone.waitForFunction(
      (zone) => Intl.DateTimeFormat().resolvedOptions().timeZone === zone,
      timezoneId,
    );
  };
  await flyTo('Europe/Berlin');
  await phone.goto(`${mina.origin}/kinlog-timeline`);
  const days = phone.getByRole('heading', { name: /^Together for/ });
  await expect(days).toHaveCount(1);
  // The zone changes while the phone is put away. Midnight in Berlin is still the evening before
  // in New York, so a day remembered as that moment would slip back by one.
  const flyWest = async () => {
    await putAway(phone, true);
    await flyTo('America/New_York');
    await putAway(phone, false);
  };
  await flyWest();
  await expect(days).toHaveCount(1);

  // The older calendar keeps its plans there, too.
  const startAts = [`${format(today, 'yyyy-MM-dd')}T00:00:00Z`];
  // Midnight UTC is 1 or 2 o'clock in Berlin but 19 or 20 o'clock of the day before in New York,
  // and the seal must stay on the same date in both.
  const plan = { title: 'Soup for two', sealId: await anySeal(jun), timezone: 'UTC', startAts };
  await ask(jun, PLAN, { input: plan });
  await changeSettings(jun, { flags: { 13: false } });
  await flyTo('Europe/Berlin');
  await phone.goto(`${mina.origin}/calendar`);
  await expect(sealOf(phone, today)).toBeVisible();
  await flyWest();
  await expect(sealOf(phone, today)).toBeVisible();
  await phone.close();
});
