/*
 * Sends the server what it has to refuse, from strangers' requests and ended sessions to repeated,
 * malformed and oversized input, and checks the code that comes back. Several tests also read the
 * state afterwards or let the rightful owner act, to show that a refusal changed nothing. Requests
 * meant to collide are started together and then awaited together. The limits of names and answers
 * come from src/rules.ts, so those tests move with the rules.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import { ANSWER_LIMITS, DAILY_PEBBLES, NICKNAME_MAX_LENGTH } from '../src/rules.ts';
import { post, serverTest } from './testing.ts';

serverTest('nobody reaches what belongs to another couple', async ({ couple, phone }) => {
  const { mina } = await couple();
  const stranger = await phone('Stranger');
  await mina.answer('For your eyes only');
  const { id } = await mina.latestQuestion();
  const comment = await mina.ask(
    'mutation ($id: ID!) { createQnaComment(input: { qnaId: $id, text: "Psst" }) { id } }',
    { id },
  );
  const commentId = comment.data.createQnaComment.id;
  const attempts = [
    'query ($id: ID!) { qna(id: $id) { title } }',
    'query ($id: ID!) { qnaComments(input: { qnaId: $id }) { edges { node { text } } } }',
    'query ($id: ID!) { translateQuestion(input: { qnaId: $id, userLocale: "en" }) }',
    `mutation ($id: ID!) {
      saveQnaAnswer(input: { id: $id, text: "Hi", emotion: KISS }) { id }
    }`,
    `mutation ($id: ID!) {
      editQnaAnswer(input: { id: $id, text: "Hi", emotion: KISS }) { id }
    }`,
    'mutation ($id: ID!) { addQnaBookmark(input: { qnaId: $id }) { qna { id } } }',
    'mutation ($id: ID!) { cancelQnaBookmark(input: { qnaId: $id }) { qna { id } } }',
    'mutation ($id: ID!) { createQnaComment(input: { qnaId: $id, text: "Hi" }) { id } }',
  ];
  for (const attempt of attempts) {
    const { data, code } = await stranger.ask(attempt, { id });
    // Beside the code, the one field asked for must be null, so no part of the answer slips out
    // with the error.
    deepEqual([code, Object.values(data)], ['CF0001', [null]], attempt);
  }
  const remove = 'mutation ($id: ID!) { deleteQnaComment(input: { id: $id }) { text } }';
  equal((await stranger.ask(remove, { id: commentId })).code, 'CF0001');
  // Mina gets the text back from her own deletion, which shows that the stranger's attempt left
  // the comment alone.
  equal((await mina.ask(remove, { id: commentId })).data.deleteQnaComment.text, 'Psst');
});

serverTest('a session ends with the next sign-in', async ({ url, phone }) => {
  const mina = await phone('Mina');
  // Both phones sign in to the same account, so this ends the first phone's session, and
  // mina.signIn below ends this one.
  const old = await phone('Mina');
  // Kept aside, because signIn overwrites the phone's session.
  const { session } = mina;
  const { hungUp } = await old.listen();
  await mina.signIn();
  await hungUp;
  equal((await old.ask('{ me { id } }')).code, 'AU0001');
  equal((await fetch(`${url}/events`, { headers: { authorization: session } })).status, 401);

  await mina.ask('mutation { resetUser }');
  equal((await mina.ask('mutation { signout }')).data.signout, true);
  equal((await mina.ask('{ me { id } }')).code, 'AU0001');

  mina.session = 'Bearer made-up';
  equal((await mina.ask('{ me { id } }')).code, 'AU0002');
});

serverTest(
  'what is asked for twice at once is granted once',
  async ({ couple, phone, forward }) => {
    const { mina, jun } = await couple();
    // The requests are already on their way when they are passed in; an answer without a code
    // counts as granted.
    const granted = async (requests: Promise<{ code?: string }>[]) =>
      (await Promise.all(requests)).filter(({ code }) => !code).length;

    const welcome = 'mutation { getWelcomePebble { pebble } }';
    equal(await granted([1, 2, 3].map(() => mina.ask(welcome))), 1);

    await Promise.all([mina.answer('One'), jun.answer('Two')]);
    await forward(24);
    const next = 'mutation { createNextQna { number } }';
    equal(await granted([mina, jun, mina, jun].map((partner) => partner.ask(next))), 1);

    // A phone that lost its connection sends the answer again; another text is no repetition.
    equal(await granted([mina.answer('Yes'), mina.answer('Yes'), mina.answer('No')]), 2);

    const [code, ...rivals] = await Promise.all([
      phone('Ann').then((ann) => ann.code()),
      phone('Ben'),
      phone('Tom'),
    ]);
    equal(await granted(rivals.map((rival) => rival.connect(code))), 1);

    // Two who type each other's codes are one couple, however often they press.
    const [eve, kim] = await Promise.all([phone('Eve'), phone('Kim')]);
    const [eves, kims] = await Promise.all([eve.code(), kim.code()]);
    const answers = await Promise.all([eve.connect(kims), kim.connect(eves), eve.connect(kims)]);
    // A single refusal would add undefined as a second value, so the three presses have to end in
    // the same couple.
    equal(new Set(answers.map(({ data }) => data.connectCouple?.id)).size, 1);
  },
);

serverTest('connected partners get pebbles once a day each', async ({ phone, forward }) => {
  const [mina, jun] = await Promise.all([phone('Mina'), phone('Jun')]);
  const attend = async (partner: typeof mina, isBonus = false) => {
    // Asked before the reward is taken, so the pair tells whether it was on offer and what the
    // purse held afterwards.
    const { data } = await partner.ask('{ userStatus { isAttendanceAvailable } }');
    const { data: taken } = await partner.ask(
      'mutation ($isBonus: Boolean!) { getDailyAttendReward(isBonus: $isBonus) { pebble } }',
      { isBonus },
    );
    return [data.userStatus.isAttendanceAvailable, taken.getDailyAttendReward?.pebble];
  };
  deepEqual(await attend(mina), [false, undefined]);
  await jun.connect(await mina.code());
  deepEqual(await attend(mina), [true, DAILY_PEBBLES]);
  deepEqual(await attend(mina, true), [false, undefined]);
  // The purse is shared and adds up: Mina's 1 and Jun's bonus of 2 make 3 times DAILY_PEBBLES, and
  // Mina's next day makes it 4.
  deepEqual(await attend(jun, true), [true, 3 * DAILY_PEBBLES]);
  await forward(24);
  deepEqual(await attend(mina), [true, 4 * DAILY_PEBBLES]);
});

serverTest('input that breaks a rule is refused and changes nothing', async ({ phone }) => {
  const mina = await phone('Mina');
  const update = `mutation ($input: UpdateUserInput!) {
    updateUser(input: $input) { subset { ... on ActiveUserSubset { nickname birth } } }
  }`;
  // Among these are characters that show nothing, a day that 2023 didn't have, a birth in the
  // future and one before 1900. Nickname and birth together are refused too, though introduce
  // sends the same two values.
  const refused = [
    {},
    { nickname: '' },
    { nickname: ' ' },
    { nickname: '\u200b\u2800' },
    { nickname: 'a'.repeat(NICKNAME_MAX_LENGTH + 1) },
    { nickname: 'Mina', birth: '19990131' },
    { birth: '20230229' },
    { birth: '99990101' },
    { birth: '18991231' },
    { birth: '1999-01-31' },
    { bloodType: 'C' },
  ];
  for (const input of refused) {
    equal((await mina.ask(update, { input })).code, 'CF0001', JSON.stringify(input));
  }
  equal((await mina.introduce({ startDate: '00010101' })).code, 'CF0001');
  // One family is eleven UTF-16 units but a single visible letter, and the limit counts letters:
  // this name passes, while one plain letter too many was refused above.
  const families = '👨‍👩‍👧‍👦'.repeat(NICKNAME_MAX_LENGTH);
  deepEqual((await mina.ask(update, { input: { nickname: families } })).data.updateUser.subset, {
    nickname: families,
    birth: '19990131',
  });

  equal((await mina.answer(' \n ')).code, 'CF0001');
  equal((await mina.answer('Grr', 'ANGRY')).code, 'CF0001');
  equal((await mina.answer('a'.repeat(ANSWER_LIMITS.latin.premiumAnswerLimit + 1))).code, 'CF0001');
  equal((await mina.answer('a'.repeat(200_000))).code, 'CF0001');
  const { id, answerStatus } = await mina.latestQuestion();
  equal(answerStatus, 'NOBODY');

  // A letter may be several characters long: the a with four accents makes 50,000 of them out of
  // 10,000 repeats.
  const comment = async (letter: string) =>
    mina.ask(
      `mutation ($id: ID!, $text: String!) {
        createQnaComment(input: { qnaId: $id, text: $text }) { id }
      }`,
      { id, text: letter.repeat(10_000) },
    );
  equal((await comment('사')).code, undefined);
  // Ten thousand letters, too, but each under a tower of marks.
  equal((await comment('a\u0301\u0301\u0301\u0301')).code, 'CF0001');
});

serverTest('other sites can’t speak through a visitor’s browser', async ({ url }) => {
  const account = { provider: 'GOOGLE', name: 'Mina' };
  const ask = async (headers: Record<string, string>) =>
    (await post(`${url}/social/token`, account, headers)).status;
  equal(await ask({ origin: url }), 200);
  equal(await ask({ origin: 'https://elsewhere.example' }), 403);
  // Browsers send this word as the origin of pages that have none to show, such as sandboxed
  // frames.
  equal(await ask({ origin: 'null' }), 403);
  // A page can send text/plain to another site without a preflight request, which JSON would need.
  equal(await ask({ 'content-type': 'text/plain' }), 415);
});

serverTest('nobody keeps the server busy with one short request', async ({ phone }) => {
  const mina = await phone('Mina');
  // Replaces the first star of each copy by a0, a1 and so on, so that GraphQL takes the copies for
  // different fields instead of merging them.
  const names = (count: number, text: string) =>
    Array.from({ length: count }, (_, index) => text.replace('*', `a${index}`)).join(' ');
  const list = '*: qnas(first: 5) { count: __typename }';
  equal((await mina.ask(`{ ${names(3, list)} }`)).code, undefined);
  const couple =
    'couple { id status pebble ruby startDate uniqueCode createdAt me { id } partner { id } }';
  const month = `kinlogs(input: { rangePlainDateString: {} }) { edges { node { ${names(3, `*: ${couple}`)} } } }`;
  // F0 leads to F1 and so on to F300, which the query adds itself; the chain has an end, but is
  // hundreds of levels deep.
  const chain = Array.from(
    { length: 300 },
    (_, index) =>
      `fragment F${index} on UserNode {
        subset { ... on ActiveUserSubset { couple { me { ...F${index + 1} } } } }
      }`,
  ).join(' ');
  // Four times the list is one more than passed above. The next entry spreads the four over
  // fragments: names numbers the fragment, and the regular expression gives its field the same
  // alias, so the first is fragment a0 with the field a0: qnas.
  const refused = [
    `{ ${names(4, list)} }`,
    `{ ${names(4, '...*')} } ${names(
      4,
      'fragment * on Query { *: qnas { __typename } }',
    ).replaceAll(/fragment (a\d) on Query \{ \*/g, 'fragment $1 on Query { $1')}`,
    `{ ${names(4, 'me { *: id }')} }`,
    '{ me { ...Loop } } fragment Loop on UserNode { id ...Loop }',
    `{ me { ${'id '.repeat(2001)} } }`,
    '{ objetThemes { edges { node { items { theme { items { theme { items { id } } } } } } } } }',
    `{ ${names(3, `*: ${month}`)} }`,
    `{ me { ...F0 } } ${chain} fragment F300 on UserNode { id }`,
    '{ __schema { types { fields { name } } } }',
  ];
  for (const query of refused) equal((await mina.ask(query)).code, 'CF0001', query);
  const deep = { query: `{ ${'...{'.repeat(4000)} id ${'}'.repeat(4000)} }` };
  match(await (await post(`${mina.url}/graphql`, deep)).text(), /too much at once/);
});

serverTest('thousands of days at once are refused before anybody looks at them', async (server) => {
  const { mina } = await server.couple();
  const words = { title: 'Soup', sealId: 'U2VhbE5vZGU6MC0w' };
  const changes = [
    mina.ask(
      'mutation ($input: CreateCalendarsInput!) { createCalendars(input: $input) { count } }',
      {
        input: { ...words, startAts: Array(30_000).fill('1'), timezone: 'Asia/Seoul' },
      },
    ),
    mina.ask(
      'mutation ($input: CreateKinlogDiaryInput!) { createKinlogDiary(input: $input) { count } }',
      { input: { ...words, plainDateStrings: Array(10_000).fill('20240601'), isWithUs: true } },
    ),
  ];
  // ask has turned both inputs into JSON before it first waits, so the clock leaves that work out.
  const start = performance.now();
  for (const change of changes) equal((await change).code, 'CF0001');
  // Converted first, they take seconds.
  equal(performance.now() - start < 1000, true);
});

serverTest('an introduction that is sent again is confirmed', async ({ phone }) => {
  const mina = await phone('Mina');
  // phone has introduced her once already, so the next call is the repetition. It takes the new
  // nickname and must keep this code.
  const code = await mina.code();
  equal((await mina.introduce({ nickname: 'Mimi' })).code, undefined);
  const { data } = await mina.ask(
    '{ couple { uniqueCode me { subset { ... on ActiveUserSubset { nickname } } } } }',
  );
  deepEqual(data.couple, { uniqueCode: code, me: { subset: { nickname: 'Mimi' } } });
});
