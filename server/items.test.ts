/*
 * Plays two partners who receive gifts, find them as tickets in a bag that both share, and spend
 * them. The helpers read the bag, the purse and the waiting gifts through one phone, while
 * `forward` moves the server's clock until a gift is due. A gift has to be received before its
 * ticket can be found, and a phone listens before the change whose message it is to hear. Amounts
 * and days come from the rules, so the tests hold when those numbers change.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import { GIFTS, GOLD_PRODUCT, storeId } from '../src/rules.ts';
import { type Phone, post, serverTest } from './testing.ts';

type Ticket = { id: string; type: string; value: number; count: number };

/**
 * With `hasUsed` the server lists the spent tickets instead, which then have a count of 0.
 */
const bag = async (phone: Phone, hasUsed = false): Promise<Ticket[]> => {
  const { data } = await phone.ask(
    `query ($input: ItemWhereInput!) { items(input: $input) { edges { node { id type value count } } } }`,
    { input: { hasUsed } },
  );
  return data.items.edges.map(({ node }: { node: Ticket }) => node);
};
/**
 * Throws when the ticket is missing, so that a test stops here with the type's name and not later
 * on an undefined id.
 */
const ticketOf = async (phone: Phone, type: string) => {
  const ticket = (await bag(phone)).find((one) => one.type === type);
  if (!ticket) throw new Error(`There is no ${type}.`);
  return ticket;
};

/**
 * `field` is the name of the mutation and becomes part of the query's text, as GraphQL takes no
 * field name from a variable. A call that repeats `key` stands for the same press sent again. The
 * whole answer comes back, so a test can look at its code or its data.
 */
const use = (phone: Phone, field: string, { id }: Ticket, key?: string) =>
  phone.ask(`mutation ($id: ID!) { ${field}(id: $id) { item { count value } } }`, { id }, key);

const purse = async (phone: Phone) => (await phone.ask('{ couple { pebble ruby } }')).data.couple;

const gifts = async (phone: Phone): Promise<{ id: string; title: string }[]> => {
  const { data } = await phone.ask(
    '{ operationEventItems(input: { notUsed: true }) { edges { node { id title } } } }',
  );
  return data.operationEventItems.edges.map(({ node }: { node: object }) => node);
};
const isMarked = async (phone: Phone) =>
  (await phone.ask('{ userStatus { hasNewOperationEventItem } }')).data.userStatus
    .hasNewOperationEventItem;
/**
 * The list is read once, before the first gift is taken, and the gifts are received one after
 * another in its order.
 */
const receiveAll = async (phone: Phone) => {
  for (const { id } of await gifts(phone))
    await phone.ask(
      'mutation ($id: ID!) { receiveOperationEventItem(input: { id: $id }) { __typename } }',
      { id },
    );
};

/**
 * The phones answer in turn, and the first refusal fails the test. With a single phone it leaves
 * the question half answered.
 */
const answerBoth = async (...phones: Phone[]) => {
  for (const phone of phones) equal((await phone.answer('Your laugh')).code, undefined);
};

serverTest('gifts come by and by, and each lights the mark anew', async (server) => {
  const { mina, jun } = await server.couple();
  // Moves on by `days` from where the clock stands, not from the start. It reads the mark before
  // `checkHistory` puts it out, so the result tells whether something new has come since the last
  // look.
  const look = async (days: number) => {
    await server.forward(days * 24);
    const isNew = await isMarked(mina);
    await mina.ask('mutation { checkHistory }');
    equal(await isMarked(mina), false);
    return [isNew, (await gifts(mina)).map(({ title }) => title)];
  };
  const [welcome, week, month] = [
    `${GIFTS.welcome.value} pebbles to begin with`,
    'One more question for your first week',
    `${GIFTS.firstMonth.value} rubies for your first month`,
  ];
  deepEqual(await look(0), [true, [welcome]]);
  // These steps add up: the first stops one day short of the week's gift, and the next one, of a
  // single day, reaches it.
  deepEqual(await look(GIFTS.firstWeek.days - 1), [false, [welcome]]);
  deepEqual(await look(1), [true, [welcome, week]]);
  // Mina has put out her own mark several times by now, but Jun has not looked yet: each partner
  // has a mark of their own.
  equal(await isMarked(jun), true);
  // The clock now stands at the day of the month's gift. The welcome gift was not received in time
  // and is no longer offered.
  deepEqual(await look(GIFTS.firstMonth.days - GIFTS.firstWeek.days), [true, [week, month]]);
  await receiveAll(jun);
  deepEqual(await look(1), [false, []]);
  // Jun received the gifts, yet Mina's bag holds the tickets, the one received last at the top.
  deepEqual(
    (await bag(mina)).map(({ type, value, count }) => [type, value, count]),
    [
      ['RUBY_TICKET', GIFTS.firstMonth.value, 1],
      ['QNA_TICKET', 0, 1],
    ],
  );
});

serverTest('a ticket brings once what it promises, to both', async ({ couple, phone, forward }) => {
  const { mina, jun } = await couple();
  await receiveAll(mina);
  await forward(GIFTS.firstMonth.days * 24);
  await receiveAll(mina);
  await jun.listen();
  const before = await purse(mina);
  // Mina received both tickets. Finding the second one through Jun's phone shows that the bag is
  // shared.
  const [pebbles, rubies] = [
    await ticketOf(mina, 'PEBBLE_TICKET'),
    await ticketOf(jun, 'RUBY_TICKET'),
  ];

  // Neither somebody outside the couple nor the mutation for another type of ticket gets anything
  // out of it. Both attempts come before the ticket is spent, so that can't be the reason for the
  // refusal.
  equal((await use(await phone('Kim'), 'usePebbleTicketItem', pebbles)).code, 'CF0001');
  equal((await use(mina, 'useRubyTicketItem', pebbles)).code, 'CF0001');
  // The answer was lost, and the phone asks once more.
  for (const _ of [1, 2]) {
    const { data } = await use(mina, 'usePebbleTicketItem', pebbles, 'one press');
    // The answer shows the ticket with its count of 1, also the second time, although the bag
    // lists it with 0 afterwards.
    deepEqual(data.usePebbleTicketItem.item, { count: 1, value: GIFTS.welcome.value });
  }
  equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
  // Without Mina's key this is a new press, and it finds the ticket spent.
  equal((await use(jun, 'usePebbleTicketItem', pebbles)).code, 'CF0001');
  await use(mina, 'useRubyTicketItem', rubies);
  equal((await jun.heard('UPDATE_COUPLE')).title, undefined);

  // Three requests with the pebble ticket were sent after `before` was read by those who own it,
  // but its value is added once.
  deepEqual(await purse(jun), {
    pebble: before.pebble + GIFTS.welcome.value,
    ruby: before.ruby + GIFTS.firstMonth.value,
  });
  deepEqual(
    (await bag(jun, true)).map(({ type, count }) => [type, count]),
    [
      ['RUBY_TICKET', 0],
      ['PEBBLE_TICKET', 0],
    ],
  );
});

serverTest('a ticket opens a question once both have answered the last', async (server) => {
  const { mina, jun } = await server.couple();
  await server.forward(GIFTS.firstWeek.days * 24);
  await receiveAll(mina);
  await jun.listen();
  const ticket = await ticketOf(mina, 'QNA_TICKET');
  await answerBoth(mina);
  // One answer of two is not enough, and the refusal leaves the ticket whole: the same one works
  // as soon as Jun has answered.
  equal((await use(mina, 'useQnaTicketItem', ticket)).code, 'CF0001');
  await answerBoth(jun);
  equal((await use(mina, 'useQnaTicketItem', ticket)).code, undefined);
  const { number, id, answerStatus } = await jun.latestQuestion();
  deepEqual([number, answerStatus], [2, 'NOBODY']);
  equal((await jun.heard('CREATE_NEXT_QNA')).data.qnaId, id);
  await answerBoth(mina, jun);
  // Both have answered again, so the question no longer stands in the way. What is refused now is
  // the spent ticket.
  equal((await use(mina, 'useQnaTicketItem', ticket)).code, 'CF0001');
});

serverTest(
  'a ticket changes the question time, also to one that is sold out',
  async ({ couple }) => {
    const { mina, jun } = await couple();
    await jun.listen();
    const product = { productId: storeId(GOLD_PRODUCT) };
    const { transactionReceipt } = await (await post(`${mina.url}/store/receipts`, product)).json();
    const { data } = await mina.ask(`{
    goldMembershipProduct { id }
    pairloTimes(input: { hour: 0, usedItem: false }) { id hour minute isSettable }
  }`);
    await mina.ask(
      `mutation ($input: PurchaseMembershipProductInput!) {
      purchaseMembershipProduct(input: $input) { couple { id } }
    }`,
      {
        input: {
          id: data.goldMembershipProduct.id,
          iapProvider: 'GOOGLE',
          purchaseReceipt: transactionReceipt,
        },
      },
    );
    // Mina paid for the membership, and the ticket that came with it lies in Jun's bag too.
    const ticket = await ticketOf(jun, 'PAIRLO_TIME_TICKET');
    const changeTo = (pairloTimeId: string) =>
      mina.ask(
        `mutation ($input: UsePairloTimeTicketItemInput!) { usePairloTimeTicketItem(input: $input) { item { id } } }`,
        { input: { id: ticket.id, pairloTimeId } },
      );
    const time = async () =>
      (await jun.ask('{ couple { pairloTime { id hour minute } } }')).data.couple.pairloTime;
    // `isSettable` is taken off so that what remains has the same three fields as the result of
    // `time`, and the two can be compared whole.
    const { isSettable, ...soldOut } = data.pairloTimes.find(
      (slot: { isSettable: boolean }) => !slot.isSettable,
    );

    // Nobody pays for their first time, nor for the one that they have.
    equal((await changeTo(soldOut.id)).code, 'CF0001');
    await mina.ask('mutation { initPairloTime(input: { hour: 12, minute: 0 }) { id } }');
    equal((await changeTo((await time()).id)).code, 'CF0001');
    // An id put together by hand, not read from the list, is refused too: the right form alone
    // does not make it a time to choose.
    equal((await changeTo(Buffer.from('PairloTimeNode:7').toString('base64'))).code, 'CF0001');
    equal((await changeTo(soldOut.id)).code, undefined);
    deepEqual(await time(), soldOut);
    match((await jun.heard('USE_PAIRLO_TIME_TICKET_ITEM')).body ?? '', /Mina/);
    // The change above has spent the ticket, so there is no second one, and the bag of unused
    // tickets is empty.
    equal((await changeTo(data.pairloTimes[0].id)).code, 'CF0001');
    deepEqual(await bag(jun), []);
  },
);
