/*
 * Walks one phone from signing in to the home screen, lays the question list and an answer page on
 * top of it, and takes them off again through the browser's history. After most moves the address
 * is compared with what should now be uppermost. Since the history grows with each page opened, a
 * step only makes sense after the ones before it.
 */
import { expect, test } from './phones.ts';
import {
  arriveHome,
  introduce,
  openConnecting,
  openQuestion,
  signIn,
  writeAnswer,
} from './steps.ts';

test('back closes what lies on top, and the address names what is left', async ({ mina }) => {
  await signIn(mina, 'Mina');
  await expect(mina).toHaveURL(/\/user-activate$/);
  await introduce(mina, 'Mina');
  await arriveHome(mina);
  await expect(mina).toHaveURL(/\/home$/);

  await openQuestion(mina);
  await expect(mina).toHaveURL(/\/qna-swipe-list$/);
  await writeAnswer(mina, 'Puppy eyes', 'Half a thought');
  await expect(mina).toHaveURL(/\/qna-answer$/);

  // The page asks first, and an answer closes both the alert and the page.
  await mina.goBack();
  // A locator is looked up anew at each use, so this one serves both the alert that is declined
  // and the later one that is confirmed.
  const alert = mina.getByRole('alertdialog');
  await alert.getByRole('button', { name: 'Stay' }).click();
  await expect(mina.getByRole('textbox')).toHaveValue('Half a thought');
  await mina.goBack();
  await alert.getByRole('button', { name: 'Exit' }).click();
  await expect(mina).toHaveURL(/\/qna-swipe-list$/);
  await mina.goBack();
  await expect(mina).toHaveURL(/\/home$/);
  await expect(mina.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Going forward has to bring back a working list, not just its address.
  await mina.goForward();
  await expect(mina).toHaveURL(/\/qna-swipe-list$/);
  await expect(mina.getByRole('button', { name: /Tap here to answer/ })).toBeVisible();
  await mina.goBack();
  await expect(mina).toHaveURL(/\/home$/);

  // A double press closes one page, though the next one has its button in the same place.
  await openConnecting(mina);
  await mina.getByRole('button', { name: "Enter your partner's code" }).click();
  await mina.getByRole('button', { name: 'Close' }).dblclick();
  await expect(mina).toHaveURL(/\/couple-connect$/);
});
