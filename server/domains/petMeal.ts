import { randomInt } from 'node:crypto';
import { MEAL_DISHES, MEAL_PEBBLES, MEALS_A_DAY } from '../../src/rules.ts';
import type { Tables } from '../frame/database.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { callerOf, findCouple, statusOf, type User } from './caller.ts';
import { dayOf, reward } from './rewards.ts';

/** Those that run past in the animation. Each is as likely as the others, as the help page says. */
const dishes = (['FAIL', 'SUCCESS', 'JACKPOT'] as const).flatMap((result) =>
  Array.from({ length: MEAL_DISHES[result] }, (_, index) => ({ result, rowNumber: index + 1 })),
);

export const tables: Tables = {
  'petMeals-1': `
    CREATE TABLE petMeals (
      userId INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE,
      day TEXT NOT NULL,
      count INTEGER NOT NULL
    ) STRICT`,
};

/** Nobody feeds the pet alone. */
const mealsLeft = (context: Context) => {
  const couple = findCouple(context);
  if (!couple || statusOf(context, couple) !== 'CONNECTED') return 0;
  const fed = context.database.one<{ count: number }>`
    SELECT count FROM petMeals
    WHERE userId = ${context.callerId} AND day = ${dayOf(context.now)}`;
  return MEALS_A_DAY - (fed?.count ?? 0);
};

const canFeed = (_: User, _args: unknown, context: Context) => mealsLeft(context) > 0;

export const resolvers = {
  Mutation: {
    feedPetMeal(_, _args, context) {
      const left = mealsLeft(context);
      if (!left) throw new Refusal('Your pet is full.');
      const caller = callerOf(context);
      const day = dayOf(context.now);
      const count = MEALS_A_DAY - left + 1;
      context.database.change`
        INSERT INTO petMeals (userId, day, count) VALUES (${caller.id}, ${day}, ${count})
        ON CONFLICT DO UPDATE SET day = excluded.day, count = excluded.count`;
      const dish = dishes[randomInt(dishes.length)] as (typeof dishes)[number];
      reward(context, MEAL_PEBBLES[dish.result]);
      return { ...dish, fileUrl: 'petmeal_default.riv', status: caller };
    },
  },

  ConfigPayload: {
    petMealPebble: () => MEAL_PEBBLES.FAIL,
    feedPetMeal: () => ({
      failurePebble: MEAL_PEBBLES.FAIL,
      successPebble: MEAL_PEBBLES.SUCCESS,
      jackPotPebble: MEAL_PEBBLES.JACKPOT,
    }),
  },

  UserStatusNode: {
    isPetMealAvailable: canFeed,
    isFeedPetMealAvailable: canFeed,
    availableFeedPetMealCount: (_: User, _args, context) => mealsLeft(context),
  },
} satisfies Resolvers;
