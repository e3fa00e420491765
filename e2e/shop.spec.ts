import { expect, test } from './phones.ts';
import { connect, signUp, takeWelcomePebbles } from './steps.ts';

test('whoever is short of pebbles finds the way to more, whoever has them the way to the goods', async ({
  mina,
  jun,
}) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  await connect(mina, jun);
  await expect(mina.getByRole('tab', { name: 'Home' })).toBeVisible();

  // A link in an old message may name a tab that there isn't.
  await mina.goto(`${mina.origin}/shop/item`);
  const tab = (name: string) => mina.getByRole('tab', { name });
  await expect(tab('Decor')).toHaveAttribute('aria-selected', 'true');
  await tab('Items').click();
  await expect(mina).toHaveURL(/shop\/ITEM$/);

  await mina.getByRole('button', { name: 'Memo pad' }).click();
  await expect(mina.getByRole('button', { name: 'Out of pebbles' })).toBeDisabled();
  await mina.getByRole('button', { name: 'Purchase pebbles' }).click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await expect(tab('Resources')).toHaveAttribute('aria-selected', 'true');

  // What the partner earns can be spent at once.
  await takeWelcomePebbles(jun);
  await tab('Items').click();
  await mina.getByRole('button', { name: 'Memo pad' }).click();
  await mina.getByRole('button', { name: 'Purchase', exact: true }).click();
  await expect(mina).toHaveURL(/memo-write$/);
});
