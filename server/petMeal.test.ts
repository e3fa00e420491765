/*
 * Checks who may feed the pet and how often, and what the meals bring. Requests are sent at the
 * same moment on purpose, so the daily limit and the pebbles have to hold under simultaneous
 * writes.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';
import { MEAL_DISHES, MEAL_PEBBLES, MEALS_A_DAY } from '../src/rules.ts';
import { type Phone, serverTest } from './testing.ts';

const feed = (phone: Phone) =>
  phone.ask('mutation { feedPetMeal { result rowNumber status { availableFeedPetMealCount } } }');
const status = async (phone: Phone) =>
  (await phone.ask('{ userStatus { isFeedPetMealAvailable availableFeedPetMealCount } }')).data
    .userStatus;
const pebbles = async (phone: Phone) =>
  (await phone.ask('{ couple { pebble } }')).data.couple.pebble;

serverTest('only two feed the pet, a few times a day each', async ({ couple, phone, forward }) => {
  const alone = await phone('Alone');
  deepEqual(await status(alone), { isFeedPetMealAvailable: false, availableFeedPetMealCount: 0 });
  equal((await feed(alone)).code, 'CF0001');

  const { mina, jun } = await couple();
  await jun.listen();
  // Two more meals than allowed are asked for at once. With a limit of 3, the accepted ones would
  // report 2, 1 and 0 left, each once, and the other two nothing. Sorting puts undefined last.
  const fedAtOnce = await Promise.all(Array.from({ length: MEALS_A_DAY + 2 }, () => feed(mina)));
  deepEqual(
    fedAtOnce.map(({ data }) => data.feedPetMeal?.status.availableFeedPetMealCount).sort(),
    [...Array(MEALS_A_DAY).keys(), undefined, undefined],
  );
  // His screens show the new pebbles, too.
  await jun.heard('UPDATE_COUPLE');
  deepEqual(await status(mina), { isFeedPetMealAvailable: false, availableFeedPetMealCount: 0 });
  // The limit is counted per person: Mina's meals take nothing from Jun's.
  equal((await status(jun)).availableFeedPetMealCount, MEALS_A_DAY);
  await forward(24);
  equal((await status(mina)).availableFeedPetMealCount, MEALS_A_DAY);
});

serverTest('each dish is as likely as the others, and pays its pebbles', async (server) => {
  const { mina, jun } = await server.couple();
  const before = await pebbles(mina);
  const served: Record<string, number> = {};
  let won = 0;
  for (let day = 0; day < 30; day++) {
    const meals = await Promise.all(
      [...Array(2 * MEALS_A_DAY).keys()].map((n) => feed(n % 2 ? mina : jun)),
    );
    for (const { data } of meals) {
      const { result, rowNumber } = data.feedPetMeal;
      const dish = `${result} ${rowNumber}`;
      served[dish] = (served[dish] ?? 0) + 1;
      won += MEAL_PEBBLES[result as 'FAIL'];
    }
    // Without a new day the next round would find no meals left.
    await server.forward(24);
  }
  equal((await pebbles(mina)) - before, won);
  // A result with a count of 2 stands for rows 1 and 2. Every dish must have been served at least
  // once, and no unknown one.
  const dishes = Object.entries(MEAL_DISHES).flatMap(([result, count]) =>
    Array.from({ length: count }, (_, index) => `${result} ${index + 1}`),
  );
  deepEqual(Object.keys(served).sort(), dishes.sort());
  // 24 of each are expected; luck alone goes beyond 55 less than once in a million runs.
  ok(Math.max(...Object.values(served)) < 55, JSON.stringify(served));
});
