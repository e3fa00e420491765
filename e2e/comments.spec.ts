/*
 * Puts two phones into the same comment thread and checks that what Mina writes is shown to both
 * of them exactly once, even if her phone is reloaded while it is still sending. Both answers and
 * four long comments are written by request first, so the thread is already taller than the screen
 * when the phones open it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  commentUnseen,
  loseAnswer,
  newestQuestion,
  press,
  signUpTogether,
} from './steps.ts';

const openTalk = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'Questions' }).click();
  await press(phone, /^#01/);
  await press(phone, /^Leave Comment/);
};
const say = async (phone: Page, text: string) => {
  await phone.getByRole('textbox').fill(text);
  await press(phone, 'Save');
};

test('a comment arrives once, whatever happens on its way', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const { id } = await newestQuestion(mina);
  await Promise.all([answerUnseen(mina), answerUnseen(jun)]);
  // Nine lines of song and one with the number make ten per comment and forty in all, enough to
  // scroll the last verse out of sight.
  for (const verse of [1, 2, 3, 4])
    await commentUnseen(jun, id, `${'La la la\n'.repeat(9)}Verse ${verse}`);
  await Promise.all([openTalk(mina), openTalk(jun)]);

  await expect(mina.getByRole('main').getByText('Verse 4')).toBeInViewport();
  await mina.getByRole('main').getByText('Verse 4').hover();
  await mina.mouse.wheel(0, -2_000);
  await expect(mina.getByRole('main').getByText('Verse 4')).not.toBeInViewport();
  await say(mina, 'Bravo!');
  await expect(mina.getByText('Bravo!')).toBeInViewport();
  await expect(jun.getByText('Bravo!')).toBeVisible();

  await loseAnswer(mina, 'CommentCreateMutation', { isUnheard: true });
  await say(mina, 'And the chorus?');
  await expect(mina.getByText('Sending…')).toBeVisible();
  // The reload comes while the comment is still marked as being sent. One copy on either phone
  // then means it was neither lost nor sent twice.
  await mina.reload();
  await openTalk(mina);
  await expect(jun.getByText('And the chorus?')).toHaveCount(1);
  await expect(mina.getByText('And the chorus?')).toHaveCount(1);
  await expect(mina.getByText('Sending…')).toHaveCount(0);
});
