/*
 * Lets test phones act on a server of their own and checks what their partners get to know,
 * through push messages, status marks and history titles. In the push tests one phone acts, the
 * other's listen fills its message list in the background, and heard waits for an event and drops
 * what came before it. Events must therefore be waited for in the order in which the server sends
 * them.
 */
import { deepEqual, equal, match, ok } from 'node:assert/strict';
import { once } from 'node:events';
import { connect, type Socket } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { GIFTS } from '../src/rules.ts';
import { tellHistory } from './content/messages.ts';
import { type Phone, post, serverTest } from './testing.ts';

serverTest('each partner hears at once what the other has done', async ({ couple, forward }) => {
  const { mina, jun } = await couple();
  const { id } = await mina.latestQuestion();
  await Promise.all([mina.listen(), jun.listen()]);
  await mina.answer('Your laugh');
  await jun.heard('SAVE_QNA_ANSWER');

  // The rows run in this order, and the last two also prepare what follows the loop: a time at
  // 12:00, and German as the couple's language.
  const news = [
    ['FORK_QNA_ANSWER', 'forkQnaAnswer'],
    [
      'EDIT_QNA_ANSWER',
      `editQnaAnswer(input: { id: "${id}", text: "Your hat", emotion: KISS }) { id }`,
    ],
    ['CREATE_QNA_COMMENT', `createQnaComment(input: { qnaId: "${id}", text: "Hello" }) { id }`],
    ['INIT_PAIRLO_TIME', 'initPairloTime(input: { hour: 12, minute: 0 }) { id }'],
    ['UPDATE_COUPLE', 'updateCouple(input: { locale: DE }) { id }'],
  ];
  for (const [event = '', action] of news) {
    await mina.ask(`mutation { ${action} }`);
    const { title = '', body = '', data } = await jun.heard(event);
    match(`${title} ${body}`, /Mina/, event);
    deepEqual([data.title, data.body], [title, body]);
  }
  // A whole day passes 12:00 whatever the hour is at which the test runs.
  await forward(24);
  match((await jun.heard('PAIRLO_TIME')).title ?? '', /Pairlo-Zeit/);

  // A silent message has the phone look again without a word.
  await mina.ask('mutation { updateUser(input: { nickname: "Mimi" }) { id } }');
  // heard takes this message off the list, so it can't satisfy the second wait for the same event
  // below.
  equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
  await mina.ask('mutation { resetUser }');
  equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
  // Mina hasn't called heard, so her list is still whole: none of her own actions came back to
  // her, and she got the connection although it was made before she listened.
  deepEqual(
    mina.messages.map(({ data }) => data.fcmUpdateEventType),
    ['CONNECT_COUPLE', 'PAIRLO_TIME'],
  );
});

serverTest('one gift waits for a couple, and the first to open it takes it', async (server) => {
  const { mina, jun } = await server.couple();
  const gifts = '{ operationEventItems(input: { notUsed: true }) { edges { node { id } } } }';
  const marks = async (phone: Phone) =>
    (await phone.ask('{ userStatus { isNewHistory hasNewOperationEventItem } }')).data.userStatus;
  const { id } = (await mina.ask(gifts)).data.operationEventItems.edges[0].node;
  const receive = (phone: Phone) =>
    phone.ask(
      `mutation { receiveOperationEventItem(input: { id: "${id}" }) { operationEventItem { id } } }`,
    );
  equal((await marks(mina)).hasNewOperationEventItem, true);
  await mina.ask('mutation { checkHistory }');
  deepEqual(await marks(mina), { isNewHistory: false, hasNewOperationEventItem: false });
  equal((await marks(jun)).hasNewOperationEventItem, true);

  equal((await receive(await server.phone('Kim'))).code, 'CF0001');
  equal((await receive(jun)).code, undefined);
  equal((await receive(mina)).code, 'CF0001');
  deepEqual((await mina.ask(gifts)).data.operationEventItems.edges, []);
  // Mina's history mark was cleared above, so true here comes from Jun's opening the gift.
  deepEqual(await marks(mina), { isNewHistory: true, hasNewOperationEventItem: false });
  const { data } = await mina.ask(`{
    items(input: { hasUsed: false }) { edges { node { type value count } } }
    histories(first: 1) { edges { node { title subset { __typename } } } }
  }`);
  deepEqual(data.items.edges, [
    { node: { type: 'PEBBLE_TICKET', value: GIFTS.welcome.value, count: 1 } },
  ]);
  match(data.histories.edges[0].node.title, /Jun/);
});

serverTest(
  'the alarm list names things in the language that the couple has now',
  async (server) => {
    await post(`${server.url}/test/settings`, { newCouplePebbles: 500 });
    const { mina } = await server.couple();
    const { data } = await mina.ask(`{
    petSkinBundles { edges { node { id } } }
    objetThemes(first: 1) { edges { node { items { id position } } } }
  }`);
    const { items } = data.objetThemes.edges[0].node;
    const floor = items.find(({ position }: { position: string }) => position === 'FLOOR');
    // GraphQL runs the fields of a mutation one after the other, so the drawing is the older entry
    // and the purchase comes first in the histories.
    await mina.ask(`mutation {
    drawPetSkin(petSkinBundleId: "${data.petSkinBundles.edges[0].node.id}") { item { id } }
    purchaseObjetItem(objetItemId: "${floor.id}") { objetItem { id } }
  }`);
    // Both entries exist already, so their titles have to change with the language. They are
    // compared with the names in the same answer.
    for (const locale of ['EN', 'KO', 'DE']) {
      await mina.ask(`mutation { updateCouple(input: { locale: ${locale} }) { id } }`);
      const { data: shown } = await mina.ask(`{
      histories(first: 2) { edges { node { title } } }
      couplePetSkins(input: {}) { edges { node { item { title } } } }
      coupleObjetItems(input: { position: FLOOR }) { edges { node { item { title } } } }
    }`);
      const [bought, drawn] = shown.histories.edges;
      ok(drawn.node.title.includes(shown.couplePetSkins.edges[0].node.item.title));
      ok(bought.node.title.includes(shown.coupleObjetItems.edges[0].node.item.title));
    }
    const older = { nickname: 'Mina', outfit: 'Puddle Inspector' };
    match(tellHistory('DrawPetSkinHistorySubset', 'de', older), /Puddle Inspector/);
  },
);

serverTest('a message waits until the phone names it or a later one', async ({ couple }) => {
  const { mina, jun } = await couple();
  const rename = (nickname: string) =>
    mina.ask('mutation ($input: UpdateUserInput!) { updateUser(input: $input) { id } }', {
      input: { nickname },
    });
  await jun.listen();
  await rename('One');
  const { id } = await jun.heard('UPDATE_COUPLE');
  await mina.answer('Lost on the way');

  // Jun's phone has heard of the first message alone.
  jun.messages = [];
  // The id goes out as last-event-id and settles the rename, so the stream goes on with the answer
  // that came after it.
  await jun.listen(id);
  await jun.heard('SAVE_QNA_ANSWER');
  equal(jun.messages.length, 0);
});

serverTest('of many lines that open at once, six are served', async ({ url, phone }) => {
  const { session } = await phone('Jun');
  const { hostname, port, host } = new URL(url);
  const ask = (line: Socket, path: string) =>
    line.write(`GET ${path} HTTP/1.1\r\nhost: ${host}\r\nauthorization: ${session}\r\n\r\n`);
  const lines = Array.from({ length: 30 }, () => connect(Number(port), hostname));
  for (const line of lines) {
    ask(line, '/settings');
    // An answer on each line shows that the server has accepted all thirty before the first asks
    // for events.
    await once(line, 'data');
  }
  let open = lines.length;
  await new Promise<void>((resolve) => {
    for (const line of lines) {
      // A socket that is reset emits an error, which would end the process without a listener.
      // resume reads the data away, as an unread stream doesn't reach its end.
      line.on('error', () => {}).resume();
      line.on('close', () => {
        open -= 1;
        // 30 lines less 24 closings leave 6; if fewer are closed, the test waits until its
        // timeout.
        if (open === 6) resolve();
      });
      ask(line, '/events');
    }
  });
});

serverTest('a phone that was away hears everything, however much it is', async ({ couple }) => {
  const { mina, jun } = await couple();
  const { id } = await mina.latestQuestion();
  // Each text has 8,000 syllables of three bytes, so the thirty make about 720 kB. The index in
  // front tells them apart and shows their order.
  const comments = Array.from({ length: 30 }, (_, index) => `${index} ${'사랑'.repeat(4000)}`);
  for (const text of comments) {
    await mina.ask(
      `mutation ($id: ID!, $text: String!) {
        createQnaComment(input: { qnaId: $id, text: $text }) { id }
      }`,
      { id, text },
    );
  }
  await jun.listen();
  while (jun.messages.length < comments.length) await setTimeout(5);
  deepEqual(
    jun.messages.map(({ data }) => data.qnaCommentText),
    comments,
  );
});
