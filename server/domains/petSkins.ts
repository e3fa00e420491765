/*
 * Sells a couple random outfits for pebbles, lets the pet wear one of them at a time and tells
 * each partner what is new. A drawn outfit is stored by its id alone, and `withOutfits` joins it
 * to its description whenever it is returned. Newness is kept twice: `isNew` on the row is shared
 * by the couple, while `outfitChecks` remembers for each user the last row seen.
 * `checkCouplePetSkin` updates both.
 */
import { randomInt } from 'node:crypto';
import { OUTFIT_ODDS } from '../../src/rules.ts';
import { limitedWardrobes, type Tier } from '../content/wardrobes.ts';
import type { Tables } from '../frame/database.ts';
import type { Move } from '../frame/domain.ts';
import { recordId } from '../frame/ids.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf, findCouple, type User } from './caller.ts';
import { recordHistory } from './histories.ts';
import { spendPebbles } from './purse.ts';
import { pushToPartner, refreshPartner } from './pushes.ts';
import { isOnSale } from './sales.ts';
import { findWardrobe, missingOutfits, type Outfit, outfitsFor, priceOf } from './wardrobes.ts';

/**
 * AUTOINCREMENT never reuses an id, so a higher id is always a later outfit, which the comparison
 * with `lastOutfitId` relies on. The partial index `oneOutfitWorn` lets a couple have at most one
 * active row.
 */
export const tables: Tables = {
  'petSkins-1': `
  CREATE TABLE coupleOutfits (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    outfit TEXT NOT NULL,
    isNew INTEGER NOT NULL DEFAULT 1,
    isActive INTEGER NOT NULL DEFAULT 0,
    UNIQUE (coupleId, outfit)
  ) STRICT;
  CREATE UNIQUE INDEX oneOutfitWorn ON coupleOutfits (coupleId) WHERE isActive;

  CREATE TABLE outfitChecks (
    coupleId INTEGER NOT NULL,
    userId INTEGER NOT NULL,
    lastOutfitId INTEGER NOT NULL,
    PRIMARY KEY (coupleId, userId),
    FOREIGN KEY (coupleId, userId) REFERENCES members ON DELETE CASCADE
  ) STRICT`,
};

type Owned = { id: number; outfit: string; isNew: number; isActive: number };

/**
 * Keeps the order of the rows. The cast relies on each stored id being among `outfitsFor(couple)`;
 * for any other, `item` would be undefined.
 */
const withOutfits = (couple: Couple, owned: Owned[]) => {
  const outfits = new Map(outfitsFor(couple).map((outfit) => [outfit.id, outfit]));
  return owned.map((one) => ({ ...one, item: outfits.get(one.outfit) as Outfit }));
};

/** The tier by its odds, among those of which something is missing; within it, all are alike. */
export const pickOutfit = (missing: Outfit[], random = randomInt): Outfit => {
  // Tiers with nothing missing drop out, and their odds fall to the rest in proportion. If the
  // odds were 70, 25 and 5 and the second tier were complete, the third would have 5 chances in
  // 75.
  const open = Object.entries(OUTFIT_ODDS).filter(([tier]) =>
    missing.some((one) => one.tier === tier),
  );
  // One entry for each unit of the odds, so these must be whole numbers.
  const lots = open.flatMap(([tier, count]) => Array<Tier>(count).fill(tier as Tier));
  // `missing` must not be empty, as `randomInt(0)` throws; `drawPetSkin` refuses that case
  // beforehand.
  const tier = lots[random(lots.length)];
  const outfits = missing.filter((outfit) => outfit.tier === tier);
  return outfits[random(outfits.length)] as Outfit;
};

const undress = ({ database }: Context, { id }: Couple) =>
  database.change`UPDATE coupleOutfits SET isActive = 0 WHERE coupleId = ${id} AND isActive`;

/** All outfits are new there. The pet keeps on what it wears. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  // Only the outfit is copied, so `isNew` and `isActive` take their defaults, 1 and 0, and no
  // second active row can arise. Outfits already owned there are skipped, and the order by id
  // keeps the sequence in which they were acquired.
  database.insert`
    INSERT OR IGNORE INTO coupleOutfits (coupleId, outfit)
    SELECT ${to}, outfit FROM coupleOutfits WHERE coupleId = ${from} ORDER BY id`;
};

export const resolvers = {
  Query: {
    couplePetSkins(_, { input }: Input<{ tier?: Tier | null }>, context) {
      const couple = coupleOf(context);
      const owned = context.database.all<Owned>`
        SELECT * FROM coupleOutfits WHERE coupleId = ${couple.id} ORDER BY id DESC`;
      const { tier } = input;
      // Filtered after the join, since the table holds no tier. A null or absent tier lets
      // everything through.
      return connection(
        withOutfits(couple, owned).filter(({ item }) => !tier || item.tier === tier),
      );
    },
  },

  Mutation: {
    drawPetSkin(_, { petSkinBundleId }: { petSkinBundleId: string }, context) {
      const couple = coupleOf(context);
      const wardrobe = findWardrobe(couple, petSkinBundleId);
      const missing = missingOutfits(context, wardrobe);
      if (!missing.length) throw new Refusal('You own all of these outfits.', 'SP0004');
      if (!isOnSale(limitedWardrobes[wardrobe.id], context.now))
        throw new Refusal('This sale has ended.');
      // Payment follows the refusals, so a complete wardrobe or an ended sale costs nothing.
      const charged = spendPebbles(context, couple, priceOf(wardrobe));
      const item = pickOutfit(missing);
      context.database.insert`
        INSERT INTO coupleOutfits (coupleId, outfit) VALUES (${couple.id}, ${item.id})`;
      recordHistory(context, couple, 'DrawPetSkinHistorySubset', { outfit: item.id });
      pushToPartner(context, couple, 'DRAW_PET_SKIN', {
        currentPebble: `${charged.pebble}`,
        tier: item.tier,
        bundleId: petSkinBundleId,
      });
      // `missing` was read before the insert, so a length of 1 means this draw took the last one.
      return { hasAllSkins: missing.length === 1, couple: charged, item };
    },

    wearCouplePetSkin(_, { input }: Input<{ id: string }>, context) {
      const { database } = context;
      const couple = coupleOf(context);
      const id = recordId('CouplePetSkinNode', input.id);
      // The couple is part of the condition, so the id of another couple's outfit finds nothing.
      const owned = database.one<Owned>`
        SELECT * FROM coupleOutfits WHERE coupleId = ${couple.id} AND id = ${Number(id)}`;
      if (!owned) throw new Refusal('You own no such outfit.');
      // Has to come first: with the old outfit still active, the next update would break
      // `oneOutfitWorn`.
      undress(context, couple);
      database.change`UPDATE coupleOutfits SET isActive = 1 WHERE id = ${owned.id}`;
      refreshPartner(context, couple);
      // `owned` was read before the update, hence the corrected `isActive`.
      return { couplePetSkin: withOutfits(couple, [{ ...owned, isActive: 1 }])[0] };
    },

    takeOffCouplePetSkin(_, _args, context) {
      const couple = coupleOf(context);
      undress(context, couple);
      refreshPartner(context, couple);
      return { success: true };
    },

    checkCouplePetSkin(_, _args, context) {
      const { id } = coupleOf(context);
      context.database.change`UPDATE coupleOutfits SET isNew = 0 WHERE coupleId = ${id} AND isNew`;
      // With outfits 4 and 7 the mark becomes 7, and a later 8 counts as new. MAX over no rows is
      // NULL, which the column forbids, so a couple without outfits gets 0.
      context.database.insert`
        INSERT OR REPLACE INTO outfitChecks (coupleId, userId, lastOutfitId)
        SELECT ${id}, ${context.callerId}, COALESCE(MAX(id), 0) FROM coupleOutfits
        WHERE coupleId = ${id}`;
      return true;
    },
  },

  PetNode: {
    activeCouplePetSkin({ couple }: { couple: Couple }, _, { database }) {
      const worn = database.all<Owned>`
        SELECT * FROM coupleOutfits WHERE coupleId = ${couple.id} AND isActive`;
      // Undefined when the pet wears nothing.
      return withOutfits(couple, worn)[0];
    },
  },

  UserStatusNode: {
    isNewPetSkin(user: User, _, context) {
      const couple = findCouple(context);
      // Goes by the user's own mark rather than `isNew`, which either partner clears for both.
      // Without a mark, any outfit counts as new; without a couple, nothing does.
      return Boolean(
        couple &&
          context.database.one`
            SELECT 1 FROM coupleOutfits
            WHERE coupleId = ${couple.id} AND id > COALESCE(
              (SELECT lastOutfitId FROM outfitChecks
                WHERE coupleId = ${couple.id} AND userId = ${user.id}), 0)`,
      );
    },
  },
} satisfies Resolvers;
