import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {
  ConfigPayload: {
    petMealPebble: () => 3,
    feedPetMeal: () => ({ failurePebble: 3, successPebble: 6, jackPotPebble: 12 }),
  },

  UserStatusNode: {
    isPetMealAvailable: () => false,
    isFeedPetMealAvailable: () => false,
    availableFeedPetMealCount: () => 0,
  },
} satisfies Resolvers;
