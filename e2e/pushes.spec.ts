/*
 * Checks that what Jun does reaches Mina's phone without a reload, and that pressing the notice
 * opens the right place. Jun acts through helpers and direct requests while Mina's page is
 * watched, first in the foreground, then put away, and at last with her clock stopped. The steps
 * build on each other: the talk opened from one notice is the page on which the later ones arrive.
 */
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  ask,
  commentUnseen,
  newestQuestion,
  putAway,
  setPairloTime,
  signUpTogether,
} from './steps.ts';

test('what one partner does shows on the other’s phone, a press away', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const { id } = await newestQuestion(jun);

  await answerUnseen(jun, 'The pear in my bag');
  // One second is all the notice gets, so it has to be pushed to the phone.
  await expect(mina.getByText('Jun has answered your question.')).toBeVisible({ timeout: 1_000 });
  await mina.getByRole('button', { name: 'Learn More' }).click();
  await expect(mina.getByText(/An answer is waiting for you/)).toBeVisible();

  await commentUnseen(jun, id, 'Curious?');
  await expect(mina.getByText('Jun wrote a comment')).toBeVisible();
  await mina.getByRole('button', { name: 'Learn More' }).click();
  await expect(mina.getByText('Curious?', { exact: true })).toBeVisible();
  // An open talk needs no other word of it.
  const { createQnaComment: comment } = await commentUnseen(jun, id, 'It has a face');
  await expect(mina.getByText('It has a face')).toHaveCount(1);
  // The comment object itself serves as the variables, and its id fills $id.
  await ask(jun, 'mutation ($id: ID!) { deleteQnaComment(input: { id: $id }) { id } }', comment);
  await expect(mina.getByText('It has a face')).toHaveCount(0);

  // In the background nothing moves until a press.
  await putAway(mina, true);
  await setPairloTime(jun);
  const banner = mina.getByRole('button', { name: /Your Pairlo Time is set/ });
  await expect(banner).toBeVisible();
  await expect(mina).toHaveURL(/\/qna-comment$/);
  await putAway(mina, false);
  await banner.click();
  await expect(mina).toHaveURL(/\/home$/);

  // What comes in under a finger leaves the press to what it was meant for.
  await mina.clock.install();
  await mina.clock.pauseAt(await mina.evaluate(() => Date.now() + 1_000));
  await commentUnseen(jun, id, 'Still there?');
  await expect(mina.getByText('Still there?')).toBeVisible();
  // With force, Playwright presses without waiting for the tab to be uncovered and steady. The
  // address then proves that the tab got the press and not the new message.
  await mina.getByRole('tab', { name: 'The two of us' }).click({ force: true });
  await expect(mina).toHaveURL(/\/couple-profile$/);
});
