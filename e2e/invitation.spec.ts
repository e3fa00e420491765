/*
 * Follows an invitation from Mina's message to the moment both see each other at home. It opens
 * its two pages itself, hers at localhost and his at the address in the link, and waits at each
 * stage because the invitation has to last through his signing up and a reload.
 */
import { expect, test } from '@playwright/test';
import { port } from './phones.ts';
import { introduce, signIn } from './steps.ts';

test('a shared link brings the partner through signing up and home', async ({
  page: mina,
  browser,
}) => {
  await mina.goto(`http://localhost:${port}/`);
  // Both names of this machine lead to one world, whoever else has signed in there.
  const run = Date.now();
  await signIn(mina, `Mina ${run}`);
  // The ampersand, the angle bracket and the emoji have to come through the link and onto Jun's
  // pages unchanged.
  await introduce(mina, 'M&M <3 🐥');
  await mina.getByRole('button', { name: 'Send an invitation' }).click();
  const message = mina.getByRole('alertdialog', { name: 'Invite your love to Pairlo' });
  await expect(message).toBeVisible();
  // The link ends with the eight digits of dday, which keeps text that follows it directly in the
  // message from being taken along.
  const [link = ''] = /http:\S+dday=\d{8}/.exec((await message.textContent()) ?? '') ?? [];
  await mina.getByRole('button', { name: 'Cancel' }).click();

  const jun = await browser.newPage();
  await jun.goto(link);
  expect(new URL(jun.url()).hostname).toBe('127.0.0.1');
  await signIn(jun, `Jun ${run}`, 'LINE');
  await expect(jun.getByRole('heading', { name: 'Please insert your nickname!' })).toBeVisible();
  // The invitation outlives a restart in the middle.
  await jun.reload();
  await introduce(jun, 'Jun');
  await expect(jun.getByText('M&M <3 🐥 invited you!')).toBeVisible();
  await jun.getByRole('button', { name: 'Accept' }).click();
  await expect(jun.getByRole('heading', { name: /connect with M&M <3 🐥/ })).toBeVisible();
  await jun.getByRole('button', { name: 'Connect' }).click();
  await expect(jun.getByRole('heading', { name: 'Welcome, you two!' })).toBeVisible();
  await jun.getByRole('button', { name: 'OK' }).click();

  await expect(jun.getByText('M&M <3 🐥')).toBeVisible();
  // Mina has done nothing since sending the link, so her phone has to learn of the connection by
  // itself.
  await expect(mina.getByText('Jun', { exact: true })).toBeVisible();
  await expect(mina.getByRole('tab', { name: 'Home' })).toBeVisible();
  await jun.close();
});
