/*
 * Drives the calendar through GraphQL as the two phones of a couple, `mina` and `jun`, and checks
 * stored dates, pushes, reminders and the pinned entry of a day. `plan` and `between` wrap the
 * create mutation and the range query, so that the tests deal in schedules and counts. The second
 * test is one long story: each step builds on the entries that earlier steps left behind, so its
 * order can't be changed freely.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import { type Phone, serverTest } from './testing.ts';

/**
 * Gives back the code beside the schedules, so one helper serves accepted and refused input.
 * `changes` is spread last and therefore overrides the defaults, as the timezone and title cases
 * need.
 */
const plan = async (phone: Phone, startAts: string[], changes: object = {}) => {
  const input = { sealId: '', timezone: 'Asia/Seoul', title: 'Dentist', startAts, ...changes };
  const { data, code } = await phone.ask(
    `mutation ($input: CreateCalendarsInput!) {
      createCalendars(input: $input) { edges { node { id startAt isRepresented seal { id } } } }
    }`,
    { input },
  );
  // A refused mutation may bring no `createCalendars`; the empty list lets a test still read the
  // code.
  const edges = data.createCalendars?.edges ?? [];
  type Edge = { node: { id: string; startAt: string } };
  return { code, schedules: edges.map(({ node }: Edge) => node) as Edge['node'][] };
};

/**
 * Both ends count as inside, so the same date twice asks for a single day. `cap` limits the edges
 * but not `count`.
 */
const between = async (phone: Phone, first: string, last: string, cap?: number) => {
  const startAt = { greaterThanOrEqualTo: first, lessThanOrEqualTo: last };
  const { data } = await phone.ask(
    `query ($input: CalendarInput!, $first: Int) {
      calendars(input: $input, first: $first) { edges { node { title } } count }
    }`,
    { input: { startAt }, first: cap },
  );
  return data.calendars;
};

serverTest('a schedule lies on its writer’s date, wherever that is', async ({ couple }) => {
  const { mina } = await couple();
  // Each pair is the moment sent and the date expected, kept as midnight UTC. Seoul is nine hours
  // ahead, so 15:00Z on January 9 is already January 10 there. New York is four hours behind in
  // July, so 04:00Z is midnight on July 10; with the winter offset of five it would still be July
  // 9.
  const cases = {
    'Asia/Seoul': ['2024-01-09T15:00:00.000Z', '2024-01-10T00:00:00.000Z'],
    'America/New_York': ['2024-07-10T04:00:00.000Z', '2024-07-10T00:00:00.000Z'],
    UTC: ['2024-03-31T00:00:00.000Z', '2024-03-31T00:00:00.000Z'],
  };
  for (const [timezone, [moment = '', date = '']] of Object.entries(cases)) {
    const { schedules } = await plan(mina, [moment], { timezone });
    equal(schedules[0]?.startAt, date, timezone);
    // The cases share one couple but lie on different dates, so each finds only its own entry.
    equal((await between(mina, date, date)).count, 1, timezone);
  }
  equal((await plan(mina, ['2024-01-09T15:00:00.000Z'], { timezone: 'Mars/Base' })).code, 'CF0001');
  equal((await plan(mina, ['tomorrow'])).code, 'CF0001');
});

serverTest('both plan in one calendar and hear of it once', async ({ couple }) => {
  const { mina, jun } = await couple();
  await jun.listen();
  // The reminder travels as a JSON string inside the push's data; a push without one gives
  // `undefined` here.
  const heard = async (event: string) => {
    const { body, data } = await jun.heard(event);
    return { body, reminder: JSON.parse(data.triggerNotificationData ?? '{}').body };
  };
  const days = ['2026-05-31T15:00:00.000Z', '2026-06-01T15:00:00.000Z'];
  const { schedules } = await plan(mina, days);
  // Planning the same again returns the same entries with the same ids, not doubles.
  deepEqual((await plan(mina, days)).schedules, schedules);
  const [dentist] = schedules;
  const id = dentist?.id ?? '';
  equal((await heard('CREATE_CALENDAR')).body, 'Dentist');
  equal((await heard('CREATE_CALENDAR')).body, undefined);

  // `changes` comes after `id`, so a caller can aim at another entry by passing its own id, as the
  // end of this test does.
  const change = (changes: object) =>
    mina.ask(`mutation ($input: UpdateCalendarsInput!) { updateCalendar(input: $input) { id } }`, {
      input: { id, ...changes },
    });
  // Dentist is pinned before Cake joins its day; the reminder then names Dentist and counts Cake
  // as the one more event.
  await change({ isFirstOrder: true });
  await plan(mina, days.slice(0, 1), { title: 'Cake' });
  match((await heard('CREATE_CALENDAR')).reminder, /\[Dentist\] and 1 more event$/);
  await change({ title: 'Dentist, 9:30' });
  match((await heard('UPDATE_CALENDAR')).reminder, /\[Dentist, 9:30\]/);

  await mina.ask(`mutation { forkCalendar(input: { id: "${id}" }) }`);
  equal((await heard('FORK_CALENDAR')).body, 'Dentist, 9:30');
  await mina.ask(`mutation { deleteCalendar(id: "${id}") { id } }`);
  // With Dentist gone from that day, the reminder ends in Cake alone.
  match((await heard('DELETE_CALENDAR')).reminder, /Cake$/);

  const june = ['2026-06-01T00:00:00.000Z', '2026-06-30T00:00:00.000Z'] as const;
  // Two entries are left in June, Cake on the 1st and the second Dentist on the 2nd. The cap of 1
  // cuts the edges to Cake while the count stays 2.
  deepEqual(await between(jun, ...june, 1), { edges: [{ node: { title: 'Cake' } }], count: 2 });

  // Who is left alone changes and deletes, but plans and nudges no more.
  const [, { id: left = '' } = {}] = schedules;
  await jun.ask('mutation { resetUser }');
  equal((await plan(mina, days, { title: 'Walk' })).code, 'CF0001');
  equal((await mina.ask(`mutation { forkCalendar(input: { id: "${left}" }) }`)).code, 'CF0001');
  equal((await change({ id: left, title: 'No dentist' })).code, undefined);
  equal((await mina.ask(`mutation { deleteCalendar(id: "${left}") { id } }`)).code, undefined);
});

serverTest('a day has one pin, though both set one at the same moment', async ({ couple }) => {
  const { mina, jun } = await couple();
  const day = ['2026-05-31T15:00:00.000Z'];
  const [dentist] = (await plan(mina, day)).schedules;
  const [cake] = (await plan(jun, day, { title: 'Cake' })).schedules;
  // The pins are awaited in turn, so Cake's is the later one, and the expected result depends on
  // that.
  for (const [phone, schedule] of [[mina, dentist] as const, [jun, cake] as const])
    await phone.ask(
      `mutation ($input: UpdateCalendarsInput!) { updateCalendar(input: $input) { id } }`,
      { input: { id: schedule?.id, isFirstOrder: true } },
    );
  // An empty `startAt` sets no bounds, so both entries come back.
  const { data } = await mina.ask(
    '{ calendars(input: { startAt: {} }) { edges { node { title isRepresented } } } }',
  );
  deepEqual(data.calendars.edges, [
    { node: { title: 'Dentist', isRepresented: false } },
    { node: { title: 'Cake', isRepresented: true } },
  ]);
});
