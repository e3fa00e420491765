/*
 * Hands out free pebbles, once as a welcome and a limited number of times a day for ads. Both
 * mutations first record the claim in the database and then call `reward`, which pays the couple,
 * not the member.
 */
import { AD_PEBBLES, ADS_A_DAY, WELCOME_PEBBLES } from '../../src/rules.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { callerOf, coupleOf, findMember, type User } from './caller.ts';
import { earnPebbles } from './purse.ts';
import { refreshPartner } from './pushes.ts';

/** In UTC. */
export const dayOf = (now: Date) => now.toISOString().slice(0, 10);

/**
 * The count belongs to the day stored beside it, so nothing has to reset it at midnight: on
 * another day it is ignored and the full number is left.
 */
const adsLeft = ({ adRewardDay, adRewardCount }: User, now: Date) =>
  adRewardDay === dayOf(now) ? ADS_A_DAY - adRewardCount : ADS_A_DAY;

/** Gives the caller's couple pebbles and tells the partner. */
export const reward = (context: Context, pebbles: number) => {
  const couple = earnPebbles(context, coupleOf(context), pebbles);
  refreshPartner(context, couple);
  return couple;
};

export const resolvers = {
  Query: {
    config: () => ({}),
    userStatus: (_, _args, context) => callerOf(context),
  },

  Mutation: {
    getWelcomePebble(_, _args, context) {
      // Clearing the flag is also the test for it. A second request finds it at 0, changes no row
      // and is refused before any pebbles are paid.
      const isWelcomed = context.database.change`
        UPDATE members SET isWelcomePebbleAvailable = 0
        WHERE coupleId = ${coupleOf(context).id} AND userId = ${context.callerId}
          AND isWelcomePebbleAvailable`;
      if (!isWelcomed) throw new Refusal('No welcome pebbles wait for you.');
      return reward(context, WELCOME_PEBBLES);
    },

    getAdReward(_, _args, context) {
      const { database, now } = context;
      const caller = callerOf(context);
      const left = adsLeft(caller, now);
      if (!left) throw new Refusal('You have watched all of today’s ads.');
      // This is today's count plus one. With a limit of 5 and 3 left it stores 3; on a new day all
      // 5 are left, so it stores 1 and overwrites the old count.
      database.change`
        UPDATE users SET adRewardDay = ${dayOf(now)}, adRewardCount = ${ADS_A_DAY - left + 1}
        WHERE id = ${caller.id}`;
      return reward(context, AD_PEBBLES);
    },
  },

  UserStatusNode: {
    isWelcomePebbleAvailable: (_: User, _args, context) =>
      findMember(context)?.isWelcomePebbleAvailable ?? false,
    remainAdRewardCount: (user: User, _, { now }) => adsLeft(user, now),
  },
} satisfies Resolvers;
