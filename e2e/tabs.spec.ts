import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { answerUnseen, putAway, signUpTogether } from './steps.ts';

/** Another tab at the same address. The former goes out of sight, as in a browser's window. */
const openTab = async (former: Page) => {
  const opened = former.context().waitForEvent('page');
  await former.evaluate(() => void window.open('/home', '', 'noopener'));
  await putAway(former, true);
  const tab = await opened;
  await tab.waitForLoadState();
  await expect(tab.getByRole('tab', { name: 'Home' })).toBeVisible();
  return tab;
};

test('however many tabs are open at one address, they are one phone', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const tabs: Page[] = [mina];
  for (let count = 2; count <= 7; count++) tabs.push(await openTab(tabs.at(-1) as Page));
  const last = tabs.at(-1) as Page;

  const news = 'Jun has answered your question.';
  await answerUnseen(jun, 'The pear in my bag');
  await expect(last.getByText(news)).toBeVisible();
  for (const tab of tabs.slice(0, -1)) await expect(tab.getByText(news)).toHaveCount(0);
});
