/*
 * Cuts the connection right before a page is opened and expects a notice in its place, then
 * restores it and expects the page itself. Nothing is reloaded or pressed in between, so each page
 * has to recover alone. The steps share one phone and depend on the way back that the previous one
 * took.
 */
import { GIFTS } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import { signUp } from './steps.ts';

test('a moment without a connection leaves no page broken', async ({ mina }) => {
  await signUp(mina, 'Mina');
  const press = (name: string | RegExp) => mina.getByRole('button', { name }).click();
  await press(/^Ruby/);
  await expect(mina.getByRole('tab', { name: 'Resources' })).toBeVisible();

  // The notice must be seen before the connection returns, otherwise the page might simply have
  // loaded late and nothing would be proved.
  const openOffline = async (open: () => Promise<void>) => {
    await mina.context().setOffline(true);
    await open();
    await expect(mina.getByText(/Check your network connection/)).toBeVisible();
    await mina.context().setOffline(false);
    await expect(mina.getByText(/Check your network connection/)).toHaveCount(0);
  };
  await openOffline(() => mina.getByRole('tab', { name: 'Decor' }).click());
  await expect(mina.getByRole('heading', { name: 'Interior Objet' })).toBeVisible();
  await press('Back');

  await openOffline(() => press('Interior Decor'));
  await expect(mina.getByRole('button', { name: 'Left Wall' })).toBeVisible();
  await press('Back');

  await openOffline(() => press('Notification'));
  await expect(mina.getByText(`${GIFTS.welcome.value} pebbles to begin with`)).toBeVisible();
  await press('Back');

  await mina.getByRole('tab', { name: 'The two of us' }).click();
  await openOffline(() => press('Notice'));
  await expect(mina.frameLocator('iframe').getByRole('heading')).toHaveText('Notices');
  await press('Close');

  await press('System Setting');
  // This time the connection stays away to the end: the notice disappears because the page is
  // left, not because the network is back.
  await mina.context().setOffline(true);
  await press(/^Screen Lock/);
  await expect(mina.getByText(/Check your network connection/)).toBeVisible();
  // Nobody has to wait for the connection there.
  await mina.getByRole('button', { name: 'Back' }).last().click();
  await expect(mina.getByText(/Check your network connection/)).toHaveCount(0);
});
