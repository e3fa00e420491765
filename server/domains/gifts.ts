import { GIFT_WAITING_DAYS, GIFTS } from '../../src/rules.ts';
import { giftTexts } from '../content/gifts.ts';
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
import { refreshPartner } from './pushes.ts';

export const tables: Tables = {
  'gifts-1': `
  CREATE TABLE receivedGifts (
    coupleId INTEGER PRIMARY KEY REFERENCES couples ON DELETE CASCADE,
    receivedAt TEXT NOT NULL
  ) STRICT`,
  'gifts-2': `
  ALTER TABLE receivedGifts RENAME TO receivedWelcomeGifts;
  CREATE TABLE receivedGifts (
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    name TEXT NOT NULL,
    receivedAt TEXT NOT NULL,
    PRIMARY KEY (coupleId, name)
  ) STRICT;
  INSERT INTO receivedGifts SELECT coupleId, 'welcome', receivedAt FROM receivedWelcomeGifts;
  DROP TABLE receivedWelcomeGifts`,
};

type GiftName = keyof typeof GIFTS;
const names = Object.keys(GIFTS) as GiftName[];

const daysAfter = (moment: string, days: number) =>
  new Date(Date.parse(moment) + days * DAY).toISOString();

const giftFor = (couple: Couple, name: GiftName) => {
  const { since, days, type, value } = GIFTS[name];
  const start = couple[since];
  if (!start) return [];
  const availableFrom = daysAfter(start, days);
  const { title, desc } = giftTexts[name][couple.locale];
  return {
    id: `${couple.id} ${name}`,
    name,
    ticket: { type, value },
    title: fill(title, { value: `${value}` }),
    desc: fill(desc, { value: `${value}` }),
    createdAt: availableFrom,
    updatedAt: availableFrom,
    availableFrom,
    availableTo: daysAfter(availableFrom, GIFT_WAITING_DAYS),
  };
};

const waitingGifts = ({ database, now }: Context, couple: Couple) => {
  const received = database.all<{
    name: GiftName;
  }>`SELECT name FROM receivedGifts WHERE coupleId = ${couple.id}`.map(({ name }) => name);
  const moment = now.toISOString();
  return names
    .filter((name) => !received.includes(name))
    .flatMap((name) => giftFor(couple, name))
    .filter(({ availableFrom, availableTo }) => availableFrom <= moment && moment < availableTo);
};

export const resolvers = {
  Query: {
    operationEventItems: (_, _args, context) =>
      connection(waitingGifts(context, coupleOf(context))),
  },

  Mutation: {
    receiveOperationEventItem(_, { input }: Input<{ id: string }>, context) {
      const couple = coupleOf(context);
      const gift = waitingGifts(context, couple).find(
        ({ id }) => input.id === globalId('OperationEventItemNode', id),
      );
      if (!gift) throw new Refusal('This gift is no longer there.');
      context.database.insert`
        INSERT INTO receivedGifts (coupleId, name, receivedAt)
        VALUES (${couple.id}, ${gift.name}, ${context.now})`;
      addItem(context, couple, gift.ticket);
      recordHistory(context, couple, 'ReceiveOperationEventItemSubset');
      refreshPartner(context, couple);
      return { operationEventItem: gift };
    },
  },

  UserStatusNode: {
    hasNewOperationEventItem(_: User, _args, context) {
      const couple = findCouple(context);
      return Boolean(
        couple &&
          waitingGifts(context, couple).some(
            ({ availableFrom }) => !hasCheckedHistory(context, couple, availableFrom),
          ),
      );
    },
  },
} satisfies Resolvers;
