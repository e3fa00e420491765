/*
 * Checks the timeline of dated entries that two partners share: how it is paged, which entries are
 * accepted, what the partner's phone hears and who may read or change them. Most tests create
 * entries with `write`, which makes one per day and returns their ids, and read them back with
 * `list`. A couple has anniversaries from the start, so a list can hold more than a test has
 * written. Messages are expected in the order of the changes that caused them.
 */
import { deepEqual, equal, match, notDeepEqual, notEqual } from 'node:assert/strict';
import { KINLOG_TEXT_LIMITS } from '../src/rules.ts';
import { dayAt, daysAfter } from './frame/days.ts';
import { type Phone, serverTest } from './testing.ts';

/**
 * `index` counts through the seals of all themes as one list, not within a theme.
 */
const sealOf = async (phone: Phone, index = 0) => {
  const { data } = await phone.ask(
    '{ coupleCalendarSealThemes { edges { node { sealTheme { id } } } } }',
  );
  const sealThemeIds = data.coupleCalendarSealThemes.edges.map(
    (edge: { node: { sealTheme: { id: string } } }) => edge.node.sealTheme.id,
  );
  const seals = await phone.ask(
    `query ($input: SealInput!) { seals(input: $input) { edges { node { id themeType sealType } } } }`,
    { input: { sealThemeIds } },
  );
  // Fails here when the seals change, before an index such as 13 below picks nothing.
  equal(seals.data.seals.edges.length, 24);
  return seals.data.seals.edges[index].node.id as string;
};

/**
 * `changes` is spread last and wins over the defaults, so a test can spoil a single field, such as
 * the seal with an empty id, and keep the rest valid.
 */
const write = async (phone: Phone, plainDateStrings: string[], changes: object = {}) => {
  const input = {
    sealId: await sealOf(phone),
    isWithUs: true,
    title: 'Soup for two',
    plainDateStrings,
    ...changes,
  };
  const { data, code } = await phone.ask(
    `mutation ($input: CreateKinlogDiaryInput!) {
      createKinlogDiary(input: $input) { count edges { cursor node { id plainDateString } } }
    }`,
    { input },
  );
  // A refused request has no edges. It yields an empty list, and `code` tells why.
  const edges: { node: { id: string } }[] = data.createKinlogDiary?.edges ?? [];
  return { code, ids: edges.map(({ node }) => node.id) };
};

/**
 * `writer` is null for an anniversary, which nobody has written.
 */
type Entry = {
  id: string;
  plainDateString: string;
  isRepresented: boolean;
  writer: { subset: { nickname: string } } | null;
  subset: { title: string };
};

const list = async (phone: Phone, variables: object) => {
  const { data } = await phone.ask(
    `query ($input: KinlogsInput, $first: Int, $after: String, $last: Int, $before: String) {
      kinlogs(input: $input, first: $first, after: $after, last: $last, before: $before) {
        edges {
          node {
            id
            plainDateString
            isRepresented
            writer { subset { ... on ActiveUserSubset { nickname } } }
            subset {
              ... on KinlogDiaryNode { title }
              ... on KinlogAnniversaryNode { title }
            }
          }
        }
        pageInfo { startCursor endCursor hasPreviousPage hasNextPage }
        count
      }
    }`,
    variables,
  );
  // `count` is the number of entries that the input selects, not of those on this page: a request
  // for one entry still tells the size of the whole timeline.
  const { edges, pageInfo, count } = data.kinlogs;
  const entries: Entry[] = edges.map(({ node }: { node: Entry }) => node);
  return { entries, pageInfo, count: count as number };
};

const PIN = `mutation ($input: UpdateKinlogInput!) {
  updateRepresentedSeal(input: $input) { kinlog { isRepresented } }
}`;

/**
 * The entry is named by `kinlogId` in this input, but by `id` in the one for pinning.
 */
const CHANGE = `mutation ($input: UpdateKinlogDiaryInput!) {
  updateKinlogDiary(input: $input) { kinlog { isRepresented } }
}`;

const DELETE = `mutation ($id: ID!) {
  deleteKinlogDiary(input: { kinlogId: $id }) { kinlog { id } }
}`;

const days = ({ entries }: { entries: Entry[] }) => entries.map((entry) => entry.plainDateString);

serverTest(
  'the timeline grows from today into both directions by whole days',
  async ({ couple }) => {
    const { mina, jun } = await couple();
    // Three entries on each of four days, so that a page limit can fall into the middle of a day.
    for (const title of ['Soup', 'Bread', 'Walk']) {
      await write(mina, ['20240301', '20240302', '20240303', '20240304'], { title });
    }
    const input = { todayPlainDateString: '20240302' };
    // Four entries from 2 March backwards would end after the first one of 1 March. That day is
    // completed, which makes six. With `last: 0` nothing later than today comes along.
    const first = await list(jun, { input, first: 4, last: 0 });
    deepEqual(days(first), [
      '20240302',
      '20240302',
      '20240302',
      '20240301',
      '20240301',
      '20240301',
    ]);
    equal(first.pageInfo.hasPreviousPage, true);

    // Going towards later days, one entry is asked for and the three of 3 March come. `first` has
    // no say beside `before`, or 4 March would be here as well.
    const later = await list(jun, {
      input,
      last: 1,
      before: first.pageInfo.startCursor,
      first: 100,
    });
    deepEqual(days(later), ['20240303', '20240303', '20240303']);

    const everything = await list(jun, { input, first: 1, last: 0 });
    let { pageInfo } = everything;
    const seen = [...everything.entries];
    while (pageInfo.hasNextPage) {
      const page = await list(jun, { input, first: 2, after: pageInfo.endCursor });
      seen.push(...page.entries);
      pageInfo = page.pageInfo;
    }
    // Back to the first page: the way to later days starts at its `startCursor`, not where the
    // walk into the past has ended.
    ({ pageInfo } = everything);
    while (pageInfo.hasPreviousPage) {
      const page = await list(jun, { input, last: 7, before: pageInfo.startCursor });
      // Later days go in front, so `seen` stays in the timeline's order, newest first.
      seen.unshift(...page.entries);
      pageInfo = page.pageInfo;
    }
    // Nothing was skipped on either way: there are as many different ids as the server counts in
    // total.
    equal(new Set(seen.map(({ id }) => id)).size, everything.count);
    // Days written as year, month and day sort as text in the order of the calendar.
    deepEqual(days({ entries: seen }), days({ entries: seen }).sort().reverse());
  },
);

serverTest('a month and a day come whole, with their anniversaries', async ({ couple }) => {
  const { mina } = await couple();
  // Runs from 20240211 to 20240220 and so includes the couple's first day, the 14th.
  const ten = Array.from({ length: 10 }, (_, index) => `202402${index + 11}`);
  for (const title of ['Soup', 'Bread']) await write(mina, ten, { title });

  // Asking for one day overrules `first: 1`: the anniversary comes first, followed by both
  // entries.
  const day = await list(mina, { input: { plainDateString: '20240214' }, first: 1 });
  deepEqual(
    day.entries.map(({ subset, writer }) => [subset.title, writer ? writer.subset.nickname : null]),
    [
      ['Our first day', null],
      ['Soup', 'Mina'],
      ['Bread', 'Mina'],
    ],
  );
  const february = { greaterThanOrEqualTo: '20240201', lessThanOrEqualTo: '20240229' };
  const month = await list(mina, { input: { rangePlainDateString: february }, first: 10 });
  // Ten days with two entries each and one anniversary make 21, although `first` asks for 10.
  equal(month.entries.length, 21);
  equal(month.count, 21);
});

serverTest('the pet’s first day is that of the phone’s calendar', async ({ couple }) => {
  const { mina } = await couple();
  const today = dayAt(new Date());
  // A day to either side, because in another time zone the same moment can fall on the day before
  // or after.
  const range = {
    greaterThanOrEqualTo: daysAfter(today, -1),
    lessThanOrEqualTo: daysAfter(today, 1),
  };
  const firstDayIn = async (timeZone: string) => {
    mina.timeZone = timeZone;
    const { entries } = await list(mina, { input: { rangePlainDateString: range } });
    return entries.find(({ subset }) => subset.title === 'The day we met Nubbit');
  };
  equal((await firstDayIn('UTC'))?.plainDateString, today);
  // No time zone has this name, and the day is then the same as in UTC.
  const first = await firstDayIn('Nowhere');
  equal(first?.plainDateString, today);
  await mina.ask(PIN, { input: { id: first?.id, isRepresented: true } });
  // A day and two hours apart.
  const [east, west] = [await firstDayIn('Pacific/Kiritimati'), await firstDayIn('Etc/GMT+12')];
  // Kiritimati is 14 hours ahead of UTC. Etc/GMT+12 is 12 hours behind it, as the signs of these
  // names are reversed. At 26 hours apart, the two never share a date.
  notEqual(east?.plainDateString, west?.plainDateString);
  // The pin was set under yet another time zone. It belongs to the anniversary and stays with it
  // when its date moves.
  deepEqual([east?.isRepresented, west?.isRepresented], [true, true]);
});

serverTest('an entry is written once, and only within its rules', async ({ couple, phone }) => {
  const { mina, jun } = await couple();
  const alone = await phone('Ana');
  const june = ['20240601', '20240602'];

  const { ids } = await write(mina, june, { title: ' Soup ' });
  equal(ids.length, 2);
  // No key is sent here: the entry is recognised by its content, after the spaces around the title
  // are cut off. The same words from Jun make an entry of his own.
  deepEqual((await write(mina, june, { title: 'Soup' })).ids, ids);
  notDeepEqual((await write(jun, june, { title: 'Soup' })).ids, ids);

  // The requests are all started here and awaited one by one below, with the name telling which of
  // them was not refused.
  const attempts = {
    'an unconnected writer': write(alone, june),
    'no seal': write(mina, june, { sealId: '' }),
    'an empty text': write(mina, june, { title: ' \n' }),
    'a long text': write(mina, june, { title: 'a'.repeat(KINLOG_TEXT_LIMITS.gold + 1) }),
    'no day': write(mina, []),
    'a day that no calendar has': write(mina, ['20240601', '20240230']),
  };
  for (const [name, attempt] of Object.entries(attempts))
    equal((await attempt).code, 'CF0001', name);
  // The longest text that is allowed; one letter more was refused above.
  equal((await write(mina, june, { title: 'a'.repeat(KINLOG_TEXT_LIMITS.gold) })).code, undefined);
  // Mina's soup, Jun's soup and the long text. The attempt with one good day and one impossible
  // day has left nothing on the good one either.
  equal((await list(mina, { input: { plainDateString: '20240601' } })).count, 3);
});

serverTest('the partner hears of every change, and of a repeated one once', async ({ couple }) => {
  const { mina, jun } = await couple();
  await jun.listen();
  // Takes apart one message, whose `data` carries JSON as text. `words` is undefined for a message
  // without a title, which reaches the app but shows the user nothing to read. `reminder` is
  // undefined when the message brings none.
  const heard = async (event: string) => {
    const { title, body, data } = await jun.heard(event);
    const { date, ...reminder } = JSON.parse(data.triggerNotificationData ?? '{}');
    const { startAt, ...extra } = JSON.parse(data.extra ?? '');
    return {
      words: title && body,
      day: startAt.slice(0, 10),
      reminder: reminder.body,
      extra,
      date,
    };
  };
  const day = (date: string) => `2026-0${date}`;

  const { ids } = await write(mina, ['20260601', '20260602'], { title: 'Picnic' });
  // If this repetition were announced, the third creation heard below would be 'Picnic' again and
  // not 'Rain'.
  await write(mina, ['20260601', '20260602'], { title: 'Picnic' });
  const [id = ''] = ids;
  const first = await heard('CREATE_KINLOG_DIARY');
  equal(first.words, 'Picnic');
  equal(first.extra.id, id);
  equal(first.date, '2026-06-01T00:00:00.000Z');
  match(first.reminder, /Picnic$/);
  const second = await heard('CREATE_KINLOG_DIARY');
  // Each day has a message of its own, but only the first one has words, so two days don't notify
  // twice.
  deepEqual([second.words, second.day], [undefined, day('6-02')]);

  const pin = (isRepresented: boolean, kinlogId = id) =>
    mina.ask(PIN, { input: { id: kinlogId, isRepresented } });
  const heardPin = async () => {
    const { words, extra } = await heard('UPDATE_KINLOG_DIARY');
    return [words, extra.title, extra.isRepresented];
  };
  equal((await pin(true)).data.updateRepresentedSeal.kinlog.isRepresented, true);
  // Changes nothing and must stay silent: the next pin message has to be the one that takes the
  // pin off.
  await pin(true);
  deepEqual(await heardPin(), [undefined, 'Picnic', true]);
  const rival = await write(mina, ['20260601'], { title: 'Rain' });
  match((await heard('CREATE_KINLOG_DIARY')).reminder, /\[Rain\] and 1 more event$/);
  await pin(true, rival.ids[0]);
  // A day has one pinned entry. Pinning 'Rain' takes the pin off 'Picnic', and Jun hears of both,
  // in this order.
  deepEqual(await heardPin(), [undefined, 'Picnic', false]);
  deepEqual(await heardPin(), [undefined, 'Rain', true]);

  const input = { sealId: await sealOf(mina, 13), isWithUs: false, title: 'Picnic!', kinlogId: id };
  // Moving an entry to another day is told in three messages: it leaves 1 June, arrives on 3 June
  // and has new words. The first two are silent, so the user reads of one change.
  await mina.ask(CHANGE, { input: { ...input, plainDateString: '20260603' } });
  const left = await heard('DELETE_KINLOG_DIARY');
  deepEqual([left.words, left.day, left.extra.id], [undefined, day('6-01'), id]);
  // 'Rain' is what remains on 1 June, so the reminder for that day is now about it alone.
  match(left.reminder, /Rain$/);
  const arrived = await heard('CREATE_KINLOG_DIARY');
  deepEqual([arrived.words, arrived.day], [undefined, day('6-03')]);
  equal((await heard('UPDATE_KINLOG_DIARY')).words, 'Picnic!');

  await mina.ask(DELETE, { id });
  const deleted = await heard('DELETE_KINLOG_DIARY');
  // The entry had 3 June to itself, and with it goes the day's reminder.
  deepEqual([deleted.words, deleted.reminder], ['Picnic!', undefined]);
  equal((await jun.ask(`{ kinlog(input: { id: "${id}" }) { id } }`)).data.kinlog, null);
});

serverTest('who is left alone pins, changes and deletes, but writes nothing', async (server) => {
  const { mina, jun } = await server.couple();
  const [kinlogId] = (await write(mina, ['20240601'])).ids;
  // Jun leaves the couple, and Mina keeps the entry that she wrote before.
  await jun.ask('mutation { resetUser }');
  equal((await write(mina, ['20240602'])).code, 'CF0001');

  await mina.ask(PIN, { input: { id: kinlogId, isRepresented: true } });
  const words = { sealId: await sealOf(mina), isWithUs: false, title: 'Soup for one' };
  const input = { ...words, kinlogId, plainDateString: '20240603' };
  // The new day doesn't cost the entry its pin. This also proves that the pinning above, whose
  // answer isn't looked at, was granted.
  equal((await mina.ask(CHANGE, { input })).data.updateKinlogDiary.kinlog.isRepresented, true);
  equal((await mina.ask(DELETE, { id: kinlogId })).code, undefined);
});

serverTest('nobody reaches another couple’s days', async ({ couple, phone }) => {
  const { mina } = await couple();
  const [ana, ben] = [await phone('Ana'), await phone('Ben')];
  // Ana gets a partner of her own. Otherwise she might be refused for being unconnected and not
  // for reaching into another couple.
  await ben.connect(await ana.code());
  const { entries } = await list(mina, { input: { plainDateString: '20240214' } });
  const anniversary = entries[0]?.id ?? '';
  const [entry = ''] = (await write(mina, ['20240601'])).ids;

  const changes = [
    `mutation ($id: ID!) {
      updateRepresentedSeal(input: { id: $id, isRepresented: true }) { kinlog { id } }
    }`,
    DELETE,
  ];
  for (const id of [anniversary, entry]) {
    const read = 'query ($id: ID!) { kinlog(input: { id: $id }) { id } }';
    // Mina can read both ids, so they are valid, and the null for Ana comes from who she is.
    // Reading tells her no more than that there is nothing, while changing is refused.
    equal((await mina.ask(read, { id })).data.kinlog.id, id);
    equal((await ana.ask(read, { id })).data.kinlog, null);
    for (const change of changes) equal((await ana.ask(change, { id })).code, 'CF0001', change);
  }
  equal((await list(ana, { input: { plainDateString: '20240601' } })).count, 0);
});
