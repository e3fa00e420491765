import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { signUpTogether, takeWelcomePebbles } from './steps.ts';

const tab = (phone: Page, name: string) => phone.getByRole('tab', { name });

test('the shop leads to more pebbles, and what one partner earns the other can spend', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);

  // A link in an old message may name a tab that there isn't.
  await mina.goto(`${mina.origin}/shop/item`);
  await expect(tab(mina, 'Decor')).toHaveAttribute('aria-selected', 'true');
  await tab(mina, 'Items').click();
  await expect(mina).toHaveURL(/shop\/ITEM$/);
  // What a browser brings into sight leaves the tab in its place.
  await mina
    .getByRole('button', { name: /Name Nubbit/ })
    .evaluate((card) => card.scrollIntoView({ inline: 'start' }));
  await expect(mina.getByRole('heading', { name: 'Item' })).toBeInViewport({ ratio: 1 });

  await mina.getByRole('button', { name: 'Memo pad' }).click();
  await expect(mina.getByRole('button', { name: 'Out of pebbles' })).toBeDisabled();
  await mina.getByRole('button', { name: 'Purchase pebbles' }).click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await expect(tab(mina, 'Resources')).toHaveAttribute('aria-selected', 'true');

  await takeWelcomePebbles(jun);
  await tab(mina, 'Items').click();
  await mina.getByRole('button', { name: 'Memo pad' }).click();
  await mina.getByRole('button', { name: 'Purchase', exact: true }).click();
  await expect(mina).toHaveURL(/memo-write$/);

  // A recommended piece stays in its place once it is theirs.
  await mina.goto(`${mina.origin}/shop/STYLE`);
  const piece = mina.getByRole('button', { name: /[a-z] \d\d$/ }).first();
  const name = (await piece.textContent())?.replace(/\d+$/, '') ?? '';
  await piece.click();
  await mina.getByRole('button', { name: 'Purchase', exact: true }).click();
  // The offer of the same name has to fade out first.
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await mina.getByRole('button', { name: 'OK', exact: true }).click();
  await mina.getByRole('dialog', { name }).getByRole('button', { name: 'Close' }).click();
  await mina.getByRole('button', { name: `${name} Purchased` }).click();
  await expect(mina.getByRole('button', { name: 'Interior Decor' })).toBeVisible();
  await mina.getByRole('button', { name: 'Close' }).click();

  await mina.getByRole('link', { name: 'Shall we redecorate?' }).click();
  await expect(mina).toHaveURL(`${mina.origin}/interior`);
});

test('the tabs of the shop stay in place while its banner loads', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  let answer = () => {};
  await mina.route('**/graphql', async (route) => {
    if (route.request().postData()?.includes('InternalAdQuery'))
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
    await route.continue();
  });
  const banner = mina.getByRole('link', { name: 'Shall we redecorate?' });
  const place = async () => (await tab(mina, 'Resources').boundingBox())?.y;

  await mina.getByRole('button', { name: /^Ruby/ }).click();
  await expect(mina.getByRole('button', { name: /^77 rubies/ })).toBeVisible();
  const before = await place();
  answer();
  await expect(banner).toBeVisible();
  expect(await place()).toBe(before);

  // Another visit begins with it.
  await mina.reload();
  await expect(banner).toBeVisible();
});
