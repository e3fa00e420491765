import { act, screen, within } from '@testing-library/react';
import { getRequest } from 'relay-runtime';
import { MockPayloadGenerator } from 'relay-test-utils';
import '#/locales/i18n';
import { navigationRef } from '#/app/routes/navigationRef';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { itemsQuery } from '#/operations/item/Item';
import { qnasQuery } from '#/operations/qna/Qna';
import { ItemStoragePage } from './ItemStoragePage';

const ticket = (type: string, changes: object = {}) => ({
  cursor: type,
  node: { id: type, title: '', desc: '', type, count: 1, value: 0, ...changes },
});
type Ticket = ReturnType<typeof ticket>;

const answers = (tickets: Ticket[], { answerStatus = 'BOTH', ...couple }: Changes = {}) => ({
  CoupleNode: () => ({ id: 'couple', pebble: 5, ruby: 5, ...couple }),
  ItemConnection: () => ({ edges: tickets }),
  QnaConnection: () => ({ edges: [{ node: { id: 'q1', number: 1, answerStatus } }] }),
});

type Changes = { answerStatus?: string; pairloTime?: object | null; pebble?: number };

/** Opens the bag, and answers each of its queries once. */
const open = async (tickets: Ticket[], changes?: Changes) => {
  const server = await showPage({
    ITEM_STORAGE_PAGE: ItemStoragePage,
    PAIRLO_TIME_PAGE: () => null,
  });
  for (const query of [coupleQuery, itemsQuery, qnasQuery]) {
    const operation = server.findOperation(({ request }) => request.node === getRequest(query));
    const data = MockPayloadGenerator.generate(operation, answers(tickets, changes));
    await act(async () => server.resolve(operation.request.node, data));
  }
  return server;
};

const rows = () => screen.getAllByRole('listitem').map(({ textContent }) => textContent);

test('each kind has its words, unless the server has its own', async () => {
  await open([
    ticket('QNA_TICKET', { count: 2 }),
    ticket('PEBBLE_TICKET', { count: 2, value: 30, title: 'From us', desc: 'Take it' }),
    ticket('PAIRLO_GOLD_TICKET', { title: 'Gold' }),
    ticket('MOON_TICKET'),
  ]);
  const [question, pebbles, gold, unknown] = rows();
  expect(question).toBe('Add Question Ticket (2)Receive a new Question.Use');
  expect(pebbles).toBe('From us (+30)Take itUse');
  expect([gold, unknown]).toEqual(['Use', 'Use']);
});

test.each(['NOBODY', 'ONLY_ME', 'ONLY_PARTNER'])(
  'no question while %s has answered',
  async (status) => {
    await open([ticket('QNA_TICKET')], { answerStatus: status });
    await press('button', 'Use');
    const popup = within(screen.getByRole('dialog'));
    expect(popup.getByRole('button', { name: "Can't use" })).toHaveProperty('disabled', true);
  },
);

test.each([
  { pairloTime: null, isTicketUsed: false },
  { pairloTime: { id: 'noon', hour: 12, minute: 0 }, isTicketUsed: true },
])('a ticket changes a time, and leaves the first choice free: %j', async (row) => {
  const { pairloTime, isTicketUsed } = row;
  await open([ticket('PAIRLO_TIME_TICKET')], { pairloTime });
  await press('button', 'Use');
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  expect([name, Boolean(params)]).toEqual(['PAIRLO_TIME_PAGE', isTicketUsed]);
});

test('a stack of question tickets loses one, and the next must wait', async () => {
  const server = await open([ticket('QNA_TICKET', { count: 3 })]);
  await press('button', 'Use');
  await press('button', 'OK');
  const operation = server.getMostRecentOperation();
  expect(operation.request.variables).toMatchObject({ itemId: 'QNA_TICKET', skip: true });
  await act(async () =>
    server.resolve(operation, {
      data: {
        useQnaTicketItem: {
          item: ticket('QNA_TICKET', { count: 3 }).node,
          qna: {
            id: 'q2',
            number: 2,
            title: '',
            createdAt: '',
            generatedAt: '',
            myAnswer: null,
            partnerAnswer: null,
            answerStatus: 'NOBODY',
            commentCount: 0,
            isBookmarked: false,
          },
        },
      },
    }),
  );
  expect(rows()).toEqual(['Add Question Ticket (2)Receive a new Question.Use']);
  const done = await screen.findByRole('dialog', { name: 'The Question was received.' });
  await act(async () => within(done).getByRole('button', { name: 'OK' }).click());
  await press('button', 'Use');
  expect(screen.getByRole('button', { name: "Can't use" })).toBeTruthy();
});

test('a ticket adds to the balance that comes during its use, and asks for the next', async () => {
  const { node } = ticket('PEBBLE_TICKET', { count: 3, value: 30 });
  const server = await open([{ cursor: '', node }]);
  const use = async () => {
    await press('button', 'Use');
    await press('button', 'OK');
    const operation = server.getMostRecentOperation();
    return () =>
      act(async () => server.resolve(operation, { data: { usePebbleTicketItem: { item: node } } }));
  };
  const answerFirst = await use();
  await answerFirst();
  const balance = server.findOperation(({ request }) => request.node === getRequest(coupleQuery));
  const answerSecond = await use();
  // With what the partner has earned.
  const couple = answers([], { pebble: 38 });
  await act(async () => server.resolve(balance, MockPayloadGenerator.generate(balance, couple)));
  await answerSecond();
  expect(screen.getByRole('button', { name: 'Pebble 68' })).toBeTruthy();
});
