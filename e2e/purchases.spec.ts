/*
 * Buys rubies, gold and pebbles on two partners' phones and cuts the purchases at chosen points,
 * to check that what was paid arrives once and that both phones agree. choosePack and buyGold lead
 * up to the payment, pay settles it, and killDuring stops the app inside a chosen request and
 * reloads it. After such a cut the next press on a purchase button finishes what is waiting
 * instead of asking for money, so the order of presses decides what gets delivered. Each test
 * signs up its own couple and carries its balances from step to step.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './phones.ts';
import { ask, changeSettings, countPebbles, loseAnswer, signUpTogether } from './steps.ts';

/**
 * A string given here matches any part of a name, so 'Purchase' would also find 'Purchase Pairlo
 * Gold'. exactly is for such cases.
 */
const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name });
const exactly = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true });

/** Answers what the phone itself says. */
const confirm = (phone: Page, text: string) =>
  phone.getByRole('alertdialog', { name: text }).getByRole('button').click();

/**
 * Stops short of paying. With nothing unfinished the payment comes up next; with a paid purchase
 * still waiting, this same press delivers it.
 */
const choosePack = async (phone: Page) => {
  await button(phone, /^77 rubies/).click();
  await exactly(phone, 'Purchase').click();
};
const pay = (phone: Page) => button(phone, /^Pay /).click();

/** As far as the payment. */
const buyGold = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'The two of us' }).click();
  await button(phone, /Buy Pairlo Gold/).click();
  await button(phone, 'Purchase Pairlo Gold').click();
  await expect(button(phone, /^Pay /)).toBeVisible();
};

/** The next request of this kind never ends for the app, whether it reaches the server or not. Then the app is killed. */
const killDuring = async (phone: Page, operation: string, fate: 'lost' | 'arrives') => {
  // The function runs inside the page and can't see the test's variables, so the operation and its
  // fate are handed over as arguments.
  await phone.evaluate(
    ([name, isSent]) => {
      const send = globalThis.fetch;
      globalThis.fetch = async (...request) => {
        // Other requests still go through the real fetch, so the app works as usual up to the
        // chosen operation.
        if (!String(request[1]?.body).includes(name)) return send(...request);
        // With 'arrives' the server has answered before the cut, so its work is done although the
        // app never learns of it. With 'lost' nothing is sent.
        if (isSent) await send(...request);
        document.title = 'cut';
        // A promise that never settles gives the app neither an answer nor an error, so its own
        // error handling doesn't run. The title set just before tells the test that this point was
        // reached.
        return new Promise(() => {});
      };
    },
    [operation, fate === 'arrives'] as const,
  );
  await pay(phone);
  await expect(phone).toHaveTitle('cut');
  // Reloading also removes the replaced fetch, so the next attempt reaches the server.
  await phone.reload();
};

test('rubies that were paid arrive once, wherever the purchase was cut', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await button(mina, /^Ruby/).click();

  // Checks both sides of the shared balance: the second counter on Mina's phone and the label of
  // Jun's ruby button.
  const expectRubies = async (rubies: number) => {
    await expect(mina.getByLabel('cash info box').nth(1)).toHaveText(`${rubies}`);
    await expect(button(jun, `Ruby ${rubies}`)).toBeVisible();
  };
  /** What was paid comes with the next press, without another payment. */
  const takeRubies = async () => {
    await expect(mina.getByText('Rubies successfully purchased!')).toBeVisible();
    await exactly(mina, 'OK').click();
    await expect(mina.getByRole('dialog')).toHaveCount(0);
  };

  // Neither a cancelled payment nor a reload before paying leaves anything behind: the third try
  // has to be paid for, and the balance ends at 77, not more.
  await choosePack(mina);
  await button(mina, 'Cancel').click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await choosePack(mina);
  await expect(button(mina, /^Pay /)).toBeVisible();
  await mina.reload();
  await choosePack(mina);
  await pay(mina);
  await takeRubies();
  await expectRubies(77);

  // Every round pays once and presses twice, so the totals are 154, 231 and 308. In the last round
  // the server has already handled the request when the app dies, and the repeat must not add a
  // second 77.
  for (const [index, [operation, fate]] of (
    [
      ['PurchaseVerifyQuery', 'lost'],
      ['PurchaseRubyProductMutation', 'lost'],
      ['PurchaseRubyProductMutation', 'arrives'],
    ] as const
  ).entries()) {
    await choosePack(mina);
    await killDuring(mina, operation, fate);
    await choosePack(mina);
    await takeRubies();
    await expectRubies(77 * (index + 2));
  }

  // Here the rubies do arrive, 308 + 77 = 385, although the phone reports a failure. Once the
  // store is open again the next press finishes the same purchase, and the balance has to stay at
  // 385.
  await changeSettings(mina, { store: 'failToFinish' });
  await mina.reload();
  await choosePack(mina);
  await pay(mina);
  await confirm(mina, 'Items have failed to be delivered.');
  await expectRubies(385);
  await changeSettings(mina, { store: 'open' });
  await mina.reload();
  await choosePack(mina);
  await takeRubies();
  await expectRubies(385);
});

test('gold is there for both after a lost answer, and is not paid twice', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  await button(mina, /^Ruby/).click();
  const openGold = () => button(mina, /Buy Pairlo Gold/).click();

  // Rubies that wait in the store come first, and their own page finishes them.
  await choosePack(mina);
  // The rubies are paid for but their request never leaves the phone, so they are still waiting
  // when gold is asked for.
  await killDuring(mina, 'PurchaseRubyProductMutation', 'lost');
  await openGold();
  await button(mina, 'Purchase Pairlo Gold').click();
  await confirm(mina, 'Purchase failed');
  await confirm(mina, '아이템 구매 통신 오류');
  await expect(mina.getByText('Rubies successfully purchased!')).toBeVisible();
  // The attempt to buy gold ends on the ruby page, where the waiting rubies are delivered.
  await expect(mina).toHaveURL(/shop\/MINERAL$/);
  await exactly(mina, 'OK').click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);

  // Jun is brought to the payment before Mina has gold and stays there until she has it, so that
  // his payment comes too late.
  await buyGold(jun);
  // What she pays for gold waits, too, and is finished before anything else is sold.
  await openGold();
  await expect(mina.getByText('$5.99')).toBeVisible();
  await button(mina, 'Purchase Pairlo Gold').click();
  await killDuring(mina, 'PurchaseMembershipProductMutation', 'lost');
  // This press is on a ruby pack, yet it takes up the unfinished gold. The phone reports a failure
  // and still ends up showing that the couple has gold.
  await choosePack(mina);
  await loseAnswer(mina, 'PurchaseMembershipProductMutation');
  await confirm(mina, 'Purchase failed');
  await confirm(mina, '아이템 구매 통신 오류');
  await expect(mina.getByText('We are on Pairlo Gold')).toBeVisible();
  await expect(button(mina, 'Purchase Pairlo Gold')).toHaveCount(0);
  await expect(mina.getByRole('main').getByText('Mina')).toBeVisible();

  // He has stood before the payment all the while.
  await pay(jun);
  const news = jun.getByRole('alertdialog', { name: 'We are on Pairlo Gold' });
  await expect(news).toContainText('305 rubies');
  await news.getByRole('button').click();
  await button(jun, 'Close').click();
  await expect(button(jun, /Buy Pairlo Gold/)).toHaveCount(0);

  // Her phone has learned of it by itself, and nothing is left open in the store.
  await button(mina, 'Close').click();
  // Had anything been left unfinished, this press would deliver it and no payment would come up
  // for pay to press.
  await choosePack(mina);
  await pay(mina);
  await expect(mina.getByText('Rubies successfully purchased!')).toBeVisible();
  const { items } = await ask(jun, '{ items(input: {}) { edges { node { type } } } }');
  // The whole list is compared, in order, so one ticket too many fails as well as one too few.
  expect(items.edges).toEqual([
    { node: { type: 'RUBY_TICKET' } },
    { node: { type: 'PAIRLO_TIME_TICKET' } },
  ]);
});

test('gold is not sold to a phone that hasn’t heard that it has some', async ({ mina, jun }) => {
  await signUpTogether(mina, jun);
  // Blocking the event stream keeps Jun's phone from hearing of Mina's purchase. The reload drops
  // the stream that was already open, which the route can't touch.
  await jun.route('**/events', (route) => route.abort());
  await jun.reload();
  for (const phone of [jun, mina]) await buyGold(phone);
  await button(jun, 'Cancel').click();
  await confirm(jun, '아이템 구매 통신 오류');
  await pay(mina);
  await expect(mina.getByText('We are on Pairlo Gold')).toBeVisible();

  // Jun's page still offers gold at this point. The press has to bring the news and take the offer
  // away, not lead to a payment.
  await button(jun, 'Purchase Pairlo Gold').click();
  await confirm(jun, 'We are on Pairlo Gold');
  await expect(button(jun, 'Purchase Pairlo Gold')).toHaveCount(0);
});

type Point = { x: number; y: number };
/**
 * An element without a box counts as lying at 0, 0. Otherwise a box at x 40 with a width of 200
 * gives 140.
 */
const middleOf = async (target: Locator): Promise<Point> => {
  const { x, y, width, height } = (await target.boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  return { x: x + width / 2, y: y + height / 2 };
};

/** Without the wait for a button that is ready to be pressed. */
const QUICK_PRESSES: Record<string, (phone: Page, target: Locator, at: Point) => Promise<void>> = {
  // Finger and mouse press a bare point and hit whatever lies there at that moment. The keyboard
  // needs the element itself, to put the focus on it.
  finger: (phone, _, { x, y }) => phone.touchscreen.tap(x, y),
  mouse: (phone, _, { x, y }) => phone.mouse.click(x, y),
  keyboard: async (phone, target) => {
    await target.focus();
    await phone.keyboard.press('Enter');
  },
};

test('pebbles for rubies are asked about first, and reach both phones', async ({ mina, jun }) => {
  // The clock is taken over before the shop opens, so that the loop further down can stop and
  // resume the page's time.
  await mina.clock.install();
  await signUpTogether(mina, jun);
  await button(mina, /^Ruby/).click();
  await button(mina, /^500 pebbles/).click();
  // The couple has no rubies yet, so the offer opens but can't be accepted.
  await expect(button(mina, 'Not enough rubies')).toBeDisabled();
  await button(mina, 'Cancel').click();
  await choosePack(mina);
  await pay(mina);
  await exactly(mina, 'OK').click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);

  const offer = button(mina, /^500 pebbles/);
  const exchange = exactly(mina, 'Exchange');
  await offer.click();
  // Both points are measured while the dialog is open, because Exchange has no place before that.
  // Measuring inside the loop would put a wait between the two presses.
  const places = [await middleOf(offer), await middleOf(exchange)] as const;
  await mina.keyboard.press('Escape');
  for (const [way, press] of Object.entries(QUICK_PRESSES)) {
    await expect(mina.getByRole('dialog')).toHaveCount(0);
    // Between the two presses no time passes, however busy this machine is.
    await mina.clock.pauseAt(await mina.evaluate(() => Date.now() + 1_000));
    // The second press follows at once on the spot where Exchange appears. It must not count as
    // consent, so the dialog has to be still open afterwards.
    await press(mina, offer, places[0]);
    await press(mina, exchange, places[1]);
    // The way of pressing is passed as the message, so a failure names finger, mouse or keyboard.
    await expect(exchange, way).toBeVisible();
    // Time has to run again before the dialog is closed and the next round begins.
    await mina.clock.resume();
    await mina.keyboard.press('Escape');
  }

  await offer.click();
  await exchange.click();
  // Jun's phone shows the pebbles at once, while Mina's counter stays at 0 until she has pressed
  // OK.
  await expect(button(jun, 'Pebble 500')).toBeVisible();
  const counters = mina.getByLabel('cash info box');
  await expect(counters.nth(0)).toHaveText('0');
  await exactly(mina, 'OK').click();
  await expect(counters.nth(0)).toHaveText('500');
  // 77 rubies less the price of 38 leave 39, so the presses in the loop have cost nothing.
  await expect(counters.nth(1)).toHaveText('39');

  // She doesn't hear that she has them, but sees it, and wants as many again.
  await button(mina, /^500 pebbles/).click();
  await loseAnswer(mina, 'PurchasePebbleProductMutation');
  await exactly(mina, 'Exchange').click();
  await exactly(mina, 'OK').click();
  await expect(counters.nth(0)).toHaveText('1000');
  // Two exchanges at 38 have used 76 of the 77 rubies. The one that is left doesn't pay for a
  // third, so another pack is bought first.
  await choosePack(mina);
  await pay(mina);
  await exactly(mina, 'OK').click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await button(mina, /^500 pebbles/).click();
  await exactly(mina, 'Exchange').click();
  await exactly(mina, 'OK').click();
  // Three exchanges of 500 make 1500. A repeat of the one whose answer was lost would show up here
  // as 2000.
  for (const phone of [mina, jun]) expect(await countPebbles(phone)).toBe(1500);
  await expect(counters.nth(0)).toHaveText('1500');
});

test('a purchase that nobody can deliver any more keeps nobody from buying', async ({
  mina,
  jun,
}) => {
  await signUpTogether(mina, jun);
  // Plants a purchase in the phone's own list of unfinished ones, under a transaction that this
  // test made up, so it can't be delivered.
  await mina.evaluate(() => {
    const old = { productId: 'app.pairlo.gem_pack_tiny', transactionId: 'old' };
    localStorage.setItem('phone\\unfinishedPurchases', JSON.stringify([old]));
  });
  await button(mina, /^Ruby/).click();
  await choosePack(mina);
  const help = mina.getByRole('alertdialog', { name: 'Items have failed to be delivered.' });
  // Closing the notice must let the new purchase go on: killDuring presses Pay right afterwards.
  await help.getByRole('button', { name: 'Close' }).click();
  // Now two purchases are waiting, the old one that can't be delivered and 77 rubies that can.
  await killDuring(mina, 'PurchaseRubyProductMutation', 'lost');

  // The gold page leaves these rubies to the shop, and has its price again afterwards.
  await button(mina, 'Back').click();
  await mina.getByRole('tab', { name: 'The two of us' }).click();
  await button(mina, /Buy Pairlo Gold/).click();
  await button(mina, 'Purchase Pairlo Gold').click();
  // The old purchase is reported again here, and after it the rubies that the gold page can't
  // finish.
  await help.getByRole('button', { name: 'Close' }).click();
  await confirm(mina, 'Purchase failed');
  await confirm(mina, '아이템 구매 통신 오류');
  await exactly(mina, 'OK').click();
  await expect(mina.getByRole('dialog')).toHaveCount(0);
  await button(mina, 'Back').click();
  await expect(mina.getByText('$5.99')).toBeVisible();
});
