/*
 * Plays through what happens to a couple when one or both leave: who may return, with which code,
 * for how long, and what is still there afterwards. Leaving is followed by introducing oneself
 * again, which puts the phone into a couple of its own. From there either connect or restoreCouple
 * leads back. Each test drives phones against a server and moves its clock forward where the
 * recovery period matters.
 */
import { deepEqual, equal, notEqual } from 'node:assert/strict';
import { BASIC_RECOVERY_PERIOD, DRAW_DIARY_PRICE, MEMO_PRICE } from '../src/rules.ts';
import { type Phone, post, serverTest } from './testing.ts';

const leave = (phone: Phone) => phone.ask('mutation { resetUser }');

const restore = (phone: Phone, code: string) =>
  phone.ask(
    'mutation ($code: String!) { restoreCouple(input: { uniqueCode: $code }) { id status } }',
    { code },
  );

/**
 * Tells how a phone sees its couple: the status and the kind of partner. The second value is
 * undefined when there is no partner at all, which differs from a partner who has merely left.
 */
const look = async (phone: Phone) => {
  const { data } = await phone.ask('{ couple { status partner { subset { __typename } } } }');
  return [data.couple.status, data.couple.partner?.subset.__typename];
};

serverTest('who leaves can come back for a while', async ({ couple, phone, forward }) => {
  const { mina, jun } = await couple();
  await Promise.all([mina.answer('Stay'), jun.answer('I am off')]);
  // The same code serves the whole test, so it has to outlast each of his departures.
  const code = await mina.code();

  await leave(jun);
  deepEqual(await look(mina), ['PARTNER_LEFT', 'InactiveUserSubset']);
  await jun.introduce({ nickname: 'Jun again' });
  equal((await jun.connect(code)).data.connectCouple.status, 'CONNECTED');

  await leave(jun);
  await jun.introduce();
  // One day before the period ends he can still return. Until he does, Mina gets no next question,
  // although both have answered this one.
  await forward((BASIC_RECOVERY_PERIOD - 1) * 24);
  equal((await mina.latestQuestion()).isNextQnaCreatable, false);
  equal((await restore(jun, code)).data.restoreCouple.status, 'CONNECTED');
  // The phone that missed this answer asks again.
  equal((await restore(jun, code)).data.restoreCouple.status, 'CONNECTED');
  const { isNextQnaCreatable, partnerAnswer: kept } = await mina.latestQuestion();
  deepEqual([isNextQnaCreatable, kept.text], [true, 'I am off']);

  await leave(jun);
  await jun.introduce();
  // One day past the period neither way back works any longer. His answer is gone as well, so a
  // question that both had answered counts as answered by Mina only.
  await forward((BASIC_RECOVERY_PERIOD + 1) * 24);
  equal((await restore(jun, code)).code, 'CP0001');
  equal((await jun.connect(code)).code, 'CP0001');
  const { answerStatus, myAnswer, partnerAnswer } = await mina.latestQuestion();
  deepEqual([answerStatus, myAnswer.text, partnerAnswer], ['ONLY_ME', 'Stay', null]);
  // The status stays the same as right after he left, but now there is no partner behind it.
  deepEqual(await look(mina), ['PARTNER_LEFT', undefined]);
  equal((await (await phone('Stranger')).connect(code)).code, 'CP0001');
});

/** Writes a memo and a comment, sets a bookmark, draws a page of the diary and takes the gift. */
const live = async (phone: Phone, memo: string) => {
  const { data } = await phone.ask('{ operationEventItems(input: {}) { edges { node { id } } } }');
  // The bookmark and the comment need the question that this phone has at the moment, so it is
  // looked up first.
  const { id: question } = await phone.latestQuestion();
  const { code } = await phone.ask(
    `mutation ($memo: String!, $gift: ID!, $question: ID!) {
      writeMemo(input: { text: $memo }) { __typename }
      createQnaComment(input: { qnaId: $question, text: $memo }) { __typename }
      addQnaBookmark(input: { qnaId: $question }) { __typename }
      drawDiary { __typename }
      receiveOperationEventItem(input: { id: $gift }) { __typename }
    }`,
    { memo, question, gift: data.operationEventItems.edges[0].node.id },
  );
  // All five mutations travel in one request, so a single refusal among them would show up as a
  // code here.
  equal(code, undefined);
};

serverTest('what each gets alone is there when the two are together', async (server) => {
  // This pays for exactly one memo and one page of the diary, which is what one call of live
  // spends. It is set before the phones exist, because it applies to new couples.
  await post(`${server.url}/test/settings`, { newCouplePebbles: MEMO_PRICE + DRAW_DIARY_PRICE });
  const [mina, jun] = [await server.phone('Mina'), await server.phone('Jun')];
  // Everything is read through Mina's phone, so whatever Jun made alone appears here only once it
  // has really become shared.
  const belongings = async () => {
    const { id } = await mina.latestQuestion();
    const { data } = await mina.ask(`{
      coupleMemos(first: 9) { edges { node { text } } }
      qnaComments(input: { qnaId: "${id}" }) { edges { node { text } } }
      coupleDiaries { edges { node { level } } }
      items(input: {}) { edges { node { count } } }
    }`);
    const nodes = (list: { edges: { node: { text: string; level: number; count: number } }[] }) =>
      list.edges.map(({ node }) => node);
    return {
      memos: nodes(data.coupleMemos).map(({ text }) => text),
      comments: nodes(data.qnaComments).map(({ text }) => text),
      draws: nodes(data.coupleDiaries).reduce((sum, { level }) => sum + level, 0),
      tickets: nodes(data.items).map(({ count }) => count),
    };
  };

  await live(mina, 'Hers');
  await live(jun, 'His');
  const code = await mina.code();
  await jun.connect(code);
  const both = ['His', 'Hers'];
  // Memos and comments come newest first, and his were written after hers. The gifts are not two
  // entries but one with a count of 2.
  deepEqual(await belongings(), { memos: both, comments: both, draws: 2, tickets: [2] });
  const marked = '{ qnaBookmarks { edges { node { number } } } }';
  // Both marked their question while alone, and a single bookmark is left of it.
  equal((await jun.ask(marked)).data.qnaBookmarks.edges.length, 1);

  await leave(jun);
  await jun.introduce();
  await live(jun, 'His again');
  await restore(jun, code);
  // What he made during his time away joins the old things instead of replacing them: the third
  // memo comes first, and the sums grow from 2 to 3.
  const all = ['His again', ...both];
  deepEqual(await belongings(), { memos: all, comments: all, draws: 3, tickets: [3] });
});

serverTest('two who have both left find each other again', async ({ couple, phone }) => {
  const { mina, jun } = await couple();
  await mina.answer('Stay');
  await Promise.all([leave(mina), leave(jun)]);
  await Promise.all([mina.introduce(), jun.introduce()]);
  await mina.listen();
  // What waited for her since they first met.
  await mina.heard('CONNECT_COUPLE');
  // She has left and started anew, so this is the code she holds now, and it must still lead Jun
  // to the couple they had.
  const code = await mina.code();
  // Her present couple has to be noted before the reunion, as the message below names that one and
  // not the couple she ends up in.
  const { data } = await mina.ask('{ couple { id } }');

  // Having left doesn't open the couple to others: only a former member can restore it.
  equal((await restore(await phone('Stranger'), code)).code, 'CP0001');
  equal((await restore(jun, code)).data.restoreCouple.status, 'CONNECTED');
  // Her phone still knows the couple that she was alone in.
  equal((await mina.heard('CONNECT_COUPLE')).data.coupleId, data.couple.id);
  deepEqual(await look(mina), ['CONNECTED', 'ActiveUserSubset']);
  // Mina's answer from before they parted is back, and Jun never gave one.
  equal((await jun.latestQuestion()).answerStatus, 'ONLY_PARTNER');
});

serverTest('the new code of whoever left brings the couple back', async ({ couple }) => {
  const { mina, jun } = await couple();
  await mina.answer('Stay');
  await mina.listen();
  await mina.ask('mutation { getWelcomePebble { pebble } drawDiary { __typename } }');
  // Sums up what makes the couple the same one: its id, its pebbles and the number of its diary
  // pages. Only the edges are counted, so it doesn't matter what is asked of each.
  const past = async (phone: Phone) => {
    const { data } = await phone.ask(
      '{ couple { id pebble } coupleDiaries { edges { cursor: __typename } } }',
    );
    return [data.couple.id, data.couple.pebble, data.coupleDiaries.edges.length];
  };
  const before = await past(mina);
  // Here Mina enters Jun's code, the reverse of the tests above. Connecting and restoring must
  // both work when he alone left, and connecting also when both did.
  const ways = [
    { way: (phone: Phone, code: string) => phone.connect(code), left: [jun] },
    { way: restore, left: [jun] },
    { way: (phone: Phone, code: string) => phone.connect(code), left: [jun, mina] },
  ];
  // The rounds can't run side by side: each starts from the couple that the round before has
  // brought together again.
  for (const { way, left } of ways) {
    for (const phone of left) {
      await leave(phone);
      await phone.introduce();
    }
    await jun.listen();
    const { data } = await jun.ask('{ couple { id } }');
    const code = await jun.code();
    equal((await way(mina, code)).code, undefined);
    // His phone still knows the couple that he was alone in.
    equal((await jun.heard('CONNECT_COUPLE')).data.coupleId, data.couple.id);
    // The phone that missed this answer asks again.
    equal((await way(mina, code)).code, undefined);
    // Neither coming back nor asking twice may change anything: both phones see the very couple,
    // pebbles and pages from before the first departure.
    deepEqual([await past(mina), await past(jun)], [before, before]);
    deepEqual(await look(jun), ['CONNECTED', 'ActiveUserSubset']);
  }
});

serverTest('what two have collected waits for them while they try others', async (server) => {
  const { mina, jun } = await server.couple();
  // This is the code of the first couple, taken before Mina moves on to Ben.
  const code = await mina.code();
  const purse = async () => {
    const { data } = await mina.ask(
      '{ couple { pebble } coupleDiaries { edges { node { id } } } }',
    );
    return [data.couple.pebble, data.coupleDiaries.edges.length];
  };
  const countNews = async () =>
    (await jun.ask('{ histories { edges { node { id } } } }')).data.histories.edges.length;
  await mina.ask('mutation { getWelcomePebble { pebble } drawDiary { __typename } }');
  // Taken before he leaves, so that coming back can be seen to add no entry to his history.
  const known = await countNews();
  await leave(jun);
  await jun.introduce();
  const [ben, eva] = [await server.phone('Ben'), await server.phone('Eva')];
  equal((await mina.connect(await ben.code())).data.connectCouple.status, 'CONNECTED');
  // With Ben she starts from nothing; the old pebbles and pages don't follow her into another
  // couple.
  deepEqual(await purse(), [0, 0]);
  // Nobody waits there, but what they had does.
  equal((await jun.connect(code)).code, 'CP0001');
  // Connecting needs somebody on the other side, restoring doesn't. Jun gets the old couple back
  // on his own, while Mina is still with Ben.
  equal((await restore(jun, code)).data.restoreCouple.status, 'PARTNER_LEFT');
  equal(await countNews(), known);
  await jun.connect(await eva.code());
  equal((await jun.connect(code)).code, 'CP0001');
  // Nobody is taken away from somebody else.
  await leave(ben);
  // Mina is free again, but Jun is now with Eva, so his code is refused until Eva has left.
  equal((await mina.connect(await jun.code())).code, 'CP0001');
  await leave(eva);
  equal((await mina.connect(await jun.code())).data.connectCouple.status, 'CONNECTED');
  // After both have been with others, the old couple returns with the pebbles and the page that
  // were there before.
  deepEqual(await purse(), [55, 1]);
});

serverTest('a deleted account is forgotten', async ({ couple, forward }) => {
  const { mina, jun } = await couple();
  const me = async () => (await mina.ask('{ me { id subset { __typename } } }')).data.me;
  const { id } = await me();
  const code = await mina.code();
  await Promise.all([leave(mina), leave(jun)]);
  await mina.ask('mutation { signout }');

  // Signing in within the period brings the same account back, though without a couple.
  await mina.signIn();
  deepEqual(await me(), { id, subset: { __typename: 'InactiveUserSubset' } });
  await mina.ask('mutation { signout }');
  // Once the period has passed, the same sign-in makes a new account with another id, and Jun's
  // attempt to restore the couple fails too.
  await forward((BASIC_RECOVERY_PERIOD + 1) * 24);
  await mina.signIn();
  notEqual((await me()).id, id);
  await jun.introduce();
  equal((await restore(jun, code)).code, 'CP0001');
});
