import { limitedThemes, type Place } from '../content/themes.ts';
import { globalId } from '../frame/ids.ts';
import { repeatsSince } from '../frame/keptAnswers.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf, findCouple, type User } from './caller.ts';
import { findOwned, type Owned } from './furnishing.ts';
import { recordHistory } from './histories.ts';
import { spendPebbles } from './purse.ts';
import { pushToPartner, refreshPartner } from './pushes.ts';
import { isOnSale } from './sales.ts';
import {
  findObjet,
  isGiftEarned,
  objetAt,
  placeAt,
  places,
  positionOf,
  priceFor,
} from './themes.ts';

const ownedNode = (couple: Couple, owned: Owned) => ({
  ...owned,
  item: objetAt(couple, owned.theme, owned.place),
});

const activeObjets = ({ database }: Context, couple: Couple) => {
  const active = database.all<Owned>`
    SELECT * FROM coupleObjets WHERE coupleId = ${couple.id} AND isActive`;
  return Object.fromEntries(
    active.map(({ theme, place }) => [place, objetAt(couple, theme, place)]),
  );
};

export const resolvers = {
  Query: {
    activeObjetItemsByPosition(_, _args, context) {
      const couple = coupleOf(context);
      const active = activeObjets(context, couple);
      const fresh = context.database.all<{ place: Place }>`
        SELECT place FROM coupleObjets WHERE coupleId = ${couple.id} AND isNew`;
      return places.map((place) => ({
        position: positionOf(place),
        hasNewItems: fresh.some((objet) => objet.place === place),
        item: active[place],
      }));
    },

    coupleObjetItems(_, { input }: Input<{ position: string }>, context) {
      const couple = coupleOf(context);
      const owned = context.database.all<Owned>`
        SELECT * FROM coupleObjets
        WHERE coupleId = ${couple.id} AND place = ${placeAt(input.position)} ORDER BY id DESC`;
      return connection(owned.map((one) => ownedNode(couple, one)));
    },
  },

  Mutation: {
    purchaseObjetItem(_, { objetItemId }: { objetItemId: string }, context) {
      const { database, now, callerId } = context;
      const couple = coupleOf(context);
      const objet = findObjet(couple, objetItemId);
      const { theme, place } = objet;
      const owned = findOwned(context, objet);
      if (owned) {
        const isRepeated =
          owned.buyerId === callerId && (owned.boughtAt ?? '') > repeatsSince(now).toISOString();
        if (isRepeated) return { couple, objetItem: objet };
        throw new Refusal('You own this objet already.', 'SP0003');
      }
      if (!isOnSale(limitedThemes[theme], now)) throw new Refusal('This sale has ended.');
      if (place === 'special' && !isGiftEarned(context, objet)) {
        throw new Refusal('The gift is for those who own the whole theme.');
      }
      const charged = spendPebbles(context, couple, priceFor(objet, now));
      database.insert`
        INSERT INTO coupleObjets (coupleId, theme, place, buyerId, boughtAt, isNew)
        VALUES (${couple.id}, ${theme}, ${place}, ${callerId}, ${now}, 1)`;
      recordHistory(context, couple, 'PurchaseObjetItemHistorySubset', { objet: objet.id });
      const event = place === 'special' ? 'PURCHASE_SPECIAL_OBJET_ITEM' : 'PURCHASE_OBJET_ITEM';
      pushToPartner(context, couple, event, {
        currentPebble: String(charged.pebble),
        position: positionOf(place),
        themeId: globalId('ObjetThemeNode', theme),
      });
      return { couple: charged, objetItem: objet };
    },

    equipCoupleObjetItem(_, { input }: Input<{ position: string; id: string }>, context) {
      const { database } = context;
      const couple = coupleOf(context);
      const objet = findObjet(couple, input.id);
      const owned = findOwned(context, objet);
      if (!owned || objet.place !== placeAt(input.position)) {
        throw new Refusal('You own no such objet for this place.');
      }
      database.change`
        UPDATE coupleObjets SET isActive = 0 WHERE coupleId = ${couple.id} AND place = ${objet.place}`;
      database.change`UPDATE coupleObjets SET isActive = 1 WHERE id = ${owned.id}`;
      refreshPartner(context, couple);
      return { coupleObjetItem: ownedNode(couple, { ...owned, isActive: 1 }) };
    },

    unequipCoupleObjetItem(_, { input }: Input<{ position: string }>, context) {
      const couple = coupleOf(context);
      context.database.change`
        UPDATE coupleObjets SET isActive = 0
        WHERE coupleId = ${couple.id} AND place = ${placeAt(input.position)}`;
      refreshPartner(context, couple);
      return { success: true };
    },

    checkCoupleObject(_, _args, context) {
      const { id } = coupleOf(context);
      context.database.change`UPDATE coupleObjets SET isNew = 0 WHERE coupleId = ${id} AND isNew`;
      context.database.insert`
        INSERT OR REPLACE INTO objetChecks (coupleId, userId, lastObjetId)
        SELECT ${id}, ${context.callerId}, MAX(id) FROM coupleObjets WHERE coupleId = ${id}`;
      return true;
    },
  },

  CoupleNode: {
    activeObjetItem: (couple: Couple, _, context) => activeObjets(context, couple),
  },

  UserStatusNode: {
    isNewObjetItem(user: User, _, context) {
      const couple = findCouple(context);
      return Boolean(
        couple &&
          context.database.one`
            SELECT 1 FROM coupleObjets
            WHERE coupleId = ${couple.id} AND boughtAt IS NOT NULL AND id > COALESCE(
              (SELECT lastObjetId FROM objetChecks
                WHERE coupleId = ${couple.id} AND userId = ${user.id}), 0)`,
      );
    },
  },
} satisfies Resolvers;
