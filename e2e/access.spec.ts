/*
 * Checks that the app can be used without seeing it and without a mouse: what a screen reader is
 * told, in which order, and where the keyboard's focus goes. The tests drive one or two phones
 * through the shared steps and then look at focus, at visibility or at the browser's accessibility
 * tree. That tree is fetched anew for each reading and flattened into a list of roles and names,
 * so a reading shows only the moment at which it was taken.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import {
  arriveHome,
  commentUnseen,
  introduce,
  newestQuestion,
  openConnecting,
  signIn,
  signUpTogether,
} from './steps.ts';

/** Every role and name that the browser tells a screen reader, in the order in which it reads them. */
const readOut = async (phone: Page): Promise<{ role: string; name: string }[]> => {
  // Playwright opens such a session only in browsers built on Chromium, so these readings can't
  // run in others.
  const browser = await phone.context().newCDPSession(phone);
  const { nodes } = await browser.send('Accessibility.getFullAXTree');
  // The browser sends a flat list whose nodes name their children by id, and this walks it depth
  // first. An ignored node is left out but its children are still read: an ignored wrapper around
  // a button gives just the button. An id that isn't in the list gives nothing.
  const read = (id: string): { role: string; name: string }[] => {
    const node = nodes.find(({ nodeId }) => nodeId === id);
    if (!node) return [];
    const own = { role: node.role?.value, name: node.name?.value ?? '' };
    return [...(node.ignored ? [] : [own]), ...(node.childIds ?? []).flatMap(read)];
  };
  return read(nodes[0]?.nodeId ?? '');
};
/**
 * The roles keep the order in which they are read, so comparing the list also checks that the
 * content comes before the navigation.
 */
const landmarks = async (phone: Page) =>
  (await readOut(phone)).map(({ role }) => role).filter((role) => /^(main|navigation)$/.test(role));

test('a screen reader and a keyboard find their way', async ({ mina }) => {
  await signIn(mina, 'Mina');
  await mina.getByRole('textbox', { name: 'Please insert your nickname!' }).fill('Mina');
  await mina.getByRole('button', { name: 'Next' }).click();
  // Each wheel is one stop, with a name.
  await mina.getByRole('radiogroup', { name: 'month' }).focus();
  // One press per wheel: if the options of a wheel were stops of their own, the focus would still
  // be among the months after the first Tab.
  for (const name of ['day', 'year']) {
    await mina.keyboard.press('Tab');
    await expect(mina.getByRole('radiogroup', { name })).toBeFocused();
  }
  await mina.reload();
  await introduce(mina, 'Mina');
  await arriveHome(mina);
  expect(await landmarks(mina)).toEqual(['main', 'navigation']);
  // In a system's contrast theme, too, the tabs can be seen.
  await mina.emulateMedia({ forcedColors: 'active' });
  // The icon is a mask over a background, so its colour is that of the background, which a
  // contrast theme may replace.
  const icon = mina.getByRole('tab', { name: 'Questions' }).locator('[style*="mask-image"]').last();
  await expect(icon).toHaveCSS('background-color', 'rgb(176, 176, 176)');

  // A page takes the focus and gives it back to what opened it.
  await openConnecting(mina);
  await expect(mina.getByRole('main')).toBeFocused();
  // While the page is open, the navigation must be gone for a screen reader, not merely covered.
  expect(await landmarks(mina)).toEqual(['main']);
  await mina.getByRole('button', { name: 'Close' }).click();
  await expect(mina.getByRole('button', { name: /My love$/ })).toBeFocused();

  // A key that is quicker than the turning page doesn't push it aside.
  await mina.goto(`${mina.origin}/fitting-room`);
  const undress = mina.getByRole('radio', { name: 'Undress' });
  for (const name of ['S Grade', 'Overall']) {
    await mina.getByRole('tab', { name }).click();
    await expect(undress).toBeInViewport({ ratio: 1 });
  }
  await mina.getByRole('button', { name: 'OK' }).focus();
  // A dispatched click doesn't move the focus as a real one would. So the focus stays on OK, and
  // the Tab that follows comes while the page is still turning.
  await mina.getByRole('tab', { name: 'S Grade' }).dispatchEvent('click');
  await mina.keyboard.press('Tab');
  await expect(undress).toBeFocused();
  // Gives the turning time to end, so that the last check sees where the page comes to rest.
  await mina.waitForTimeout(500);
  await expect(undress).toBeInViewport({ ratio: 1 });
});

test('comments are read in the order in which they stand on screen', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  const { id } = await newestQuestion(jun);
  const comments = Array.from({ length: 40 }, (_, index) => `Thought ${index + 1}`);
  for (const text of comments) await commentUnseen(jun, id, text);
  await mina.getByRole('button', { name: 'Learn More' }).click();

  // Goes from the end nearly to the beginning and back, so the order is checked after scrolling
  // both ways.
  for (const inSight of ['Thought 40', 'Thought 3', 'Thought 38']) {
    const comment = mina.getByText(inSight, { exact: true });
    let read: string[] = [];
    // Each attempt starts with the pointer over a comment, because the wheel scrolls what is under
    // it. It scrolls by 900 only if the wanted comment isn't in the document yet, then reads
    // afresh.
    await expect(async () => {
      await mina
        .getByText(/^Thought/)
        .first()
        .hover({ force: true, timeout: 1_000 });
      if (!(await comment.count())) await mina.mouse.wheel(0, inSight === 'Thought 3' ? -900 : 900);
      await expect(comment).toBeAttached({ timeout: 500 });
      read = (await readOut(mina))
        .filter(({ role, name }) => role === 'StaticText' && name.startsWith('Thought'))
        .map(({ name }) => name);
      expect(read).toContain(inSight);
    }).toPass();
    // Only some of the 40 may be in the document, so the expected list is cut down to those that
    // were read. Reading 38, 39, 40 passes; 39 before 38 fails, and so does one read twice.
    expect(read).toEqual(comments.filter((text) => read.includes(text)));
  }
});

test('a keyboard reaches what is in sight, and comes back from what the phone asks', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  const tab = (name: string) => mina.getByRole('tab', { name });
  // Opens every tab and ends at home, so that a button left behind in another tab would catch the
  // focus here if it could still be reached.
  for (const name of ['Questions', 'Kinlog', 'The two of us', 'Home']) await tab(name).click();
  await tab('Home').focus();
  await mina.keyboard.press('Shift+Tab');
  await expect(mina.getByRole('main').getByRole('button').last()).toBeFocused();

  const { id } = await newestQuestion(mina);
  // At 1,560 characters this is a very tall comment; the question about deleting it must be in
  // view all the same.
  await commentUnseen(mina, id, 'Half a thought, and more. '.repeat(60));
  await commentUnseen(jun, id, 'Go on');
  await mina.getByRole('button', { name: 'Learn More' }).click();
  const comment = mina.getByRole('button', { name: 'Half a thought' });
  const alert = mina.getByRole('alertdialog');
  /** What has just come in takes no press yet. */
  const wait = () => expect(mina.locator('[data-early]')).toHaveCount(0);
  await comment.focus();
  await wait();
  await mina.keyboard.press('Enter');
  await expect(alert.getByRole('button', { name: 'Cancel' })).toBeFocused();
  await expect(alert.getByText(/delete this comment/)).toBeInViewport();
  await wait();
  await mina.keyboard.press('Escape');
  await expect(comment).toBeFocused();

  // Nothing focuses the comment again before this key, so it opens the question only because
  // Escape gave the focus back.
  await mina.keyboard.press('Enter');
  // From the last button to the first.
  await mina.keyboard.press('Tab');
  await expect(alert.getByRole('button', { name: 'Delete' })).toBeFocused();
  await wait();
  await mina.keyboard.press('Enter');
  await expect(comment).toHaveCount(0);
});
