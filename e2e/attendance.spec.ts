/*
 * Follows the daily pebbles from the popup to the counter: taken plainly, doubled by an ad, and
 * with an ad that fails. The amounts are compared with the counter on screen and with a separate
 * count. One helper runs inside the browser and measures the flight of the pebbles while the test
 * goes on pressing buttons.
 */
import type { Page, Request } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  changeSettings,
  countPebbles,
  holdUp,
  openDailyPebbles,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
} from './steps.ts';

/** How far to the left the pebbles of the next popup fly. */
const followFlight = (phone: Page) =>
  phone.evaluate(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    const findPopup = () => document.querySelector('[role=dialog]');
    // Waits for a popup to appear and then measures in every frame until none is left. It
    // therefore has to be started before the popup opens, and gives its answer only after it has
    // closed.
    while (!findPopup()) await nextFrame();
    let leftmost = Number.POSITIVE_INFINITY;
    for (let popup = findPopup(); popup; popup = findPopup()) {
      const pictures = [...popup.querySelectorAll('img')];
      leftmost = Math.min(leftmost, ...pictures.map((one) => one.getBoundingClientRect().left));
      await nextFrame();
    }
    return leftmost;
  });

test('the day’s pebbles come without an ad, and twice as many with one', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const isWelcome = (request: Request) => Boolean(request.postData()?.includes('getWelcomePebble'));
  // Holds back only the request whose body names the welcome pebbles; others go through until and
  // after the release.
  const letGo = await holdUp(mina, '**/graphql', isWelcome);
  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);
  // While hers are still on their way, nobody offers them again.
  await expect(mina.getByRole('button', { name: /today's pebbles/i })).toBeVisible();
  letGo();
  // On a laptop the app is a column in the middle, and their counter isn't at the window's edge.
  await mina.setViewportSize({ width: 1030, height: 812 });
  // Not awaited yet: waiting here would block, as the popup opens only with the next step.
  const flight = followFlight(mina);
  await takeDailyPebbles(mina);
  // In a window 1030 wide, a flight to the window's left edge would come out far below 300.
  expect(await flight).toBeGreaterThanOrEqual(300);
  await expect(mina.getByRole('button', { name: /203/ })).toBeVisible();
  await expect(mina.getByRole('button', { name: /today's pebbles/i })).toHaveCount(0);

  await openDailyPebbles(jun);
  await jun.getByRole('button', { name: 'Pebbles x2' }).click();
  await jun.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  // The plain share brought 3, the doubled one brings 6: 203 becomes 209. The couple has one
  // purse, so the other phone must count the same.
  await expect(jun.getByRole('button', { name: /209/ })).toBeVisible();
  expect(await countPebbles(mina)).toBe(209);
});

test('an ad that fails costs nobody the pebbles', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await takeWelcomePebbles(jun);
  await changeSettings(jun, { ads: 'fail' });
  // The clock is replaced before the reload, so that the page starts its timers on the one that
  // the test can move.
  await jun.clock.install();
  await jun.reload();

  await openDailyPebbles(jun);
  await jun.getByRole('button', { name: 'Pebbles x2' }).click();
  const ad = jun.getByRole('dialog', { name: 'Ad' });
  await expect(ad.getByRole('button', { name: 'OK' })).toBeDisabled();
  // Moves the page's clock on by 15 seconds without waiting for them; until then OK stays
  // disabled.
  await jun.clock.runFor(15_000);
  await ad.getByRole('button', { name: 'OK' }).click();
  await expect(jun.getByText('You received more pebbles!')).toBeVisible();
  await jun.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  // Only one of the two has taken the welcome pebbles, 100 of them, and the failed ad still brings
  // the doubled 6.
  await expect(jun.getByRole('button', { name: /106/ })).toBeVisible();
  expect(await countPebbles(jun)).toBe(106);
});
