/*
 * Runs a sale from payment to finish against a mock Relay environment, with one table row for each
 * way the server can answer. The payment itself succeeds in each row, so what differs is the
 * verify query, which sell sends first, and the grant mutation after it. The checks then cover the
 * page's callbacks, the finishing in the store, what the user was told and what was reported.
 */
import type { Environment } from 'relay-runtime';
import { createMockEnvironment } from 'relay-test-utils';
import { NoAnswerError, SessionEndedError } from '#/app/errors/failures';
import { purchaseRubyProductMutation } from '#/operations/purchase/Purchase';
import { type Sale, sell } from './sell';

const pack = { id: 'pack', productId: 'app.gem_small' };
const paid = { productId: pack.productId, transactionId: '1', transactionReceipt: 'receipt' };
const checked = (isUsed: boolean) => ({ data: { verifyInAppProductPurchase: { isUsed } } });
const granted = { data: { purchaseRubyProduct: { couple: null } } };
/**
 * The error code travels as JSON inside the message, where sell's check for a used receipt has to
 * find it.
 */
const refusal = (errorCode: string) => new Error(JSON.stringify({ errorCode }));
const lost = new NoAnswerError('offline');

const crashes = () => globalThis.pairloPhone?.crashes ?? [];
beforeEach(() => {
  // Empties the shared array in place, so that a report from one row can't count in the next.
  crashes().length = 0;
});

// Without isNew, neither callback may run and the store must not finish the purchase. A row
// without failed and reported expects silence towards the user and the crash log.
test.each([
  { answer: 'a new receipt', answers: [checked(false), granted], isNew: true },
  { answer: 'a used receipt', answers: [checked(true)], isNew: false },
  { answer: 'one used by now', answers: [checked(false), refusal('SP0005')], isNew: false },
  {
    answer: 'a refusal',
    answers: [checked(false), refusal('CF0001')],
    failed: 'grant',
    reported: 'Error',
  },
  {
    answer: 'silence at last',
    answers: [checked(false), lost],
    failed: 'grant',
    reported: 'NoAnswerError',
  },
  { answer: 'silence', answers: [lost], failed: 'verify', reported: 'NoAnswerError' },
  // The user has been told already.
  { answer: 'the session’s end', answers: [checked(false), new SessionEndedError()] },
])(
  'the server’s answer to a paid purchase is $answer',
  async ({ answers, isNew, failed, reported }) => {
    const environment = createMockEnvironment();
    // The answers are used up in the order of the requests: the first for the verify query, the
    // second for the mutation. An Error makes its request fail.
    for (const answer of answers) environment.mock.queueOperationResolver(() => answer);
    const onGranted = jest.fn();
    const onFinished = jest.fn();
    const told: string[] = [];
    // Notes the step and returns its name; a name that isn't empty is what makes sell report the
    // failure.
    const explain = (step: string) => () => {
      told.push(step);
      return step;
    };
    const sale: Sale<typeof pack> = {
      productType: 'GEM',
      products: [pack],
      mutation: purchaseRubyProductMutation,
      isClosed: false,
      onGranted,
      onFinished,
      explain: {
        start: explain('start'),
        verify: explain('verify'),
        grant: explain('grant'),
        finish: explain('finish'),
      },
    };
    const completePurchase = jest.fn(async () => 'complete');
    await sell({
      environment: environment as unknown as Environment,
      sale,
      start: async () => paid,
      completePurchase,
    });

    expect(onGranted.mock.calls).toEqual(isNew === undefined ? [] : [[isNew]]);
    expect(onFinished.mock.calls).toEqual(isNew === undefined ? [] : [[pack]]);
    // A receipt that was used before must still be finished, or the store would bring it back with
    // the next start.
    expect(completePurchase).toHaveBeenCalledTimes(isNew === undefined ? 0 : 1);
    expect(told).toEqual(failed ? [failed] : []);
    expect(crashes()).toMatchObject(reported ? [{ error: { name: reported } }] : []);
  },
);
