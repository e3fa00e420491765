import { expect, test } from './phones.ts';
import { ask, openQuestion, saveAnswer, signUp, writeAnswer } from './steps.ts';

test('a partner who connects takes nobody’s pen away', async ({ mina, jun }) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  const { couple } = await ask(mina, '{ couple { uniqueCode } }');
  await openQuestion(mina);
  await writeAnswer(mina, 'Puppy eyes', 'You warmed my');

  await ask(jun, 'mutation ($input: ConnectCoupleInput!) { connectCouple(input: $input) { id } }', {
    input: { uniqueCode: couple.uniqueCode, route: 'COUPLE_CODE' },
  });
  await expect(mina.getByText('You two are connected!')).toBeVisible();
  await mina.waitForTimeout(3_000);
  await mina.keyboard.type(' shoes');
  await saveAnswer(mina);
  await expect(mina.getByText('You warmed my shoes')).toBeVisible();
});
