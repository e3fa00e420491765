import { deepEqual, equal } from 'node:assert/strict';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { FURNITURE_PRICES } from '../src/rules.ts';
import { firstFurniture } from './content/themes.ts';
import type { Couple } from './domains/caller.ts';
import { tables as firstTables } from './domains/firstTables.ts';
import { tables } from './domains/furnishing.ts';
import { endOfSale } from './domains/sales.ts';
import { priceFor } from './domains/themes.ts';
import { openDatabase } from './frame/database.ts';
import { type Phone, post, serverTest } from './testing.ts';

type Objet = { id: string; position: string; hasOwned: boolean; image: { __typename: string } };
type Theme = { id: string; title: string; eventType: string; availableTo: string; items: Objet[] };

const themesOf = async (phone: Phone): Promise<Theme[]> => {
  const { data } = await phone.ask(`{
    objetThemes { edges { node {
      id title eventType availableTo imageUrl thumbnailUrl description
      items { id position hasOwned title description image { __typename } }
    } } }
  }`);
  return data.objetThemes.edges.map(({ node }: { node: Theme }) => node);
};
const firstHome = async (phone: Phone) => (await themesOf(phone))[0] as Theme;
const pieceAt = ({ items }: Theme, position: string) =>
  items.find((objet) => objet.position === position) as Objet;

const priceOf = ({ position }: Objet) => {
  const place = position.toLowerCase().replace(/_(.)/g, (_, letter) => letter.toUpperCase());
  return FURNITURE_PRICES[place as keyof typeof FURNITURE_PRICES];
};

/** The balance afterwards, or the code of the refusal. */
const buy = async (phone: Phone, { id }: Objet): Promise<number | string> => {
  const { data, code } = await phone.ask(
    `mutation ($id: ID!) {
      purchaseObjetItem(objetItemId: $id) { couple { pebble } objetItem { hasOwned } }
    }`,
    { id },
  );
  return code ?? data.purchaseObjetItem.couple.pebble;
};

const place = async (phone: Phone, { id, position }: Objet) => {
  const { data, code } = await phone.ask(
    `mutation ($input: EquipCoupleObjetItemInput!) {
      equipCoupleObjetItem(input: $input) { coupleObjetItem { isActive } }
    }`,
    { input: { id, position } },
  );
  return code ?? data.equipCoupleObjetItem.coupleObjetItem.isActive;
};

/** Whether the phone has something to look at, and in which places of the room. */
const marksOf = async (phone: Phone) => {
  const { data } = await phone.ask(`{
    userStatus { isNewObjetItem } activeObjetItemsByPosition { position hasNewItems }
  }`);
  type Entry = { position: string; hasNewItems: boolean };
  const fresh = data.activeObjetItemsByPosition.filter((entry: Entry) => entry.hasNewItems);
  return [data.userStatus.isNewObjetItem, ...fresh.map((entry: Entry) => entry.position)];
};

const give = (url: string, newCouplePebbles: number) =>
  post(`${url}/test/settings`, { newCouplePebbles });

serverTest('whoever owns a whole theme gets its gift', async ({ url, couple }) => {
  await give(url, 500);
  const { mina, jun } = await couple();
  await jun.listen();
  const theme = await firstHome(mina);
  const gift = theme.items.at(-1) as Objet;
  const missing = theme.items.filter((objet) => !objet.hasOwned && objet !== gift);
  const left = missing.reduce((pebbles, objet) => pebbles - priceOf(objet), 1000);
  deepEqual(
    [gift.position, gift.image.__typename],
    ['SPECIAL', 'ObjetItemSpecialDisabledImageSubset'],
  );
  equal(await buy(mina, gift), 'CF0001');
  for (const objet of missing) await buy(mina, objet);
  equal((await jun.heard('PURCHASE_OBJET_ITEM')).data.themeId, theme.id);
  equal(
    (await firstHome(jun)).items.at(-1)?.image.__typename,
    'ObjetItemSpecialPurchasableImageSubset',
  );
  equal(await buy(mina, gift), left);
  const { data } = await jun.heard('PURCHASE_SPECIAL_OBJET_ITEM');
  deepEqual([data.position, data.currentPebble], ['SPECIAL', `${left}`]);

  equal(await place(mina, gift), true);
  await jun.heard('UPDATE_COUPLE');
  const room = await jun.ask(
    '{ couple { activeObjetItem { floor { id } special { id image { __typename } } } } }',
  );
  deepEqual(room.data.couple.activeObjetItem, {
    floor: null,
    special: { id: gift.id, image: { __typename: 'ObjetItemSpecialPurchasedImageSubset' } },
  });
});

serverTest('a piece is paid for once', async ({ url, couple, forward }) => {
  await give(url, FURNITURE_PRICES.floor);
  const { mina, jun } = await couple();
  const theme = await firstHome(mina);
  const floor = pieceAt(theme, 'FLOOR');
  const results = await Promise.all([mina, jun].map((phone) => buy(phone, floor)));
  const left = FURNITURE_PRICES.floor;
  deepEqual(results.toSorted(), [left, 'SP0003']);
  // The buyer's phone has lost the confirmation and asks again.
  const buyer = results[0] === left ? mina : jun;
  equal(await buy(buyer, floor), left);
  await forward(1);
  equal(await buy(buyer, floor), 'SP0003');

  equal(await buy(mina, pieceAt(theme, 'LEFT_BACK_BIG')), left - FURNITURE_PRICES.leftBackBig);
  equal(await buy(mina, pieceAt(theme, 'RIGHT_FRONT_SMALL')), 'SP0001');
});

serverTest('furniture stands where it belongs', async ({ url, couple }) => {
  await give(url, FURNITURE_PRICES.floor);
  const { mina, jun } = await couple();
  const theme = await firstHome(mina);
  const [wallPaper, floor] = [pieceAt(theme, 'WALL_PAPER'), pieceAt(theme, 'FLOOR')];
  equal(await place(mina, floor), 'CF0001');
  equal(await place(mina, { ...wallPaper, position: 'FLOOR' }), 'CF0001');

  const empty = 'mutation { unequipCoupleObjetItem(input: { position: WALL_PAPER }) { success } }';
  for (const phone of [mina, jun]) equal((await phone.ask(empty)).code, undefined);
  const look = '{ couple { activeObjetItem { wallPaper { id } carpet { id } } } }';
  const { data } = await jun.ask(look);
  deepEqual(data.couple.activeObjetItem, {
    wallPaper: null,
    carpet: { id: pieceAt(theme, 'CARPET').id },
  });
  equal(await place(jun, wallPaper), true);

  deepEqual(await marksOf(jun), [false]);
  await buy(mina, floor);
  for (const phone of [mina, jun]) deepEqual(await marksOf(phone), [true, 'FLOOR']);
  await mina.ask('mutation { checkCoupleObject }');
  deepEqual([await marksOf(mina), await marksOf(jun)], [[false], [true]]);
});

serverTest('whoever connects brings furniture along', async ({ url, phone }) => {
  await give(url, FURNITURE_PRICES.floor);
  const [mina, jun] = await Promise.all([phone('Mina'), phone('Jun')]);
  const theme = await firstHome(jun);
  await buy(jun, pieceAt(theme, 'FLOOR'));
  await jun.connect(await mina.code());
  const { items } = await firstHome(mina);
  equal(items.filter(({ hasOwned }) => hasOwned).length, 7);
  deepEqual(await marksOf(mina), [true, 'FLOOR']);
  equal(await place(mina, pieceAt(theme, 'FLOOR')), true);
});

serverTest('nothing is sold after the end of its sale', async ({ url, phone, forward }) => {
  await give(url, 500);
  const mina = await phone('Mina');
  const limited = (await themesOf(mina)).find(({ eventType }) => eventType !== 'NORMAL') as Theme;
  const [first, second] = limited.items as [Objet, Objet];
  equal(await buy(mina, first), 500 - priceOf(first));
  await forward((Date.parse(limited.availableTo) - Date.now()) / 3_600_000 + 1);
  equal(await buy(mina, second), 'CF0001');
  equal(
    (await themesOf(mina)).some(({ id }) => id === limited.id),
    false,
  );
  const { data } = await mina.ask(
    `query ($id: ID!) {
      objetTheme(id: $id) { availableTo }
      objetItems(input: { hasOwned: false, position: FLOOR }) { edges { node { id } } }
    }`,
    { id: limited.id },
  );
  equal(data.objetTheme.availableTo, limited.availableTo);
  equal(JSON.stringify(data.objetItems).includes(second.id), false);
  equal(await place(mina, first), true);
});

test('gold pays for one of the limited themes alone', () => {
  const now = new Date('2026-12-23T12:00:00.000Z');
  const prices = [
    ['sea', '2026-12-24T00:00:00.000Z', 0],
    ['sea', '2026-12-23T00:00:00.000Z', FURNITURE_PRICES.floor],
    ['sea', null, FURNITURE_PRICES.floor],
    ['tram', '2026-12-24T00:00:00.000Z', FURNITURE_PRICES.floor],
  ] as const;
  for (const [theme, premiumDeadline, price] of prices) {
    const couple = { premiumDeadline } as Couple;
    equal(priceFor({ id: '', theme, place: 'floor', couple }, now), price);
  }
});

test('a limited sale fills every other month', () => {
  const ends = [
    [true, '2026-12-31T23:59:59.999Z', '2026-12-31T23:59:59.999Z'],
    [true, '2027-01-01T00:00:00.000Z', '2026-12-31T23:59:59.999Z'],
    [false, '2026-12-23T12:00:00.000Z', '2026-11-30T23:59:59.999Z'],
    [false, '2027-01-01T00:00:00.000Z', '2027-01-31T23:59:59.999Z'],
  ] as const;
  for (const [isSoldInEvenMonths, now, end] of ends)
    equal(endOfSale({ isSoldInEvenMonths }, new Date(now))?.toISOString(), end);
});

test('couples of earlier days own what stands in their room', async (context) => {
  const folder = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(folder, { recursive: true }));
  const path = join(folder, 'pairlo.sqlite');
  const before = openDatabase(path, [firstTables]);
  before.insert`
    INSERT INTO couples (createdAt, uniqueCode, locale, startDate, petKind)
    VALUES ('2026-01-01', 'ABCDEFGH', 'en', '20260101', 'CA')`;
  before.close();
  const after = openDatabase(path, [firstTables, tables]);
  const owned = after.all<{ place: string }>`SELECT place FROM coupleObjets WHERE isActive`;
  after.close();
  deepEqual(owned.map(({ place: name }) => name).toSorted(), [...firstFurniture].toSorted());
});
