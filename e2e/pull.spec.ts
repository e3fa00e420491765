/*
 * Checks that pulling a list down sends a new query even right after it was loaded, first for the
 * questions and then for the notifications. Each round starts listening for the request, pulls,
 * and then awaits what it listened for.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { signUp } from './steps.ts';

/** A finger draws the list down and lets go. */
const pull = async (phone: Page) => {
  // Raw touch events go through a DevTools session, which Playwright offers for Chromium only.
  const browser = await phone.context().newCDPSession(phone);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: heights.map((y) => ({ x: 180, y })),
    });
  // Eight moves of 20 pixels carry the finger from 300 to 460. The closing touchEnd passes no
  // heights, as the protocol wants an empty list of points there.
  await touch('touchStart', 300);
  for (let y = 320; y <= 460; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
};

/**
 * The bracket after the name keeps a longer query name with the same beginning from matching.
 */
const asksFor = (phone: Page, query: string) =>
  phone.waitForRequest((request) => Boolean(request.postData()?.includes(`query ${query}(`)));

test('a list that is pulled asks the server, however fresh it is', async ({ mina }) => {
  await signUp(mina, 'Mina');
  await mina.getByRole('tab', { name: 'Questions' }).click();
  const question = mina.getByRole('button', { name: '#01 ' });
  await expect(question).toBeVisible();
  // Listening has to start before the pull, since waitForRequest doesn't see requests that have
  // already gone out.
  const questions = asksFor(mina, 'QnasQuery');
  await pull(mina);
  await questions;
  await expect(question).toBeVisible();

  await mina.getByRole('tab', { name: 'Home' }).click();
  await mina.getByRole('button', { name: 'Notification' }).click();
  await expect(mina.getByRole('heading', { name: 'Reward' })).toBeVisible();
  const news = asksFor(mina, 'HistoryListQuery');
  await pull(mina);
  await news;
});
