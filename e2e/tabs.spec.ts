import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  ask,
  newestQuestion,
  openQuestion,
  press,
  putAway,
  setPairloTime,
  signIn,
  signUp,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
  writeAnswer,
} from './steps.ts';

/** Another tab at the same address. The former goes out of sight, as in a browser's window. */
const openTab = async (former: Page) => {
  const opened = former.context().waitForEvent('page');
  await former.evaluate(() => void window.open('/home', '', 'noopener'));
  await putAway(former, true);
  const tab = await opened;
  await tab.waitForLoadState();
  await expect(tab.getByRole('tab', { name: 'Home' })).toBeVisible();
  return tab;
};

test('however many tabs are open at one address, they are one phone', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const tabs: Page[] = [mina];
  for (let count = 2; count <= 7; count++) tabs.push(await openTab(tabs.at(-1) as Page));
  const last = tabs.at(-1) as Page;

  const news = 'Jun has answered your question.';
  await answerUnseen(jun, 'The pear in my bag');
  await expect(last.getByText(news)).toBeVisible();
  for (const tab of tabs.slice(0, -1)) await expect(tab.getByText(news)).toHaveCount(0);

  // Two windows side by side.
  await putAway(mina, false);
  const gift = mina.getByRole('button', { name: /welcome gift/ });
  await expect(gift).toBeVisible();
  await takeWelcomePebbles(last);
  await expect(gift).toHaveCount(0);
});

const signOut = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'The two of us' }).click();
  await press(phone, 'System Setting');
  await press(phone, 'Sign out');
  await phone.getByRole('alertdialog').getByRole('button', { name: 'Sign out' }).click();
  await expect(phone.getByText(/One question a day/)).toBeVisible();
};

test('who signs out in one tab does so in all, and nobody answers for the next', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  await takeWelcomePebbles(mina);
  await takeDailyPebbles(mina);
  // One tab will hear nothing of the others.
  await mina.context().addInitScript(() => {
    const stop = (event: Event) => document.title === 'deaf' && event.stopImmediatePropagation();
    for (const event of ['storage', 'visibilitychange']) addEventListener(event, stop, true);
  });
  const deaf = await openTab(mina);
  await openQuestion(deaf);
  await writeAnswer(deaf, 'Puppy eyes', 'Words of Mina');
  await deaf.evaluate(() => {
    document.title = 'deaf';
  });

  const last = await openTab(deaf);
  await signOut(last);
  // The words are there before the app is.
  await expect(mina.getByRole('tab', { name: '1 / 4' })).toBeVisible();
  const browser = await mina.context().newCDPSession(mina);
  await browser.send('Page.setWebLifecycleState', { state: 'frozen' });
  await signIn(last, 'Jun');
  const home = (tab: Page) => tab.getByRole('button', { name: 'Jun Mina' });
  await expect(home(last)).toBeVisible();
  await browser.send('Page.setWebLifecycleState', { state: 'active' });
  await expect(home(mina)).toBeVisible();

  await press(deaf, 'Save');
  const answered = deaf.waitForResponse((answer) =>
    String(answer.request().postData()).includes('SaveQnaAnswer'),
  );
  await deaf.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  expect(await (await answered).json()).toHaveProperty('errors');
  const { id } = await newestQuestion(last);
  const { qna } = await ask(last, 'query ($id: ID!) { qna(id: $id) { myAnswer { text } } }', {
    id,
  });
  expect(qna.myAnswer).toBeNull();
});

test('with cookies blocked, a page is a phone of its own, and ends its session, too', async ({
  mina,
}) => {
  await mina.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get, configurable: true });
  });
  await mina.reload();
  await signUp(mina, 'Mina');
  await signOut(mina);
  await expect(mina.getByRole('tab', { name: '4 / 4' })).toBeVisible();
});
