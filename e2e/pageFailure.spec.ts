/*
 * Blocks the script of one page while an invitation is being accepted, and expects a notice with a
 * way back to the invitation. Once the block is lifted, the same button must load the page without
 * a reload, with the code from the address intact.
 */
import { expect, test } from './phones.ts';
import { introduce, signIn } from './steps.ts';

test('a page that fails to load leads back, and the invitation below it is still there', async ({
  jun,
}) => {
  // Only this one script is refused, so sign-in and invitation still work.
  await jun.route('**/InviteAcceptPage-*.js', (route) => route.abort());
  await jun.goto(`${jun.origin}/invite?couplecode=ABCDEFGH&opponent=Mina&dday=20240229`);
  await signIn(jun, 'Jun');
  await introduce(jun, 'Jun');

  const invitation = jun.getByText('Mina invited you!');
  await expect(invitation).toBeVisible();
  await jun.getByRole('button', { name: 'Accept' }).click();
  await expect(jun.getByText(/Check your network connection/)).toBeVisible();
  await jun.getByRole('button', { name: 'Back' }).click();
  await expect(invitation).toBeVisible();

  await jun.unroute('**/InviteAcceptPage-*.js');
  await jun.getByRole('button', { name: 'Accept' }).click();
  await expect(jun.getByRole('heading', { name: /connect with Mina/ })).toBeVisible();
  await expect(jun.getByText('ABCDEFGH')).toBeVisible();
});
