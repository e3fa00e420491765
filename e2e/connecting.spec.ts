/*
 * Lets the partner connect while Mina is in the middle of a sentence, and checks that she can
 * write on and that Jun's earlier draft is still there afterwards. Her code is read and his draft
 * left behind before the two become a couple.
 */
import { expect, test } from './phones.ts';
import { ask, openQuestion, press, saveAnswer, signUp, typeCode, writeAnswer } from './steps.ts';

test('connecting takes nobody’s pen away', async ({ mina, jun }) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  const { couple } = await ask(mina, '{ couple { uniqueCode } }');
  await openQuestion(jun);
  await writeAnswer(jun, 'Love you, muah!', 'The pear in');
  await press(jun, 'Back');
  await expect(jun.getByText(/Draft will be saved/)).toBeVisible();
  await press(jun, 'Exit');
  await press(jun, 'Close');
  await openQuestion(mina);
  await writeAnswer(mina, 'Puppy eyes', 'You warmed my');

  await typeCode(jun, couple.uniqueCode);
  await expect(mina.getByText('You two are connected!')).toBeVisible();
  await mina.waitForTimeout(3_000);
  // The keyboard types into whatever has the focus, unlike fill, so these words arrive only if the
  // news has left her cursor alone.
  await mina.keyboard.type(' shoes');
  await saveAnswer(mina);
  await expect(mina.getByText('You warmed my shoes')).toBeVisible();

  // The question is the same, though it is another couple's now.
  await jun.getByRole('tab', { name: 'Questions' }).click();
  await press(jun, /^#01/);
  await press(jun, 'Edit');
  await expect(jun.getByRole('textbox')).toHaveValue('The pear in');
});
