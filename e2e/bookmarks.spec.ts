/*
 * Fills one phone's saved questions up to the limit of fifteen through direct requests, then works
 * through the screen: the sixteenth is refused, one is let go, and the sixteenth is accepted. The
 * requests come first because they set up the full list that the refusal depends on. The small
 * helpers inside the test build fresh locators, so they fit whichever question is open.
 */
import { expect, test } from './phones.ts';
import { ask, liveThrough, setPairloTime, signUpTogether } from './steps.ts';

const KEEP = 'mutation ($id: ID!) { addQnaBookmark(input: { qnaId: $id }) { qna { id } } }';

test('whoever keeps fifteen questions lets one go for the sixteenth', async ({ mina, jun }) => {
  test.slow();
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  // The ids are those of the fifteen questions lived through, so the sixteenth is left unsaved for
  // the test to try.
  for (const id of await liveThrough(15, mina, jun)) await ask(mina, KEEP, { id });
  await mina.reload();

  // Names match by substring, and the space after the number ends it: "#1" alone would also find
  // "#15" and "#16".
  const question = (number: string) => mina.getByRole('button', { name: `#${number} ` });
  const keep = (isKept: boolean) => mina.getByRole('button', { name: 'Save', pressed: isKept });
  const close = () => mina.getByRole('button', { name: 'Close' }).click();

  await mina.getByRole('tab', { name: 'Questions' }).click();
  await question('16').click();
  await keep(false).click();
  await expect(mina.getByText('No more can be added.')).toBeVisible();
  await mina.getByRole('button', { name: 'OK' }).click();
  await expect(keep(false)).toBeVisible();
  await close();

  await mina.getByRole('button', { name: 'Saved questions' }).click();
  await expect(mina.getByText('Only Mina can check the saved question.')).toBeVisible();
  await question('15').click();
  await keep(true).click();
  await expect(keep(false)).toBeVisible();
  await close();

  // Both have answered more than ten questions by now.
  const review = mina.getByRole('dialog').getByText('Are you enjoying Pairlo with Jun?');
  await expect(review).toBeVisible();
  await mina.getByRole('button', { name: 'No' }).click();
  await mina.getByRole('button', { name: 'Later' }).click();
  await expect(question('14')).toBeVisible();
  await expect(question('15')).toHaveCount(0);

  await mina.getByRole('button', { name: 'Back' }).click();
  await question('16').click();
  await keep(false).click();
  await expect(keep(true)).toBeVisible();
  await close();
  await mina.getByRole('button', { name: 'Saved questions' }).click();
  await expect(question('16')).toBeVisible();
});
