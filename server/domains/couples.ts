/*
 * Founds the couple that a new user begins with, and lets its members read and change its basic
 * facts. Founding writes the couple row, then the first member, then the furniture and the first
 * question, because the later steps refer to the earlier rows. The resolvers take the couple from
 * the caller's context, so a request never names one by id. When a user moves to another couple,
 * the amounts of the former one are added there.
 */
import { randomInt } from 'node:crypto';
import { EARLIEST_YEAR } from '../../src/rules.ts';
import { DAY } from '../frame/clock.ts';
import { startOfDay } from '../frame/days.ts';
import type { Move } from '../frame/domain.ts';
import { checkedDay, onlyField } from '../frame/input.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import {
  type Couple,
  callerOf,
  coupleOf,
  findCouple,
  type Language,
  partnerOf,
  reloadCouple,
  statusOf,
  type User,
} from './caller.ts';
import { furnish } from './furnishing.ts';
import { petKinds } from './pets.ts';
import { pushToPartner } from './pushes.ts';
import { openQuestion } from './questions.ts';

/**
 * I, O, 0 and 1 are left out, since they are easily mistaken for one another. All letters are
 * capitals because a typed code is put in capitals before it is looked up.
 */
const CODE_LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/**
 * Draws 8 of the 32 letters and starts over when a couple has that code already, as uniqueCode is
 * UNIQUE and the insert would fail.
 */
const unusedCode = (context: Context): string => {
  const letter = () => CODE_LETTERS[randomInt(CODE_LETTERS.length)];
  const code = Array.from({ length: 8 }, letter).join('');
  const isTaken = context.database.one`SELECT 1 FROM couples WHERE uniqueCode = ${code}`;
  return isTaken ? unusedCode(context) : code;
};

/** A day of their lives, as the app's wheels offer it. Phones east of here are up to a day ahead. */
export const checkedPastDay = (day: string, name: string, now: Date) => {
  const date = startOfDay(checkedDay(day, name));
  // A day that begins exactly 24 hours from now still passes, one that begins a millisecond later
  // does not.
  if (date.getUTCFullYear() < EARLIEST_YEAR || date.getTime() > now.getTime() + DAY) {
    throw new Refusal(`The ${name} lies too far back or in the future.`);
  }
  return day;
};

/** The couple that everybody begins with, alone. */
export const foundCouple = (
  context: Context,
  { startDate, locale }: { startDate: string; locale: Language },
) => {
  const { database, now } = context;
  const petKind = petKinds[randomInt(petKinds.length)];
  const id = database.insert`
    INSERT INTO couples (createdAt, uniqueCode, locale, startDate, petKind, pebble)
    VALUES (${now}, ${unusedCode(context)}, ${locale}, ${startDate}, ${petKind},
      ${Number(context.settings().newCouplePebbles)})`;
  // The founder takes seat 1, and whoever connects later takes seat 2. The row has to be there
  // before reloadCouple below, which is given no couple id.
  database.insert`
    INSERT INTO members (coupleId, userId, seat) VALUES (${id}, ${context.callerId}, 1)`;
  furnish(context, id);
  openQuestion(context, reloadCouple(context));
};

/** The two share all pebbles and rubies. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  // With 30 pebbles here and 120 in the former couple, this one ends up with 150.
  database.change`
    UPDATE couples SET pebble = couples.pebble + former.pebble, ruby = couples.ruby + former.ruby
    FROM couples AS former WHERE couples.id = ${to} AND former.id = ${from}`;
};

export const resolvers = {
  Query: {
    couple: (_, _args, context) => findCouple(context),
    coupleStatus: (_, _args, context) => coupleOf(context),
  },

  Mutation: {
    updateCouple(_, { input }: Input<{ startDate?: string; locale?: Language }>, context) {
      const { database, now } = context;
      const couple = coupleOf(context);
      const { startDate, locale } = onlyField(input);
      if (startDate != null) checkedPastDay(startDate, 'start date', now);
      // COALESCE keeps the stored value wherever the input brings null.
      database.change`
        UPDATE couples SET startDate = COALESCE(${startDate}, startDate),
          locale = COALESCE(${locale}, locale)
        WHERE id = ${couple.id}`;
      // The row read above is out of date after the change, so both the push and the answer take
      // the fresh one.
      const updated = reloadCouple(context);
      pushToPartner(context, updated, 'UPDATE_COUPLE');
      return updated;
    },
  },

  CoupleNode: {
    status: (couple: Couple, _, context) => statusOf(context, couple),
    me: (_: Couple, _args, context) => callerOf(context),
    partner: (couple: Couple, _, context) => partnerOf(context, couple),
    goldMembershipBuyer: ({ goldMembershipBuyerId }: Couple, _, { database }) =>
      database.one<User>`SELECT * FROM users WHERE id = ${goldMembershipBuyerId}`,
  },
} satisfies Resolvers;
