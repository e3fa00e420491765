import { welcomeGift } from '../content/gifts.ts';
import { fill } from '../content/messages.ts';
import { DAY } from '../frame/clock.ts';
import type { Tables } from '../frame/database.ts';
import { globalId } from '../frame/ids.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf, findCouple, type User } from './caller.ts';
import { hasCheckedHistory, recordHistory } from './histories.ts';
import { addItem } from './items.ts';

export const tables: Tables = {
  'gifts-1': `
  CREATE TABLE receivedGifts (
    coupleId INTEGER PRIMARY KEY REFERENCES couples ON DELETE CASCADE,
    receivedAt TEXT NOT NULL
  ) STRICT`,
};

const WAITING_DAYS = 30;
const PEBBLES = 30;

/** Each couple finds one gift, which therefore has the couple's own number. */
const giftFor = ({ id, createdAt, locale }: Couple) => ({
  id,
  title: fill(welcomeGift[locale].title, { pebbles: `${PEBBLES}` }),
  desc: fill(welcomeGift[locale].desc, { pebbles: `${PEBBLES}` }),
  createdAt,
  updatedAt: createdAt,
  availableFrom: createdAt,
  availableTo: new Date(Date.parse(createdAt) + WAITING_DAYS * DAY).toISOString(),
});

const waitingGift = ({ database, now }: Context, couple: Couple) => {
  const gift = giftFor(couple);
  const isReceived = database.one`SELECT 1 FROM receivedGifts WHERE coupleId = ${couple.id}`;
  return isReceived || gift.availableTo <= now.toISOString() ? undefined : gift;
};

export const resolvers = {
  Query: {
    operationEventItems(_, _args, context) {
      const gift = waitingGift(context, coupleOf(context));
      return connection(gift ? [gift] : []);
    },
  },

  Mutation: {
    receiveOperationEventItem(_, { input }: Input<{ id: string }>, context) {
      const couple = coupleOf(context);
      const gift = waitingGift(context, couple);
      if (!gift || input.id !== globalId('OperationEventItemNode', gift.id)) {
        throw new Refusal('This gift is no longer there.');
      }
      context.database.insert`
        INSERT INTO receivedGifts (coupleId, receivedAt) VALUES (${couple.id}, ${context.now})`;
      addItem(context, couple, { type: 'PEBBLE_TICKET', value: PEBBLES });
      recordHistory(context, couple, 'ReceiveOperationEventItemSubset');
      return { operationEventItem: gift };
    },
  },

  UserStatusNode: {
    hasNewOperationEventItem(_: User, _args, context) {
      const couple = findCouple(context);
      return Boolean(couple && waitingGift(context, couple) && !hasCheckedHistory(context, couple));
    },
  },
} satisfies Resolvers;
