import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {
  CoupleNode: {
    activeMemo: () => null,
  },
} satisfies Resolvers;
