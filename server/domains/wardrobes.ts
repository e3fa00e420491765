import { OUTFIT_PRICE } from '../../src/rules.ts';
import {
  limitedWardrobes,
  type Tier,
  tiers,
  type WardrobeName,
  wardrobeTexts,
} from '../content/wardrobes.ts';
import { recordId } from '../frame/ids.ts';
import { once } from '../frame/once.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Routes, Visit } from '../frame/routes.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';
import { spritesIn } from './outfitSheets.ts';
import { spriteOf, stillPicture } from './pictures.ts';
import { endOfSale, isOnSale } from './sales.ts';

/** What the shop offers the pet to wear, as a couple sees it. */

export type Wardrobe = { id: WardrobeName; couple: Couple };
export type Outfit = {
  id: string;
  tier: Tier;
  title: string;
  description: string;
  couple: Couple;
};

const textsOf = ({ id, couple }: Wardrobe) => wardrobeTexts[couple.locale][id];

const wardrobesFor = (couple: Couple): Wardrobe[] =>
  Object.keys(wardrobeTexts.en).map((id) => ({ id: id as WardrobeName, couple }));

export const outfitsIn = (wardrobe: Wardrobe): Outfit[] =>
  Object.entries<string[]>(textsOf(wardrobe).outfits).map(
    ([id, [title = '', description = '']], i) => ({
      id,
      tier: tiers[i] ?? 'B',
      title,
      description,
      couple: wardrobe.couple,
    }),
  );

export const outfitsFor = (couple: Couple) => wardrobesFor(couple).flatMap(outfitsIn);

export const findWardrobe = (couple: Couple, id: string) => {
  const name = recordId('PetSkinBundleNode', id);
  const wardrobe = wardrobesFor(couple).find((one) => one.id === name);
  if (!wardrobe) throw new Refusal('There is no such wardrobe.');
  return wardrobe;
};

export const priceOf = ({ id }: Wardrobe) => limitedWardrobes[id]?.price ?? OUTFIT_PRICE;

const readOwned = (context: Context) => {
  const owned = context.database.all<{ outfit: string }>`
    SELECT outfit FROM coupleOutfits WHERE coupleId = ${coupleOf(context).id}`;
  return new Set(owned.map(({ outfit }) => outfit));
};

const ownsOutfit = (context: Context, outfit: string) => once(context, readOwned).has(outfit);

export const missingOutfits = (context: Context, wardrobe: Wardrobe) =>
  outfitsIn(wardrobe).filter(({ id }) => !ownsOutfit(context, id));

/** The website's page about outfits speaks each visitor's language. */
const openTutorial = ({ response }: Visit) => {
  response.writeHead(302, { location: '/website.html#pet-skin-tutorial' }).end();
};

export const routes: Routes = {
  'GET /petskin': openTutorial,
  'GET /petskin/ja': openTutorial,
};

export const resolvers = {
  Query: {
    petSkinBundles: (_, _args, context) =>
      connection(
        wardrobesFor(coupleOf(context)).filter(({ id }) =>
          isOnSale(limitedWardrobes[id], context.now),
        ),
      ),
    petSkinBundle: (_, { id }: { id: string }, context) => findWardrobe(coupleOf(context), id),
  },

  PetSkinBundleNode: {
    title: (wardrobe: Wardrobe) => textsOf(wardrobe).title,
    description: (wardrobe: Wardrobe) => textsOf(wardrobe).description,
    thumbnailImgUrl: ({ id }: Wardrobe, _, context) => stillPicture(context, `shop/${id}Thumbnail`),
    eventType: ({ id }: Wardrobe) => (limitedWardrobes[id] ? 'LIMITED' : 'NORMAL'),
    saleEndAt: ({ id }: Wardrobe, _, { now }) =>
      endOfSale(limitedWardrobes[id], now)?.toISOString(),
    pebbleCost: priceOf,
    originalPebbleCost: () => OUTFIT_PRICE,
    hasAllSkins: (wardrobe: Wardrobe, _, context) => !missingOutfits(context, wardrobe).length,
    spriteDetailStatus: ({ id }: Wardrobe, _, context) => ({
      status1: spriteOf(context, `shop/${id}Bundle`),
    }),
    items: (wardrobe: Wardrobe, _, context) =>
      outfitsIn(wardrobe).map((item) => ({
        hasOwned: ownsOutfit(context, item.id),
        item,
      })),
  },

  PetSkinNode: {
    spriteDetailStatus: ({ id, couple }: Outfit, _, context) => spritesIn(context, id, couple),
    thumbnailImgUrl: ({ id }: Outfit, _, context) => stillPicture(context, `shop/${id}`),
  },
} satisfies Resolvers;
