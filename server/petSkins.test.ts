/*
 * Covers outfits from the draw to the picture: the odds, the price, who owns and wears what, and
 * when a wardrobe is on sale. Apart from the odds, which are tested on the picking function alone,
 * everything goes through the server as a phone would. The pebbles are set before any phone signs
 * up, since only new couples get them. Two partners bring that amount each, so a couple starts
 * with twice as much.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';
import { test } from 'node:test';
import { OUTFIT_PRICE } from '../src/rules.ts';
import type { Couple } from './domains/caller.ts';
import { pickOutfit } from './domains/petSkins.ts';
import { outfitsFor } from './domains/wardrobes.ts';
import { type Phone, post, type Server, serverTest } from './testing.ts';

type Item = { hasOwned: boolean; item: { id: string; tier: string } };
type Wardrobe = {
  id: string;
  eventType: string;
  saleEndAt: string | null;
  pebbleCost: number;
  hasAllSkins: boolean;
  items: Item[];
};
type Owned = {
  id: string;
  isActive: boolean;
  isNew: boolean;
  item: { id: string; spriteDetailStatus: { status2: { source: string; width: number } } };
};

const wardrobesOf = async (phone: Phone): Promise<Wardrobe[]> => {
  const { data } = await phone.ask(`{
    petSkinBundles { edges { node {
      id title description thumbnailImgUrl eventType saleEndAt pebbleCost originalPebbleCost
      hasAllSkins spriteDetailStatus { status1 { source } }
      items { hasOwned item { id tier title description thumbnailImgUrl } }
    } } }
  }`);
  return data.petSkinBundles.edges.map(({ node }: { node: Wardrobe }) => node);
};

const alwaysSold = async (phone: Phone) =>
  (await wardrobesOf(phone)).find(({ eventType }) => eventType === 'NORMAL') as Wardrobe;

const draw = async (phone: Phone, { id }: Wardrobe) => {
  const { data, code } = await phone.ask(
    `mutation ($id: ID!) {
      drawPetSkin(petSkinBundleId: $id) { hasAllSkins couple { pebble } item { id tier } }
    }`,
    { id },
  );
  // A refused draw has null here, and spreading null adds nothing, so only the code remains.
  return { code, ...data.drawPetSkin };
};

/**
 * The list comes newest first, and several tests rely on that to tell which outfit was drawn when.
 */
const ownedBy = async (phone: Phone, tier?: string): Promise<Owned[]> => {
  const { data } = await phone.ask(
    `query ($input: CouplePetSkinsInput!) { couplePetSkins(input: $input) { edges { node {
      id isActive isNew item { id spriteDetailStatus { status2 { source width } } }
    } } } }`,
    { input: tier ? { tier } : {} },
  );
  return data.couplePetSkins.edges.map(({ node }: { node: Owned }) => node);
};

/**
 * Takes the id of the owned outfit, not that of the item in the wardrobe. The result is the error
 * code, so undefined means that it worked.
 */
const wear = async (phone: Phone, id?: string) =>
  (
    await phone.ask(
      `mutation ($input: WearCouplePetSkinInput!) {
        wearCouplePetSkin(input: $input) { couplePetSkin { id isActive } }
      }`,
      { input: { id } },
    )
  ).code;

const wornBy = async (phone: Phone): Promise<string | undefined> =>
  (await phone.ask('{ couple { activePet { pet { activeCouplePetSkin { item { id } } } } } }')).data
    .couple.activePet.pet.activeCouplePetSkin?.item.id;

const hasNews = async (phone: Phone) =>
  (await phone.ask('{ userStatus { isNewPetSkin } }')).data.userStatus.isNewPetSkin;

const give = ({ url }: Server, newCouplePebbles: number) =>
  post(`${url}/test/settings`, { newCouplePebbles });

test('a tier keeps its odds while something of it is missing', () => {
  const outfits = outfitsFor({ locale: 'en' } as Couple).slice(0, 4);
  const drawn = (missing: typeof outfits, lots: number) =>
    Array.from({ length: lots }, (_, lot) => {
      // The first throw settles the tier and the second the outfit within it. The second is fixed
      // at 0, because only the tier is looked at.
      const throws = [lot, 0];
      return pickOutfit(missing, (count: number) => Math.min(throws.shift() ?? 0, count)).tier;
    }).join('');
  // The four outfits are two of B, one of A and one of S, with 6, 3 and 1 lots. Lots 0 to 5 give
  // B, 6 to 8 give A, and 9 gives S.
  equal(drawn(outfits, 10), 'BBBBBBAAAS');
  // One B is gone, yet the other keeps all six lots. Only when both are gone does the tier drop
  // out, which leaves 3 + 1 = 4 lots.
  equal(drawn(outfits.slice(1), 10), 'BBBBBBAAAS');
  equal(drawn(outfits.slice(2), 4), 'AAAS');
  equal(drawn(outfits.slice(3), 1), 'S');
});

serverTest('draws empty a wardrobe, and nobody pays for nothing', async (server) => {
  await give(server, 4 * OUTFIT_PRICE);
  const { mina, jun } = await server.couple();
  await jun.listen();
  const wardrobe = await alwaysSold(mina);
  const drawn = [];
  for (const missing of [3, 2, 1, 0]) {
    // The two start with eight times the price. The first draw leaves three outfits missing and 4
    // + 3 = 7 prices, the last one leaves 4.
    const left = (4 + missing) * OUTFIT_PRICE;
    const { couple, hasAllSkins, item } = await draw(mina, wardrobe);
    deepEqual([couple.pebble, hasAllSkins], [left, missing === 0]);
    // Every draw by Mina reaches Jun with a title, and with the pebbles as a string.
    const { data, title } = await jun.heard('DRAW_PET_SKIN');
    deepEqual([data.currentPebble, data.tier, data.bundleId], [`${left}`, item.tier, wardrobe.id]);
    ok(title);
    drawn.push(item.id);
  }
  deepEqual(drawn.toSorted(), wardrobe.items.map(({ item }) => item.id).toSorted());
  // Four prices are still left, so this refusal is due to the empty wardrobe and not to the
  // pebbles.
  equal((await draw(mina, wardrobe)).code, 'SP0004');
  equal((await alwaysSold(jun)).hasAllSkins, true);

  const owned = await ownedBy(jun);
  deepEqual(
    owned.map(({ item }) => item.id),
    drawn.toReversed(),
  );
  equal((await ownedBy(jun, 'B')).length, 2);
  deepEqual([await hasNews(mina), await hasNews(jun)], [true, true]);
  // The news is kept for each person: his look at the outfits doesn't clear hers.
  await jun.ask('mutation { checkCouplePetSkin }');
  deepEqual([await hasNews(mina), await hasNews(jun)], [true, false]);
  // Her news is still on at this point, yet no outfit in her list is marked as new.
  ok((await ownedBy(mina)).every(({ isNew }) => !isNew));
});

serverTest('whoever has too few pebbles gets no outfit', async (server) => {
  // She is alone, so there is just one share, a single pebble short of the price.
  await give(server, OUTFIT_PRICE - 1);
  const mina = await server.phone('Mina');
  equal((await draw(mina, await alwaysSold(mina))).code, 'SP0001');
  deepEqual([await ownedBy(mina), await hasNews(mina)], [[], false]);
});

serverTest('the pet wears one outfit at a time, and the partner hears of it', async (server) => {
  await give(server, 2 * OUTFIT_PRICE);
  const { mina, jun } = await server.couple();
  const stranger = await server.phone('Ada');
  await jun.listen();
  const wardrobe = await alwaysSold(mina);
  await draw(mina, wardrobe);
  await draw(mina, wardrobe);
  const [second, first] = await ownedBy(mina);
  // The second outfit is put on twice in a row. That is no error, and the partner gets a message
  // again, but without a title.
  for (const outfit of [first, second, second]) {
    equal(await wear(mina, outfit?.id), undefined);
    equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
    equal(await wornBy(jun), outfit?.item.id);
  }
  equal(await wear(stranger, first?.id), 'CF0001');
  // Jun does own this outfit, but the id is that of its item, so it is refused just like a
  // stranger's request.
  equal(await wear(jun, second?.item.id), 'CF0001');
  equal((await ownedBy(jun)).filter(({ isActive }) => isActive).length, 1);
  // Either partner can undress the pet, whoever dressed it.
  await jun.ask('mutation { takeOffCouplePetSkin { success } }');
  equal(await wornBy(mina), undefined);
});

serverTest('outfits come along to a partner', async (server) => {
  await give(server, 2 * OUTFIT_PRICE);
  const [mina, jun] = [await server.phone('Mina'), await server.phone('Jun')];
  const wardrobe = await alwaysSold(mina);
  // The draws run one after the other, so hers[1] is the later one and comes first in her list.
  const hers = [(await draw(mina, wardrobe)).item.id, (await draw(mina, wardrobe)).item.id];
  const his = (await draw(jun, wardrobe)).item.id;
  await wear(mina, (await ownedBy(mina))[0]?.id);
  await wear(jun, (await ownedBy(jun))[0]?.id);
  await jun.connect(await mina.code());
  const together = (await ownedBy(jun)).map(({ item }) => item.id);
  // His draw may match one of hers. If she has a and b and he has b, the two own a and b, not
  // three outfits.
  deepEqual(together.toSorted(), [...new Set([...hers, his])].toSorted());
  // Both pets were dressed. The outfit that stays on is hers, whose code was used.
  equal(await wornBy(jun), hers[1]);
});

serverTest('a limited wardrobe closes at the end of its month', async (server) => {
  await give(server, 2 * OUTFIT_PRICE);
  const mina = await server.phone('Mina');
  // Moves on week by week until a limited wardrobe is on sale, or until none is. Steps shorter
  // than a month keep it from jumping over a whole one.
  const toMonth = async (isSold: boolean) => {
    for (;;) {
      const limited = (await wardrobesOf(mina)).find(({ eventType }) => eventType === 'LIMITED');
      if (Boolean(limited) === isSold) return limited;
      await server.forward(24 * 7);
    }
  };
  const limited = (await toMonth(true)) as Wardrobe;
  const { item } = await draw(mina, limited);
  await toMonth(false);
  // One price is left from the two, so the draw fails because the sale is over. The outfit she
  // already has can still be worn.
  const { code } = await draw(mina, limited);
  equal(code, 'CF0001');
  const [owned] = await ownedBy(mina);
  equal(owned?.item.id, item.id);
  equal(await wear(mina, owned?.id), undefined);
});

serverTest('an outfit is drawn for the pet that the couple has', async (server) => {
  await give(server, OUTFIT_PRICE);
  const mina = await server.phone('Mina');
  await draw(mina, await alwaysSold(mina));
  const [owned] = await ownedBy(mina);
  const { source, width } = owned?.item.spriteDetailStatus.status2 ?? { source: '', width: 0 };
  const [first, second] = await Promise.all(
    [source, source].map(async (address) => {
      const response = await fetch(address);
      equal(response.headers.get('content-type'), 'image/png');
      return Buffer.from(await response.arrayBuffer());
    }),
  );
  // In a PNG the width is a big-endian number at byte 16, after the signature and the length and
  // name of the first chunk.
  equal(first?.readUInt32BE(16), width);
  ok(first && second?.equals(first));

  const { search } = new URL(source);
  for (const [name, value] of [
    ['outfit', '../pets/CE0'],
    ['pet', 'CE1'],
    ['mood', 'status1'],
    ['s', ''],
  ] as const) {
    // Each case starts from a fresh copy of the working address and changes one parameter, so the
    // 404 can only come from that one.
    const asked = new URLSearchParams(search);
    asked.set(name, value);
    equal((await fetch(`${server.url}/outfits/sheet?${asked}`)).status, 404, value);
  }
});
