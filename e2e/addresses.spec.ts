/*
 * Checks that the address in the browser and what is on screen belong together, and that pages fit
 * into low windows. Each test signs up first and then mostly opens addresses directly. That loads
 * the app anew, so what appears has to come from the address and the account, not from earlier
 * presses.
 */
import { FeatureFlagKey } from '../src/app/flags/keys.ts';
import { expect, test } from './phones.ts';
import { ask, changeSettings, openQuestion, press, signUp } from './steps.ts';

test('a page comes back after a reload, or else the page below it', async ({ mina }) => {
  await signUp(mina, 'Mina');
  for (const [path, text] of [
    ['/home/alarm', '30 pebbles to begin with'],
    ['/couple-profile/settings', 'Couple Connection'],
    ['/bag', "You don't have any items."],
  ] as const) {
    await mina.goto(mina.origin + path);
    await expect(mina.getByText(text)).toBeVisible();
    await expect(mina).toHaveURL(mina.origin + path);
  }

  await mina.getByRole('button', { name: 'Close' }).click();
  await openQuestion(mina);
  // Opened by a press, the question has an address of its own, but a reload leads to the page
  // below it.
  await expect(mina).toHaveURL(`${mina.origin}/home/-/qna-swipe-list`);
  await mina.reload();
  await expect(mina).toHaveURL(`${mina.origin}/home`);
});

test('each tab opens in a browser tab of its own, also the one that few couples have', async ({
  mina,
}) => {
  await signUp(mina, 'Mina');
  await changeSettings(mina, { flags: { [FeatureFlagKey.KinlogRenewal]: false } });
  // The flag and the couple's language are both changed before the reload, after which the third
  // tab must be the diary.
  await ask(mina, 'mutation { updateCouple(input: { locale: FR }) { id } }');
  await mina.reload();
  const tabs = mina.getByRole('tab');
  await expect(tabs.nth(2)).toHaveAttribute('href', '/diary-tab');
  // The index serves twice: the tab at that position must link to the path, and must be the
  // selected one once the path is opened directly.
  for (const [index, path] of ['home', 'questions', 'diary-tab', 'couple-profile'].entries()) {
    await expect(tabs.nth(index)).toHaveAttribute('href', `/${path}`);
    await mina.goto(`${mina.origin}/${path}`);
    await expect(tabs.nth(index)).toHaveAttribute('aria-selected', 'true');
    await expect(mina).toHaveURL(`${mina.origin}/${path}`);
  }
});

test('pages fit the window of a laptop, and lower ones', async ({ mina }) => {
  await signUp(mina, 'Mina');
  for (const height of [650, 450]) {
    await mina.setViewportSize({ width: 1366, height });
    for (const [path, above, below] of [
      ['/interior', /Have fun decorating!/, 'Wallpaper'],
      ['/memo', "You don't have any memos.", 'Go to Shop'],
    ] as const) {
      await mina.goto(mina.origin + path);
      const text = await mina.getByText(above).first().boundingBox();
      const button = await mina.getByRole('button', { name: below }).boundingBox();
      // The text's lower edge may not pass the button's upper one: a text at 300 with a height of
      // 40 needs a button at 340 or below. The path is there to name the page if this fails.
      expect((text?.y ?? 0) + (text?.height ?? 0), path).toBeLessThanOrEqual(button?.y ?? 0);
    }
  }

  await mina.setViewportSize({ width: 1366, height: 650 });
  await mina.goto(`${mina.origin}/interior`);
  await press(mina, 'Interior Tutorial');
  const help = mina.getByRole('dialog');
  // A ratio of 1 asks for the whole button, so one cut off by the low window fails.
  await expect(help.getByRole('button', { name: 'OK' })).toBeInViewport({ ratio: 1 });
});
