/*
 * Lets both partners see the same unopened gift, has Jun take it, and then has Mina try. Her list
 * is kept from refreshing meanwhile, so she presses a button that is out of date and must be told
 * why nothing comes of it.
 */
import { expect, test } from './phones.ts';
import { holdUp, signUpTogether } from './steps.ts';

test('a gift that the partner took first is told, and stands among what has happened', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);

  for (const phone of [mina, jun]) {
    await phone.getByRole('button', { name: 'Notification' }).click();
    await expect(phone.getByRole('heading', { name: 'Reward' })).toBeVisible();
  }
  // She doesn't see yet that it is gone.
  const letGo = await holdUp(mina, '**/graphql', (request) =>
    Boolean(request.postData()?.includes('OperationEventItemsQuery')),
  );
  await jun.getByRole('button', { name: 'Receipt' }).click();
  await expect(jun.getByRole('dialog', { name: 'Reward received!' })).toBeVisible();
  await jun.getByRole('button', { name: 'Close' }).click();
  await expect(jun.getByText('Jun has opened a gift for you two.')).toBeVisible();

  await mina.getByRole('button', { name: 'Receipt' }).click();
  await expect(mina.getByText(/It has already been opened/)).toBeVisible();
  // Released only after her attempt; earlier, the refreshed list could have taken the button away
  // before she pressed it.
  letGo();
  await expect(mina.getByText('Jun has opened a gift for you two.')).toBeVisible();
  await expect(mina.getByRole('button', { name: 'Receipt' })).toHaveCount(0);
  await expect(mina.getByRole('dialog')).toHaveCount(0);
});
