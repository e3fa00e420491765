import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {
  UserStatusNode: {
    isNewPetSkin: () => false,
  },
} satisfies Resolvers;
