/*
 * Gives each user the pebbles of the day once, as long as their partner is there. The same check
 * decides whether the phone offers them and whether the request is granted, so the two can't
 * disagree.
 */
import { DAILY_PEBBLES } from '../../src/rules.ts';
import type { Tables } from '../frame/database.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf, findCouple, statusOf, type User } from './caller.ts';
import { hasGold } from './purse.ts';
import { dayOf, reward } from './rewards.ts';

export const tables: Tables = {
  'attendance-1': `
    CREATE TABLE attendances (
      userId INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE,
      lastDay TEXT NOT NULL
    ) STRICT`,
};

/** Alone, nobody can take the pebbles: they would only hide the pet. */
const canAttend = (context: Context) => {
  const couple = findCouple(context);
  // Comes before the look into the table: without a connected partner the answer is no, whatever
  // the row says.
  if (!couple || statusOf(context, couple) !== 'CONNECTED') return false;
  return !context.database.one`
    SELECT userId FROM attendances
    WHERE userId = ${context.callerId} AND lastDay >= ${dayOf(context.now)}`;
};

export const resolvers = {
  Mutation: {
    getDailyAttendReward(_, { isBonus }: { isBonus: boolean }, context) {
      const { database, now } = context;
      if (!canAttend(context)) throw new Refusal('No pebbles of the day wait for you.');
      // The user is the primary key, so a later day replaces the former one and the table keeps
      // one row for each user.
      database.change`
        INSERT INTO attendances (userId, lastDay) VALUES (${context.callerId}, ${dayOf(now)})
        ON CONFLICT DO UPDATE SET lastDay = excluded.lastDay`;
      // A bonus and gold together still only double the pebbles.
      const isDoubled = isBonus || hasGold(coupleOf(context), now);
      return reward(context, isDoubled ? 2 * DAILY_PEBBLES : DAILY_PEBBLES);
    },
  },

  ConfigPayload: {
    attendancePebble: () => DAILY_PEBBLES,
  },

  UserStatusNode: {
    isAttendanceAvailable: (_: User, _args, context) => canAttend(context),
  },
} satisfies Resolvers;
