import { expect, test } from './phones.ts';
import {
  openQuestion,
  saveAnswer,
  setPairloTime,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
  writeAnswer,
} from './steps.ts';

const minasAnswer = 'You warmed my shoes by the heater and thought I wouldn’t notice.';
const junsAnswer = 'The pear in my bag with a face drawn on it.';

test('two people connect, answer one question and read each other', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  await Promise.all([takeWelcomePebbles(mina), takeWelcomePebbles(jun)]);
  await Promise.all([takeDailyPebbles(mina), takeDailyPebbles(jun)]);

  await openQuestion(mina);
  await expect(mina.getByText("Your partner hasn't answered yet.")).toBeVisible();
  await openQuestion(jun);
  await writeAnswer(mina, 'Love you, muah!', minasAnswer);
  await saveAnswer(mina);
  await expect(mina.getByText(minasAnswer)).toBeVisible();

  // Jun's open card tells at once that an answer waits, and nothing of it before he has written.
  await expect(jun.getByText(/An answer is waiting for you/)).toBeVisible();
  await expect(jun.getByText(minasAnswer)).toHaveCount(0);

  // His browser doesn't know how to let a field grow, and its keyboard takes half of the screen.
  await jun.addStyleTag({ content: 'textarea { field-sizing: fixed !important }' });
  await jun.evaluate(() => {
    CSS.supports = () => false;
  });
  const field = jun.getByRole('textbox');
  await writeAnswer(jun, 'Puppy eyes', 'A line\n'.repeat(9));
  const heightOf = async () => (await field.boundingBox())?.height ?? 0;
  expect(await heightOf()).toBeGreaterThanOrEqual(
    await field.evaluate(({ scrollHeight }) => scrollHeight),
  );
  const grown = await heightOf();
  // However much it is, the buttons below it stay in a low window.
  await jun.setViewportSize({ width: 375, height: 367 });
  await jun.getByRole('button', { name: 'Save' }).click();
  const popup = jun.getByRole('dialog');
  await expect(popup.getByRole('button', { name: 'Save' })).toBeInViewport({ ratio: 1 });
  await popup.getByRole('button', { name: 'Back' }).click();
  await expect(popup).toHaveCount(0);
  await jun.setViewportSize({ width: 375, height: 812 });
  await field.fill(junsAnswer);
  expect(await heightOf()).toBeLessThan(grown);
  await jun.setViewportSize({ width: 375, height: 367 });
  await expect(field).toBeInViewport({ ratio: 1 });
  await jun.setViewportSize({ width: 375, height: 812 });
  await saveAnswer(jun);

  await expect(jun.getByText(minasAnswer)).toBeVisible();
  await expect(jun.getByText(junsAnswer)).toBeVisible();
  await expect(mina.getByText(junsAnswer)).toBeVisible();

  // The first shared answer makes the pet grow.
  await mina.reload();
  await expect(mina.getByRole('button', { name: /something is moving/ })).toBeVisible();
});
