import { deepEqual, equal, notEqual } from 'node:assert/strict';
import { type Phone, post, serverTest } from './testing.ts';

const leave = (phone: Phone) => phone.ask('mutation { resetUser }');

const restore = (phone: Phone, code: string) =>
  phone.ask(
    'mutation ($code: String!) { restoreCouple(input: { uniqueCode: $code }) { id status } }',
    { code },
  );

const look = async (phone: Phone) => {
  const { data } = await phone.ask('{ couple { status partner { subset { __typename } } } }');
  return [data.couple.status, data.couple.partner?.subset.__typename];
};

serverTest('who leaves can come back for 30 days', async ({ couple, phone, forward }) => {
  const { mina, jun } = await couple();
  await Promise.all([mina.answer('Stay'), jun.answer('I am off')]);
  const code = await mina.code();

  await leave(jun);
  deepEqual(await look(mina), ['PARTNER_LEFT', 'InactiveUserSubset']);
  await jun.introduce({ nickname: 'Jun again' });
  equal((await jun.connect(code)).code, 'CP0001');
  await forward(29 * 24);
  equal((await restore(jun, code)).data.restoreCouple.status, 'CONNECTED');
  // The phone that missed this answer asks again.
  equal((await restore(jun, code)).data.restoreCouple.status, 'CONNECTED');
  equal((await mina.latestQuestion()).partnerAnswer.text, 'I am off');

  await leave(jun);
  await jun.introduce();
  await forward(31 * 24);
  equal((await restore(jun, code)).code, 'CP0001');
  const { answerStatus, myAnswer, partnerAnswer } = await mina.latestQuestion();
  deepEqual([answerStatus, myAnswer.text, partnerAnswer], ['ONLY_ME', 'Stay', null]);
  deepEqual(await look(mina), ['PARTNER_LEFT', undefined]);
  equal((await (await phone('Stranger')).connect(code)).code, 'CP0001');
});

/** Writes a memo, draws a page of the diary and takes the gift. */
const live = async (phone: Phone, memo: string) => {
  const { data } = await phone.ask('{ operationEventItems(input: {}) { edges { node { id } } } }');
  const { code } = await phone.ask(
    `mutation ($memo: String!, $gift: ID!) {
      writeMemo(input: { text: $memo }) { __typename }
      drawDiary { __typename }
      receiveOperationEventItem(input: { id: $gift }) { __typename }
    }`,
    { memo, gift: data.operationEventItems.edges[0].node.id },
  );
  equal(code, undefined);
};

serverTest('what each gets alone is there when the two are together', async (server) => {
  await post(`${server.url}/test/settings`, { newCouplePebbles: 80 });
  const [mina, jun] = [await server.phone('Mina'), await server.phone('Jun')];
  const belongings = async () => {
    const { data } = await mina.ask(`{
      coupleMemos(first: 9) { edges { node { text } } }
      coupleDiaries { edges { node { level } } }
      items(input: {}) { edges { node { count } } }
    }`);
    const nodes = (list: { edges: { node: { text: string; level: number; count: number } }[] }) =>
      list.edges.map(({ node }) => node);
    return {
      memos: nodes(data.coupleMemos).map(({ text }) => text),
      draws: nodes(data.coupleDiaries).reduce((sum, { level }) => sum + level, 0),
      tickets: nodes(data.items).map(({ count }) => count),
    };
  };

  await live(mina, 'Hers');
  await live(jun, 'His');
  const code = await mina.code();
  await jun.connect(code);
  deepEqual(await belongings(), { memos: ['His', 'Hers'], draws: 2, tickets: [2] });

  await leave(jun);
  await jun.introduce();
  await live(jun, 'His again');
  await restore(jun, code);
  deepEqual(await belongings(), { memos: ['His again', 'His', 'Hers'], draws: 3, tickets: [3] });
});

serverTest('two who have both left find each other again', async ({ couple, phone }) => {
  const { mina, jun } = await couple();
  await mina.answer('Stay');
  await Promise.all([leave(mina), leave(jun)]);
  await Promise.all([mina.introduce(), jun.introduce()]);
  await mina.listen();
  // What waited for her since they first met.
  await mina.heard('CONNECT_COUPLE');
  const code = await mina.code();
  const { data } = await mina.ask('{ couple { id } }');

  equal((await restore(await phone('Stranger'), code)).code, 'CP0001');
  equal((await restore(jun, code)).data.restoreCouple.status, 'CONNECTED');
  // Her phone still knows the couple that she was alone in.
  equal((await mina.heard('CONNECT_COUPLE')).data.coupleId, data.couple.id);
  deepEqual(await look(mina), ['CONNECTED', 'ActiveUserSubset']);
  equal((await jun.latestQuestion()).answerStatus, 'ONLY_PARTNER');
});

serverTest('a deleted account is forgotten', async ({ couple, forward }) => {
  const { mina, jun } = await couple();
  const me = async () => (await mina.ask('{ me { id subset { __typename } } }')).data.me;
  const { id } = await me();
  const code = await mina.code();
  await Promise.all([leave(mina), leave(jun)]);
  await mina.ask('mutation { signout }');

  await mina.signIn();
  deepEqual(await me(), { id, subset: { __typename: 'InactiveUserSubset' } });
  await mina.ask('mutation { signout }');
  await forward(31 * 24);
  await mina.signIn();
  notEqual((await me()).id, id);
  await jun.introduce();
  equal((await restore(jun, code)).code, 'CP0001');
});
