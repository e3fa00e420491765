/*
 * Tests memos and the letters that couples receive, through the GraphQL calls that a phone makes.
 * Most tests set the starting pebbles first, as a couple's balance comes from what each partner
 * brings, then write memos and compare balance, wall or list on both phones. Moving the server's
 * clock shows what depends on time: repeated memos and letters that open later.
 */
import { deepEqual, equal, notEqual } from 'node:assert/strict';
import { MEMO_MAX_CHARACTER_COUNT, MEMO_PRICE } from '../src/rules.ts';
import { type Phone, post, type Server, serverTest } from './testing.ts';

/** Enough for five memos, to which each brings half. */
const PEBBLES = 2 * Math.ceil((5 * MEMO_PRICE) / 2);
/**
 * The setting has to come before the couple exists. At a price of 5, five memos cost 25, so each
 * partner brings 13 and they start with 26.
 */
const richCouple = async ({ url, couple }: Server) => {
  await post(`${url}/test/settings`, { newCouplePebbles: PEBBLES / 2 });
  return couple();
};

const write = async (phone: Phone, text: string) => {
  const { data, code } = await phone.ask(
    `mutation ($text: String!) {
      writeMemo(input: { text: $text }) { couple { pebble } memo { id text } }
    }`,
    { text },
  );
  // On a refusal writeMemo is missing, which leaves the code and an undefined id.
  return { code, id: data.writeMemo?.memo.id, ...data.writeMemo };
};

/**
 * The three mutations used here take the same argument and return the same fields, so only the
 * name varies.
 */
const change = (phone: Phone, mutation: string, id: string) =>
  phone.ask(`mutation ($id: ID!) { ${mutation}(id: $id) { text isActive } }`, { id });

const wall = async (phone: Phone) =>
  (await phone.ask('{ couple { activeMemo { text } } }')).data.couple.activeMemo?.text;

const memos = async (phone: Phone, paging = 'first: 10') => {
  const { data } = await phone.ask(`{
    coupleMemos(${paging}) {
      edges { node { text isActive writer { subset { ... on ActiveUserSubset { nickname } } } } }
      pageInfo { endCursor hasNextPage }
    }
  }`);
  return data.coupleMemos;
};

serverTest('a memo costs pebbles once, and nothing when it is refused', async (server) => {
  const { mina, jun } = await richCouple(server);
  await jun.listen();

  // Three people and two joiners, eight UTF-16 units that show as one character. The limit counts
  // what a reader sees: the full number of families fits, one more doesn't.
  const family = '👩‍👩‍👧';
  // Each balance includes the attempts before it. The second text equals the first once its outer
  // spaces are trimmed, so it counts as a repeat and costs nothing.
  const attempts = [
    { text: '  Soup is on the stove.\n', code: undefined, pebble: PEBBLES - MEMO_PRICE },
    { text: 'Soup is on the stove.', code: undefined, pebble: PEBBLES - MEMO_PRICE },
    {
      text: family.repeat(MEMO_MAX_CHARACTER_COUNT),
      code: undefined,
      pebble: PEBBLES - 2 * MEMO_PRICE,
    },
    {
      text: family.repeat(MEMO_MAX_CHARACTER_COUNT + 1),
      code: 'CF0001',
      pebble: PEBBLES - 2 * MEMO_PRICE,
    },
    { text: ' \n ', code: 'CF0001', pebble: PEBBLES - 2 * MEMO_PRICE },
  ];
  for (const { text, code, pebble } of attempts) {
    const label = text.slice(0, 30);
    equal((await write(mina, text)).code, code, label);
    equal((await mina.ask('{ couple { pebble } }')).data.couple.pebble, pebble, label);
  }
  equal((await jun.heard('WRITE_MEMO')).data.currentPebble, `${PEBBLES - MEMO_PRICE}`);

  // The same words from the other partner are a memo of their own and are paid for.
  equal((await write(jun, 'Soup is on the stove.')).couple.pebble, PEBBLES - 3 * MEMO_PRICE);
  await server.forward(1);
  // An hour later the same text from the same writer is no longer a repeat. With the next memo the
  // fifth is paid, and what is left doesn't buy a sixth.
  equal((await write(mina, 'Soup is on the stove.')).couple.pebble, PEBBLES - 4 * MEMO_PRICE);
  await write(mina, 'Nearly broke');
  equal((await write(mina, 'Broke')).code, 'SP0001');
  equal((await memos(mina)).edges.length, 5);
});

serverTest('one memo at most hangs on both walls', async (server) => {
  const { mina, jun } = await richCouple(server);
  const stranger = await server.phone('Stranger');
  const [soup, lamp] = [await write(mina, 'Soup'), await write(jun, 'Lamp')];
  await jun.listen();

  // The steps build on each other. Taking down the soup while the lamp hangs changes nothing, so
  // that step doesn't wait for a message.
  const steps = [
    { mutation: 'setActiveMemo', id: soup.id, hangs: 'Soup' },
    { mutation: 'setActiveMemo', id: lamp.id, hangs: 'Lamp' },
    { mutation: 'unsetActiveMemo', id: soup.id, hangs: 'Lamp', isSilent: true },
    { mutation: 'unsetActiveMemo', id: lamp.id, hangs: undefined },
    { mutation: 'setActiveMemo', id: soup.id, hangs: 'Soup' },
    { mutation: 'deleteMemo', id: soup.id, hangs: undefined },
  ];
  for (const { mutation, id, hangs, isSilent } of steps) {
    equal((await change(stranger, mutation, id)).code, 'CF0001');
    // Drops earlier messages, or one from a previous step could pass for this one.
    jun.messages = [];
    equal((await change(mina, mutation, id)).code, undefined);
    if (!isSilent) equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
    deepEqual([await wall(mina), await wall(jun)], [hangs, hangs], mutation);
  }
  equal((await change(jun, 'setActiveMemo', soup.id)).code, 'CF0001');

  // A phone that still shows the deleted memo must not reach the next one by its id.
  await change(mina, 'deleteMemo', lamp.id);
  // The lamp was written last, so numbering from the highest id still present would give its id
  // out again.
  notEqual((await write(mina, 'Umbrella')).id, lamp.id);
});

serverTest('memos written alone come along to the partner', async ({ url, phone }) => {
  await post(`${url}/test/settings`, { newCouplePebbles: 400 });
  const [mina, jun] = await Promise.all([phone('Mina'), phone('Jun')]);
  // Eleven memos and Mina's one make twelve, which takes a second page after the first ten.
  for (let day = 1; day <= 11; day += 1) await write(jun, `Day ${day}`);
  const { id } = await write(mina, 'Hello');
  await change(mina, 'setActiveMemo', id);
  await jun.connect(await mina.code());

  const first = await memos(mina);
  const rest = await memos(mina, `first: 10, after: "${first.pageInfo.endCursor}"`);
  const texts = [...first.edges, ...rest.edges].map(({ node }) => node.text);
  // After connecting, both partners' memos form one list, newest first. Each keeps its writer, and
  // the memo Mina hung up alone now hangs on Jun's wall too.
  deepEqual(texts.slice(0, 3), ['Hello', 'Day 11', 'Day 10']);
  deepEqual([texts.length, rest.pageInfo.hasNextPage], [12, false]);
  equal(first.edges[1].node.writer.subset.nickname, 'Jun');
  equal(await wall(jun), 'Hello');
});

type Letter = { text: string; writer: { subset: { nickname: string } } };

serverTest('a letter keeps its text until its day', async ({ phone, forward }) => {
  const [mina, jun] = await Promise.all([phone('Mina'), phone('Jun')]);
  const read = async (): Promise<Letter[]> => {
    const { data } = await jun.ask(`{
      timeCapsuleMemos { edges { node { text writer { subset { ... on ActiveUserSubset { nickname } } } } } }
    }`);
    return data.timeCapsuleMemos.edges.map(({ node }: { node: Letter }) => node);
  };
  // Turns each letter into whether it has text, as a letter is listed before it can be read.
  const letters = async () => (await read()).map(({ text }) => Boolean(text));
  deepEqual(await letters(), []);
  await jun.connect(await mina.code());
  // 0.001 hours is 3.6 seconds. The second letter is still closed after 167.001 hours and open
  // after 168.001, just past seven days.
  await forward(0.001);
  deepEqual(await letters(), [true, false]);
  await forward(7 * 24 - 1);
  deepEqual(await letters(), [true, false]);
  await forward(1);
  deepEqual(await letters(), [true, true]);

  // They come from the pet, by the name that it has.
  const signed = async () => {
    const [letter] = await read();
    const name = letter?.writer.subset.nickname ?? '';
    return [name, letter?.text.includes(`\nYour ${name}\n`)];
  };
  deepEqual(await signed(), ['Nubbit', true]);
  await mina.answer('Yes');
  await jun.answer('Yes');
  // Top-level mutation fields run one after another, so the pet has its chance to evolve before it
  // is named.
  await mina.ask(`mutation {
    getWelcomePebble { pebble }
    checkPetEvolve
    namingPet(input: { petName: "Bean" }) { couple { id } }
  }`);
  // The letter was already readable under the old name. Its writer and its signature both follow
  // the new one.
  deepEqual(await signed(), ['BeanNub', true]);
});
