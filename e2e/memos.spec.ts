/*
 * Follows memos from the pad in the shop to the wall of both homes and into the memo box, and at
 * the end a letter that opens after a week. Each test first gives the new couple exactly the
 * pebbles its memos cost, so a memo that is paid twice shows in the balance or leaves too little
 * for the next. Steps that aren't under test go straight to the server through `ask`, while the
 * open pages have to follow by themselves.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { MEMO_MAX_CHARACTER_COUNT, MEMO_PRICE } from '../src/rules.ts';
import { expect, test } from './phones.ts';
import {
  answerUnseen,
  ask,
  changeSettings,
  countPebbles,
  holdUp,
  loseAnswer,
  press,
  signUpTogether,
  sleep,
} from './steps.ts';

/** Two partners with as many pebbles as their first memos cost. */
const begin = async (mina: Page, jun: Page, memoCount: number) => {
  // Both partners bring the same sum into one purse, hence the half. For two memos each brings one
  // MEMO_PRICE, and one price is left after the first memo. The setting has to stand before the
  // two connect.
  await changeSettings(mina, { newCouplePebbles: (memoCount * MEMO_PRICE) / 2 });
  await signUpTogether(mina, jun);
};

const openPad = async (phone: Page) => {
  // The address is resolved against the page that is open, so the phone must already be in the
  // app: a blank page has no origin to build on.
  await phone.goto(new URL('/shop/ITEM', phone.url()).href);
  await press(phone, /^Memo pad/);
  await press(phone, 'Purchase');
  return phone.getByRole('textbox', { name: 'Enter content' });
};

const openBox = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'The two of us' }).click();
  await press(phone, 'Memo');
  await expect(phone.getByRole('tab', { name: 'Memo' })).toBeVisible();
};

/** Shares what lies on the page. Tells how many dark points the picture has: its words. */
const shareWords = async (phone: Page) => {
  await press(phone, 'Share');
  // The wait begins before the press, otherwise a quick download could be over before anybody
  // listens.
  const download = phone.waitForEvent('download');
  await press(phone, 'Save picture');
  const picture = await readFile(await (await download).path(), 'base64');
  // The browser decodes the JPEG, so the test needs no image library of its own. The bytes travel
  // as base64 because the argument has to be serialised.
  return phone.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/jpeg;base64,${data}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
    canvas?.drawImage(image, 0, 0);
    const points = canvas?.getImageData(0, 0, image.width, image.height).data ?? [];
    // Four values make one point: red, green, blue and opacity. Only the red one is looked at, so
    // a point of 10, 20, 30, 255 counts once and a white one doesn't count.
    return points.filter((value, place) => place % 4 === 0 && value < 120).length;
  }, picture);
};

test('a memo is paid once, hangs on both walls, and comes down from both', async ({
  mina,
  jun,
}) => {
  await begin(mina, jun, 2);
  const field = await openPad(mina);
  // One character above the limit is enough to lock the button.
  await field.fill('a'.repeat(MEMO_MAX_CHARACTER_COUNT + 1));
  await expect(mina.getByRole('button', { name: 'Save' })).toBeDisabled();
  await field.fill('Soup is on the stove.');
  await press(mina, 'Save');

  // The server has saved it, but the phone doesn't hear of that.
  const question = mina.getByRole('dialog', { name: 'Do you want to save the memo?' });
  await loseAnswer(mina, 'writeMemo');
  await question.getByRole('button', { name: 'Save' }).click();
  await expect(mina.getByText(/Check your connection/)).toBeVisible();
  await press(mina, 'OK');
  // The retry is pressed twice on top of a save that has already reached the server. The balance
  // below must still show one payment: two prices minus one.
  await question.getByRole('button', { name: 'Save' }).dblclick();
  // Its words are still fading in.
  const wordsAtOnce = await shareWords(mina);
  // After three seconds the words stand in full and give the measure. If the finished picture has
  // 1000 dark points, the early one needs more than 900, which half-faded words wouldn't reach.
  await mina.waitForTimeout(3_000);
  expect(wordsAtOnce).toBeGreaterThan(0.9 * (await shareWords(mina)));
  await press(mina, 'Display');
  await expect(mina.getByRole('tab', { name: 'Items' })).toBeVisible();
  expect(await countPebbles(mina)).toBe(MEMO_PRICE);

  await press(jun, 'Memo');
  await expect(jun.getByRole('dialog').getByText('Soup is on the stove.')).toBeVisible();
  await jun.keyboard.press('Escape');
  await expect(jun.getByRole('dialog')).toHaveCount(0);

  // While he reads it again, it comes down and goes up.
  await press(jun, 'Memo');
  const { id } = (await ask(mina, '{ couple { activeMemo { id } } }')).couple.activeMemo;
  await ask(mina, 'mutation ($id: ID!) { unsetActiveMemo(id: $id) { id } }', { id });
  // The exact name keeps other buttons whose names merely contain "Memo" out of the match.
  const note = jun.getByRole('button', { name: 'Memo', exact: true });
  await expect(note).toHaveCount(0);
  await ask(mina, 'mutation ($id: ID!) { setActiveMemo(id: $id) { id } }', { id });
  await expect(note).toBeVisible();
  // The reading dialog went away with the memo, and hanging the memo up again must not reopen it.
  await expect(jun.getByRole('dialog')).toHaveCount(0);

  await openBox(jun);
  await press(jun, /Soup is on the stove/);
  // Jun takes down a memo that Mina wrote; her wall is checked next without a reload.
  await press(jun, 'Hide');
  await expect(jun.getByRole('tab', { name: 'Memo' })).toBeVisible();
  await press(mina, 'Back');
  await expect(mina.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(mina.getByRole('button', { name: 'Memo', exact: true })).toHaveCount(0);
});

test('a memo that is saved while its writer reads the news shows on the way back', async ({
  mina,
  jun,
}) => {
  await begin(mina, jun, 2);
  await (await openPad(mina)).fill('Soup is on the stove.');
  await press(mina, 'Save');
  // The hold must be in place before the dialog is confirmed. The mutation then stays on its way
  // until `letGo` is called, while Mina walks off to another page.
  const letGo = await holdUp(mina, '**/graphql', (request) =>
    Boolean(request.postData()?.includes('MemoWriteMutation')),
  );
  await mina.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await answerUnseen(jun);
  await press(mina, 'Learn More');
  await expect(mina).toHaveURL(/\/qna-swipe-list$/);
  // Listening starts before the request is released, so its answer can't slip by. Only once it has
  // arrived does she go back, which makes sure that the save ended while the pad was out of sight.
  const answer = mina.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('MemoWriteMutation')),
  );
  letGo();
  await answer;
  await mina.goBack();
  await expect(mina.getByRole('button', { name: 'Display' })).toBeVisible();
  await expect(mina.getByRole('main').getByText('Soup is on the stove.')).toBeVisible();
});

test('what is pressed in the box is what opens, however long the box has been open', async ({
  mina,
  jun,
}) => {
  // The clock has to be installed before time can be moved forward further down.
  await mina.clock.install();
  await begin(mina, jun, 16);
  // One after the other, not in parallel: the order of the numbers is what the list is compared
  // with later.
  for (let number = 1; number <= 16; number += 1) {
    await ask(
      mina,
      'mutation ($text: String!) { writeMemo(input: { text: $text }) { memo { id } } }',
      {
        text: `Memo no. ${number}.`,
      },
    );
  }
  await openBox(mina);
  // The dot after the number and the space before it keep "no. 12." from matching.
  const second = mina.getByRole('button', { name: /no\. 2\./ });
  // Where nothing lies yet, the wheel turns to the letters.
  await expect(mina.getByRole('button', { name: /no\. 16\./ })).toBeVisible();
  await mina.mouse.move(180, 400);
  // One turn of the wheel may not reach the second memo, so turning and looking are repeated
  // together. The short timeout makes a failed look end quickly and the next turn follow.
  await expect(async () => {
    await mina.mouse.wheel(0, 600);
    await expect(second).toBeInViewport({ timeout: 300 });
  }).toPass();
  // Six minutes pass for the page, not for the test. The press afterwards must still open the memo
  // whose words are on the button.
  await mina.clock.fastForward('06:00');
  await second.click();
  await expect(mina.getByRole('main').getByText('Memo no. 2.')).toBeInViewport();
  await press(mina, 'Delete');
  await mina.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await press(mina, 'Yes');
  await expect(mina.getByRole('tab', { name: 'Memo' })).toBeVisible();
  await expect(mina.getByText('Memo no. 2.')).toHaveCount(0);
  const { coupleMemos } = await ask(
    mina,
    '{ coupleMemos(first: 100) { edges { node { text } } } }',
  );
  const left = coupleMemos.edges.map(({ node }: { node: { text: string } }) => node.text);
  // Sixteen memos less the deleted one, newest first. Both ends are still there, so nothing but
  // the second has gone.
  expect([left.length, left[0], left.at(-1)]).toEqual([15, 'Memo no. 16.', 'Memo no. 1.']);

  // The second letter has been on its way since the two connected.
  await mina.getByRole('tab', { name: "The Slowpoke's Letter" }).click();
  const sealed = mina.getByRole('button', { name: /^Nubbit\s*\w+ \d\d, \d{4}$/ });
  await sealed.click();
  // Just under seven days remain. Minutes and seconds are left open because time goes on during
  // the test.
  await expect(mina.getByText(/^6 Days 23:\d\d:\d\d$/)).toBeVisible();
  await press(mina, 'Close');
  await sleep(7, mina);
  // It may have come by itself meanwhile.
  await mina
    .getByRole('button', { name: /^Nubbit/ })
    .last()
    .click();
  await expect(mina.getByRole('main').getByText(/You’ve had a week since/)).toBeInViewport();
});
