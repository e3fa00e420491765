/*
 * Drives the hook against a spied store: what a start gives when purchases are waiting, whom it
 * tells of products no longer sold, how the store's answers to a finish are read, and when prices
 * load. Each test sets what the store answers, opens the hook and calls what it returns.
 */
import { act, renderHook } from '@testing-library/react';
import { purchases, StoreError, type StorePurchase, useStore } from '#/platform/purchases';
import { useQuestions } from '#/platform/standIn/dialogs';
import { IAPProductType } from './processPurchaseNavigation';
import { useInAppPurchase } from './useInAppPurchase';

/**
 * The product id serves as the transaction id too. The hook remembers by transaction id whom it
 * has told, and that memory outlasts a single test, so each row below needs unsold ids of its own.
 */
const purchaseOf = (productId: string): StorePurchase => ({ productId, transactionId: productId });
const small = purchaseOf('app.gem_small');
const gold = purchaseOf('app.premium');

const offerHelp = jest.fn(async () => {});
const open = () =>
  renderHook(() =>
    useInAppPurchase({
      productIds: ['app.gem_large'],
      isConsumable: true,
      // Anything outside this list counts as no longer sold, such as 'app.gem_tiny'.
      fetchSoldIds: async () => ['app.gem_small', 'app.gem_large', 'app.premium'],
      offerHelp,
    }),
  ).result;

const request = jest.spyOn(purchases, 'request');
const getUnfinished = jest.spyOn(purchases, 'getUnfinished');
beforeEach(() => {
  // mockReset also clears the call count, so the number of payments is counted anew for each row.
  request.mockReset().mockImplementation(async (productId) => purchaseOf(productId));
  offerHelp.mockClear();
  useQuestions.setState({ questions: [] });
});

// The first waiting purchase that is still sold decides. With the small gem in front it is given
// and nothing new is asked of the store; with gold in front the gem page gets nothing and one
// alert appears.
test.each([
  { waiting: [], given: 'app.gem_large', asked: 1, alerts: 0 },
  { waiting: [small, gold], given: small.productId, asked: 0, alerts: 0 },
  { waiting: [gold, small], given: undefined, asked: 0, alerts: 1 },
])('with $waiting unfinished, a start gives $given', async ({ waiting, given, asked, alerts }) => {
  getUnfinished.mockResolvedValue(waiting);
  const store = open();
  const start = () =>
    store.current.startPurchase({ productId: 'app.gem_large', productType: IAPProductType.GEM });
  // Both starts begin before either has ended. The first sets the hook's guard at once, so the
  // second gives undefined.
  const [first, second] = await Promise.all([start(), start()]);
  expect([first?.productId, second]).toEqual([given, undefined]);
  expect(request).toHaveBeenCalledTimes(asked);
  expect(useQuestions.getState().questions).toHaveLength(alerts);
});

test.each([
  { waiting: ['app.gem_tiny', 'app.other'], given: 'app.gem_large' },
  { waiting: ['app.withdrawn', 'app.gem_small'], given: 'app.gem_small' },
])(
  'of $waiting, what is sold no more is told once, and $given comes',
  async ({ waiting, given }) => {
    getUnfinished.mockResolvedValue(waiting.map(purchaseOf));
    const store = open();
    // The second round finds the same purchases waiting, yet the count of help calls must stay at
    // 1.
    for (const _ of ['first', 'second']) {
      const wanted = { productId: 'app.gem_large', productType: IAPProductType.GEM };
      expect(await store.current.startPurchase(wanted)).toMatchObject({ productId: given });
      expect(offerHelp).toHaveBeenCalledTimes(1);
    }
  },
);

// Only true or the code 'OK' means complete. An object without a code is an error, and of the
// rejections just DEVELOPER means pending.
test.each([
  [async () => true, 'complete'],
  [async () => ({ code: 'OK' }), 'complete'],
  [async () => ({}), 'error'],
  [async () => false, 'error'],
  [() => Promise.reject(new StoreError('DEVELOPER')), 'pending'],
  [() => Promise.reject(new StoreError('NETWORK')), 'error'],
])('the store’s answer %s means %s', async (answer, result) => {
  jest.spyOn(purchases, 'finish').mockImplementationOnce(answer);
  expect(await open().current.completePurchase(small)).toBe(result);
});

test('prices load once, as soon as the store is there', async () => {
  const load = jest.spyOn(purchases, 'loadProducts').mockResolvedValue();
  useStore.setState({ isConnected: false });
  open();
  expect(load).not.toHaveBeenCalled();
  // The first true loads the prices. Losing the connection and getting it back must not load them
  // a second time.
  for (const isConnected of [true, false, true])
    await act(async () => useStore.setState({ isConnected }));
  expect(load).toHaveBeenCalledTimes(1);
});
