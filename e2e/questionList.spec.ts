/*
 * Opens the first question from far down a long list and checks that the arrival of a new one
 * moves neither the open card nor the way back to the list. Mina's clock is faked, so that weeks
 * can pass within the test.
 */
import { expect, test } from './phones.ts';
import { liveThrough, press, setPairloTime, signUpTogether } from './steps.ts';

test('an old question opens from its row, and stays open while a new one comes', async ({
  mina,
  jun,
}) => {
  await mina.clock.install();
  // The reload starts the page anew under the faked clock.
  await mina.reload();
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  await liveThrough(21, mina, jun);
  await mina.reload();

  // Rows pad their number to two digits and cards don't: '#01 ' and 'Question #1' are the same
  // question. The space ends the number.
  const row = (number: string) => mina.getByRole('button', { name: `#${number} ` });
  const card = (number: number) => mina.getByText(`Question #${number}`, { exact: true });
  await mina.getByRole('tab', { name: 'Questions' }).click();
  await row('22').hover();
  await mina.mouse.wheel(0, 3_000);
  await expect(row('01')).toBeVisible();
  await mina.clock.fastForward('10:00');
  await row('01').click();
  await expect(card(1)).toBeInViewport();

  await liveThrough(1, mina, jun);
  await expect(mina.getByText('Today’s question is here')).toBeVisible();
  await expect(card(1)).toBeInViewport();
  await card(1).hover();
  // A sideways turn of the wheel leads to the next card, so the neighbours still work after the
  // list has grown.
  await mina.mouse.wheel(400, 0);
  await expect(card(2)).toBeInViewport();

  await press(mina, 'Close');
  await row('02').hover();
  await mina.mouse.wheel(0, -3_000);
  await expect(row('23')).toBeVisible();
});
