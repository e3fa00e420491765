import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {
  CoupleNode: {
    activeDiary: () => null,
  },
} satisfies Resolvers;
