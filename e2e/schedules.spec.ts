/*
 * Plans, pins, nudges about and deletes an entry in the older calendar, and checks that its views
 * find today again after time has passed. keepOlderCalendar changes the settings, reloads both
 * phones and signs the couple up, so it has to come before anything else on the page. Dates are
 * read from Mina's phone and turned into the labels that the calendar's buttons carry. In the
 * first test one plan on two days is followed on both phones at once.
 */
import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { expect, test } from './phones.ts';
import { changeSettings, holdUp, signUpTogether, sleep, todayOn } from './steps.ts';

// The server names days by their midnight in UTC, which is still the day before here.
test.use({ timezoneId: 'America/New_York' });

/**
 * 'PPPP' writes the day out in full, from weekday to year. The pattern is tied to the start alone,
 * so a label may go on after the date.
 */
const named = (day: Date) => new RegExp(`^${format(day, 'PPPP')}`);

/** Between eight and nine a reminder may name it, too. */
const rowOf = (phone: Page, title: string) =>
  phone.getByRole('button', { name: new RegExp(`^${title}`) });

/**
 * Keeping the button down for 800 milliseconds makes it a long press, which opens the choices for
 * a plan. A plain click opens the plan itself.
 */
const hold = (phone: Page, title: string) => rowOf(phone, title).click({ delay: 800 });

const keepOlderCalendar = async (mina: Page, jun: Page) => {
  // The settings are changed before the reload, so both phones start with them.
  await changeSettings(mina, { flags: { 13: false }, ads: 'fail' });
  await Promise.all([mina.reload(), jun.reload()]);
  await signUpTogether(mina, jun);
};

test('a couple that keeps the older calendar plans two days in it', async ({ mina, jun }) => {
  await keepOlderCalendar(mina, jun);
  // The second day is tomorrow, except on a Saturday, when getDay() gives 6 and the day before is
  // taken. In a week that starts on Sunday both then lie in the same row.
  const today = await todayOn(mina);
  // In the same week.
  const nextDay = addDays(today, today.getDay() === 6 ? -1 : 1);
  await jun.getByRole('tab', { name: 'Kinlog' }).click();
  await jun.getByRole('button', { name: named(today) }).click();
  await expect(jun.getByRole('heading', { name: format(today, 'LLL do cccc') })).toBeVisible();

  // From the wall at home, where today is picked already.
  await mina.getByRole('button', { name: 'Kinlog', exact: true }).click();
  await expect(mina.getByText('What will you do today?')).toBeVisible();
  await mina.getByRole('button', { name: 'What would you like to log?' }).click();
  await mina.getByRole('textbox').fill('Soup for two');
  await mina.getByRole('button', { name: 'Next' }).click();
  await mina.getByRole('radio').first().click();
  await mina.getByRole('button', { name: 'Next' }).click();
  await expect(mina.getByRole('checkbox', { name: named(today) })).toBeChecked();
  // The picker shows one month at a time. On the last of a month the next day lies to the right;
  // on a Saturday that is the first, the day before lies to the left.
  if (nextDay.getMonth() !== today.getMonth())
    await mina
      .getByRole('checkbox', { name: named(today) })
      .press(nextDay > today ? 'ArrowRight' : 'ArrowLeft');
  await mina.getByRole('checkbox', { name: named(nextDay) }).click();
  // The hold has to be in place before Done is pressed, or the request would slip through. letGo
  // releases it.
  const letGo = await holdUp(
    mina,
    '**/graphql',
    (request) => request.postData()?.includes('CalendarCreateMutation') ?? false,
  );
  await mina.getByRole('button', { name: 'Done' }).click();
  // What is being saved stays open, so that it isn't lost if that fails.
  await mina.keyboard.press('Escape');
  await mina.goBack();
  await expect(mina.getByRole('checkbox', { name: named(nextDay) })).toBeVisible();
  letGo();
  // One plan on two days makes two entries.
  await expect(mina.getByRole('dialog').getByText('Soup for two')).toHaveCount(2);

  const soup = rowOf(jun, 'Soup for two');
  await expect(soup).toBeVisible();
  await hold(jun, 'Soup for two');
  await jun.getByRole('button', { name: 'Pin to this day' }).click();
  await expect(soup.getByRole('img', { name: 'Pinned' })).toBeVisible();
  // Pinned on Jun's phone, it has to show in the sheet that is still open on Mina's.
  await expect(mina.getByRole('dialog').getByRole('img', { name: 'Pinned' })).toBeVisible();

  await soup.click();
  await jun.getByRole('button', { name: 'Nudge' }).click();
  await expect(jun.getByText(/You nudged Mina/)).toBeVisible();
  await expect(mina.getByText(/Jun nudged to remind you/)).toBeVisible();

  // The plan's own sheet is closed first, so that the row can be held again.
  await jun.keyboard.press('Escape');
  await hold(jun, 'Soup for two');
  // Delete has to be pressed twice. It takes the plan off the day that is open, and the later
  // check finds it on the other.
  await jun.getByRole('button', { name: 'Delete' }).click();
  await jun.getByRole('button', { name: 'Delete' }).click();
  await expect(soup).toHaveCount(0);
  await expect(mina.getByText('What will you do today?')).toBeVisible();

  // The other day keeps its own.
  await jun
    .getByRole('button', { name: named(nextDay) })
    .first()
    .click();
  await expect(soup).toBeVisible();
});

test('week and month know today after they have ended', async ({ mina, jun }) => {
  await mina.clock.install();
  await keepOlderCalendar(mina, jun);
  // Stands for Mina's phone throughout this test.
  const press = (name: string | RegExp) => mina.getByRole('button', { name }).click();
  await mina.getByRole('tab', { name: 'Kinlog' }).click();
  await press(named(await todayOn(mina)));

  // Seven nights are enough to leave any week behind, and the 31 further down any month, so the
  // view that was open can't contain today any more.
  await sleep(7, mina);
  await press(/^Today$/);
  // The date is read anew after each sleep, because the one from before is out of date by then.
  const nextWeek = await todayOn(mina);
  await expect(mina.getByRole('heading', { name: format(nextWeek, 'LLL do cccc') })).toBeVisible();
  await press('Back');

  await sleep(31, mina);
  await press(/^Today$/);
  const today = await todayOn(mina);
  const day = mina.getByRole('button', { name: named(today) });
  await expect(day).toBeVisible();

  // The keyboard turns as many months as it likes.
  await day.press('ArrowRight');
  // The second press follows without waiting for the first month to finish turning, and both have
  // to count.
  await mina.keyboard.press('ArrowRight');
  // A month beyond December runs over into the next year: November is 10, and 12 becomes January.
  // Without a day given, the date is the first of that month.
  const inTwoMonths = new Date(today.getFullYear(), today.getMonth() + 2);
  await expect(mina.getByRole('button', { name: named(inTwoMonths) })).toBeVisible();
  await mina.clock.fastForward(1_000);
  await press(/^Today$/);
  await expect(day).toBeVisible();
});
