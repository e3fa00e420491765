/*
 * Separates a couple and brings it together again in each way the app offers: the old code, the
 * new code of whoever left, an invitation link and the code that the other one is shown. Before
 * parting, Mina leaves an answer, and its reappearance on Jun's phone proves that the shared past
 * is back. Whoever disconnects is signed out and has to sign in and introduce himself again. The
 * last test deletes an account instead and looks at what stays in the browser.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  introduce,
  openConnecting,
  openQuestion,
  press,
  saveAnswer,
  setPairloTime,
  signIn,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
  writeAnswer,
} from './steps.ts';

const openConnection = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'The two of us' }).click();
  await phone.getByRole('button', { name: 'System Setting' }).click();
  await phone.getByRole('button', { name: 'Couple Connection' }).click();
};
/** The page asks, then an alert once more. */
const confirmTwice = async (phone: Page, name: string) => {
  // Without the exact name, "Disconnect" would also match "Disconnect with partner". In the alert
  // the search is narrow enough.
  await phone.getByRole('button', { name, exact: true }).click();
  await phone.getByRole('alertdialog').getByRole('button', { name }).click();
};

test('two who part find everything in place when one comes back', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  await takeWelcomePebbles(mina);
  await takeDailyPebbles(mina);
  await openQuestion(mina);
  await writeAnswer(mina, 'Puppy eyes', 'You warmed my shoes');
  await saveAnswer(mina);
  await mina.goBack();

  await openConnection(jun);
  await jun.getByRole('button', { name: /Disconnect with partner/ }).click();
  await expect(jun.getByText(/within 30 days/)).toBeVisible();
  await confirmTwice(jun, 'Disconnect');
  await expect(jun.getByText(/One question a day/)).toBeVisible();

  await openConnection(mina);
  await expect(mina.getByText(/only be used/)).toBeVisible();
  const row = await mina.getByRole('button', { name: /Copy Couple code/ }).textContent();
  // Takes the last eight characters of the row, where the code stands: "codeK7MPQ2RS" gives
  // "K7MPQ2RS". If none is found the code is empty, and the restoring below fails.
  const code = /[A-Z2-9]{8}$/.exec(row ?? '')?.[0] ?? '';
  await mina.getByRole('tab', { name: 'Kinlog' }).click();
  // What the two had together stays readable for the one who was left.
  await expect(mina.getByText('Our first day')).toBeVisible();

  await signIn(jun, 'Jun');
  await introduce(jun, 'Jun');
  await jun.getByRole('button', { name: 'Close' }).click();
  await openConnection(jun);
  await jun.getByRole('button', { name: 'Recover Couple Connection' }).click();
  await jun.getByRole('textbox').fill(code);
  await jun.getByRole('button', { name: 'Restore' }).click();
  await jun.getByRole('button', { name: 'OK' }).click();
  await takeDailyPebbles(jun);
  await openQuestion(jun);
  await expect(jun.getByText(/An answer is waiting for you/)).toBeVisible();
  // Mina has pressed nothing since she opened this tab, so her page must have noticed the reunion
  // by itself.
  await expect(mina.getByText(/What does your day look like/)).toBeInViewport();
  await mina.getByRole('tab', { name: 'The two of us' }).click();
  await expect(mina.getByRole('button', { name: /Disconnect with partner/ })).toBeVisible();
});

test('the new code of whoever left brings everything back', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  // The answer goes in without passing through Mina's pages. It is what Jun has to find again at
  // the end.
  await answerUnseen(mina, 'You warmed my shoes');
  await openConnection(jun);
  await jun.getByRole('button', { name: /Disconnect with partner/ }).click();
  await confirmTwice(jun, 'Disconnect');
  await signIn(jun, 'Jun');
  await introduce(jun, 'Jun');
  // Jun reads this code after signing in anew, so it is the one he has now, not the one from
  // before.
  const row = await jun.getByRole('button', { name: /Your couple code/ }).textContent();
  const code = /[A-Z2-9]{8}$/.exec(row ?? '')?.[0] ?? '';
  await jun.getByRole('button', { name: 'Close' }).click();

  // Where home leads her.
  await mina.getByRole('button', { name: /restore your couple connection/ }).click();
  await mina.getByRole('button', { name: /Invite/i }).click();
  await mina.getByRole('button', { name: "Enter your partner's code" }).click();
  // Typed in two groups, as people write down a code: "ABCDEFGH" becomes "ABCD EFGH", and the
  // field has to cope with the space.
  await mina.getByRole('textbox').fill(`${code.slice(0, 4)} ${code.slice(4)}`);
  await mina.getByRole('button', { name: 'Connect' }).click();
  await expect(jun.getByRole('button', { name: /Answer to view/ })).toBeVisible();
});

test('who left comes back by the invitation or the code that the other one is offered', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await answerUnseen(mina, 'You warmed my shoes');

  // Leaves Jun signed in but alone, with the connecting page closed. It needs a connected couple,
  // so the second round may begin only after the first reunion.
  const part = async () => {
    await openConnection(jun);
    await jun.getByRole('button', { name: /Disconnect with partner/ }).click();
    await confirmTwice(jun, 'Disconnect');
    await signIn(jun, 'Jun');
    await introduce(jun, 'Jun');
    await jun.getByRole('button', { name: 'Close' }).click();
  };
  const openOffer = async () => {
    await mina.getByRole('button', { name: /restore your couple connection/ }).click();
    await mina.getByRole('button', { name: /Invite/i }).click();
  };
  // Three signs are needed: Jun sees that her answer waits, Mina has her home, and the offer to
  // restore has gone from it. The offer is checked last, since it would also be missing on a page
  // that is still loading.
  const expectReunion = async () => {
    await expect(jun.getByRole('button', { name: /Answer to view/ })).toBeVisible();
    await expect(mina.getByRole('tab', { name: 'Home' })).toBeVisible();
    await expect(mina.getByRole('button', { name: /restore your couple/ })).toHaveCount(0);
  };

  await part();
  await openOffer();
  await press(mina, 'Send an invitation');
  const message = mina.getByRole('alertdialog', { name: 'Invite your love to Pairlo' });
  // This waits until the date is in the message, because the text below is read only once.
  await expect(message).toContainText('dday=');
  // Cuts the link out of the message from "invite?" to the eight digits of the date, so words that
  // follow don't get into the address.
  const [invitation = ''] = /invite\?\S+dday=\d{8}/.exec((await message.textContent()) ?? '') ?? [];
  await press(mina, 'Cancel');
  // Only path and query are taken over and opened on Jun's own origin, whatever host the message
  // names.
  await jun.goto(`${jun.origin}/${invitation}`);
  await press(jun, 'Accept');
  await press(jun, 'Connect');
  await expect(jun.getByRole('heading', { name: 'Welcome, you two!' })).toBeVisible();
  await press(jun, 'OK');
  await expectReunion();

  await part();
  await openOffer();
  const offer = await mina.getByRole('button', { name: /Your couple code/ }).textContent();
  await openConnecting(jun);
  await press(jun, "Enter your partner's code");
  // The code stands at the end of the label, so the last eight characters are enough.
  await jun.getByRole('textbox').fill(offer?.slice(-8) ?? '');
  await press(jun, 'Connect');
  await expectReunion();
});

test('a deleted account leaves nothing readable on the phone', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  await takeWelcomePebbles(jun);
  await takeDailyPebbles(jun);
  await openQuestion(jun);
  await writeAnswer(jun, 'Puppy eyes', 'The pear in my bag');
  // What is half written waits on the phone.
  await jun.goto(`${jun.origin}/home`);
  const stored = () => jun.evaluate(() => ({ ...localStorage, ...sessionStorage }));
  // The draft must be there first, or its absence at the end would prove nothing.
  expect(JSON.stringify(await stored())).toContain('The pear in my bag');

  await openConnection(mina);
  await mina.getByRole('button', { name: /Disconnect with partner/ }).click();
  await confirmTwice(mina, 'Disconnect');
  await openConnection(jun);
  await jun.getByRole('button', { name: 'Delete Pairlo Account' }).click();
  // The sign-out that follows never reaches the server.
  await jun.route('**/graphql', (route) =>
    route.request().postData()?.includes('signout') ? route.abort() : route.continue(),
  );
  // Since the sign-out fails, the phone has to clear its storage without waiting for a good
  // answer.
  await confirmTwice(jun, 'Delete account');
  await expect(jun.getByText(/One question a day/)).toBeVisible();
  // Only what the phone itself knows, which tutorial was seen, and how somebody has signed in here.
  const kept = Object.keys(await stored()).filter(
    (key) =>
      !/Permission$|pushToken$|lastPush$|pushHeardAt$|switches$|isKinlogTutorialPressed$/.test(key),
  );
  // Keys that may stay are filtered out by the end of their names, and one more is named here. A
  // draft left behind under any other key would be a second entry and break the comparison.
  expect(kept).toEqual(['mmkv.default\\latestLogin']);
});
