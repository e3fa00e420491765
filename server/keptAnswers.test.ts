/*
 * Checks what becomes of a mutation that a phone sends again under the same key, the last argument
 * of `ask`, because it heard no answer. The same words bring the former answer and change nothing,
 * while other words replace what the former ones made. Refusals and sign-ins are not kept. As an
 * answer alone can't show how often a change was made, the tests also read the balance and the
 * stored entries.
 */
import { deepEqual, equal, notEqual } from 'node:assert/strict';
import { DRAW_DIARY_PRICE, MEMO_PRICE } from '../src/rules.ts';
import { post, serverTest } from './testing.ts';

serverTest('a change whose answer got lost is made once', async ({ url, couple, forward }) => {
  // Has to come before `couple()`, since the setting is about couples that are yet to be made.
  await post(`${url}/test/settings`, { newCouplePebbles: 2 * DRAW_DIARY_PRICE });
  const { mina, jun } = await couple();
  const draw = 'mutation { drawDiary { couple { pebble } diary { id } } }';
  const { data: first } = await mina.ask(draw, {}, 'one');
  const { pebble } = first.drawDiary.couple;
  const balance = async () => (await mina.ask('{ couple { pebble } }')).data.couple.pebble;

  // The answer is the same down to the diary's id, so no second diary was drawn for it.
  deepEqual((await mina.ask(draw, {}, 'one')).data, first);
  equal(await balance(), pebble);

  // Another press, another phone and another hour have keys of their own.
  await mina.ask(draw, {}, 'two');
  equal(await balance(), pebble - DRAW_DIARY_PRICE);
  await jun.ask(draw, {}, 'one');
  equal(await balance(), pebble - 2 * DRAW_DIARY_PRICE);
  // `forward` counts in hours. After this one the key 'one' is new again, and the third draw since
  // `pebble` was read is paid for: the balance is down by three prices.
  await forward(1);
  await mina.ask(draw, {}, 'one');
  equal(await balance(), pebble - 3 * DRAW_DIARY_PRICE);
});

serverTest('only what a later try may hear is kept', async ({ url, phone }) => {
  const mina = await phone('Mina');

  // A refusal is no answer to keep: it may be granted by now.
  const rename = `mutation ($nickname: String!) {
    updateUser(input: { nickname: $nickname }) { id }
  }`;
  equal((await mina.ask(rename, { nickname: '' }, 'name')).code, 'CF0001');
  equal((await mina.ask(rename, { nickname: 'Mimi' }, 'name')).code, undefined);

  // Each sign-in has a token of its own, also from a phone that is signed in.
  const account = { provider: 'GOOGLE', name: 'Mina' };
  const { token } = await (await post(`${url}/social/token`, account)).json();
  const signIn = async () => {
    const { data } = await mina.ask(
      `mutation ($token: String) {
        ssoSignin(input: { provider: GOOGLE, idToken: $token }) { accessToken }
      }`,
      { token },
      'session',
    );
    return data.ssoSignin.accessToken;
  };
  // Kept because `mina.session` is replaced below, and the last step needs the old one again.
  const { session } = mina;
  const first = await signIn();
  mina.session = `Bearer ${first}`;
  notEqual(await signIn(), first);

  // An ended session hears nothing any more.
  mina.session = session;
  // Words and key are those of the rename that was granted, but the session has ended since. It is
  // checked before a kept answer is handed out.
  equal((await mina.ask(rename, { nickname: 'Mimi' }, 'name')).code, 'AU0001');
});

serverTest('other words under the same key take the place of the former', async (server) => {
  // As the final balance is compared with this very amount, a memo that was charged on being
  // replaced would show.
  await post(`${server.url}/test/settings`, { newCouplePebbles: MEMO_PRICE });
  const { mina, jun } = await server.couple();
  const seals = 'query ($input: SealInput!) { seals(input: $input) { edges { node { id } } } }';
  const themes = '{ coupleCalendarSealThemes { edges { node { sealTheme { id } } } } }';
  const [{ node }] = (await mina.ask(themes)).data.coupleCalendarSealThemes.edges;
  const input = { sealThemeIds: [node.sealTheme.id] };
  const sealId = (await mina.ask(seals, { input })).data.seals.edges[0].node.id;

  // Sends one mutation for each form, with the form's name as its key. Each call of `write`
  // therefore repeats the keys of the call before. `day` moves the first day of the diary and the
  // schedule; the diary's second day stays the same, and the memo has none.
  const write = async (words: string, day: string) => {
    const requests = {
      diary: [
        'createKinlogDiary(input: $input) { edges { node { id } } }',
        'CreateKinlogDiaryInput!',
        { sealId, isWithUs: true, title: words, plainDateStrings: [`203005${day}`, '20300520'] },
      ],
      schedule: [
        'createCalendars(input: $input) { edges { node { id } } }',
        'CreateCalendarsInput!',
        { sealId, title: words, startAts: [`2030-05-${day}T00:00:00Z`], timezone: 'UTC' },
      ],
      memo: ['writeMemo(input: $input) { memo { id } }', 'WriteMemoInput!', { text: words }],
    } as const;
    for (const [form, [mutation, type, input]] of Object.entries(requests)) {
      const { code } = await mina.ask(
        `mutation ($input: ${type}) { ${mutation} }`,
        { input },
        form,
      );
      equal(code, undefined, form);
    }
  };
  await write('Soup', '01');
  await write('Salad', '02');
  // The same words as just before: this must neither add anything nor take anything away.
  await write('Salad', '02');

  // Jun reads, so what is compared is what the couple has stored, not what Mina's phone was told.
  const { data } = await jun.ask(`{
    kinlogs(input: { rangePlainDateString: { greaterThanOrEqualTo: "20300501", lessThanOrEqualTo: "20300530" } }) {
      edges { node { plainDateString subset { ... on KinlogDiaryNode { title } } } }
    }
    calendars(input: { startAt: { greaterThanOrEqualTo: "2030-05-01" } }) {
      edges { node { startAt title } }
    }
    coupleMemos(first: 10) { edges { node { text } } }
    couple { pebble }
  }`);
  type Written = { plainDateString: string; subset: { title?: string } };
  // The filter drops the couple's anniversaries. 'Soup' and 'Salad' both begin with S, so a
  // leftover of the first call would still be seen: its entry of 1 May is gone, and 20 May holds
  // one entry, not two.
  deepEqual(
    data.kinlogs.edges
      .map(({ node }: { node: Written }) => [node.plainDateString, node.subset.title])
      .filter(([, title]: string[]) => title?.startsWith('S')),
    [
      ['20300520', 'Salad'],
      ['20300502', 'Salad'],
    ],
  );
  deepEqual(data.calendars.edges, [
    { node: { startAt: '2030-05-02T00:00:00.000Z', title: 'Salad' } },
  ]);
  deepEqual(data.coupleMemos.edges, [{ node: { text: 'Salad' } }]);
  // The balance is what the setting gave at the start, so putting other words in place of the memo
  // cost nothing.
  equal(data.couple.pebble, MEMO_PRICE);
});
