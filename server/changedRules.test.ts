/*
 * Raises numbers in the rules by one while they load, then checks that the server charges, pays
 * and limits by the raised values. A domain that kept its own copy of a number would be off by one
 * and fail. The hook has to be registered before the rules or the server are loaded, which fixes
 * the order of the steps at the top.
 */
import { equal, ok } from 'node:assert/strict';
import { registerHooks } from 'node:module';

// All numbers are other ones here, so that a domain with a number of its own is found.
registerHooks({
  // Sees modules as they load and hands back the others untouched.
  load(url, context, next) {
    const loaded = next(url, context);
    if (!url.endsWith('/src/rules.ts')) return loaded;
    // Only a whole number right after `= ` or `: ` is raised, and zero stays zero. So `= 30`
    // becomes `= 31`, while `= 24 * 60` becomes `= 25 * 60`.
    const source = String(loaded.source).replace(/(?<=[=:] )[1-9]\d*/g, (one) => `${+one + 1}`);
    return { ...loaded, source };
  },
});
/**
 * Static imports would run before the hook is registered and leave the unchanged rules in the
 * module cache, hence `await import` here.
 */
const rules = await import('../src/rules.ts');
const { post, serverTest } = await import('./testing.ts');

serverTest('the server charges and pays what the rules say', async ({ url, couple }) => {
  // Has to be posted before `couple()`, as it applies to new couples.
  await post(`${url}/test/settings`, { newCouplePebbles: 500 });
  const { mina, jun } = await couple();
  await Promise.all([mina.answer('One'), jun.answer('Two')]);
  await mina.ask('mutation { checkPetEvolve }');
  const { data } = await mina.ask(`{
    objetThemes { edges { node { items { id position } } } }
    petSkinBundles { edges { node { id eventType } } }
  }`);
  const floor = data.objetThemes.edges[0].node.items.find(
    ({ position }: { position: string }) => position === 'FLOOR',
  );
  const { node: outfits } = data.petSkinBundles.edges.find(
    ({ node }: { node: { eventType: string } }) => node.eventType === 'NORMAL',
  );

  // Each mutation is followed by the balance changes it may cause, with prices negative. A meal
  // may pay one of several amounts. The pet is named before it is renamed, since the two have
  // separate prices.
  const changes: [string, ...number[]][] = [
    ['getWelcomePebble { id }', rules.WELCOME_PEBBLES],
    ['getDailyAttendReward(isBonus: false) { id }', rules.DAILY_PEBBLES],
    ['getAdReward { id }', rules.AD_PEBBLES],
    ['feedPetMeal { result }', ...Object.values(rules.MEAL_PEBBLES)],
    ['writeMemo(input: { text: "Hi" }) { memo { id } }', -rules.MEMO_PRICE],
    ['drawDiary { diary { id } }', -rules.DRAW_DIARY_PRICE],
    ['namingPet(input: { petName: "Momo" }) { couple { id } }', -rules.PET_NAME_PRICE],
    ['renamingPet(input: { petName: "Mimi" }) { couple { id } }', -rules.PET_RENAME_PRICE],
    [
      `purchaseObjetItem(objetItemId: "${floor.id}") { couple { id } }`,
      -rules.FURNITURE_PRICES.floor,
    ],
    [`drawPetSkin(petSkinBundleId: "${outfits.id}") { couple { id } }`, -rules.OUTFIT_PRICE],
  ];
  const balance = async () => (await mina.ask('{ couple { pebble } }')).data.couple.pebble;
  // Runs one at a time, so that the difference belongs to a single mutation: from 500 to 490 is
  // -10, which must be among the amounts.
  for (const [mutation, ...amounts] of changes) {
    const before = await balance();
    equal((await mina.ask(`mutation { ${mutation} }`)).code, undefined, mutation);
    const change = (await balance()) - before;
    ok(amounts.includes(change), `${mutation}: ${change}`);
  }

  const limits: [number, (text: string) => string][] = [
    [rules.NICKNAME_MAX_LENGTH, (text) => `updateUser(input: { nickname: "${text}" }) { id }`],
    [
      rules.PET_NAME_LIMIT,
      (text) => `renamingPet(input: { petName: "${text}" }) { couple { id } }`,
    ],
    [
      rules.MEMO_MAX_CHARACTER_COUNT,
      (text) => `writeMemo(input: { text: "${text}" }) { memo { id } }`,
    ],
  ];
  // Tries both sides of each limit: with 11, 12 letters are refused and 11 pass. A domain still
  // holding the 10 from before the change would refuse the 11.
  for (const [limit, write] of limits) {
    for (const [length, code] of [
      [limit + 1, 'CF0001'],
      [limit, undefined],
    ] as const)
      equal((await mina.ask(`mutation { ${write('a'.repeat(length))} }`)).code, code, write('…'));
  }
});
