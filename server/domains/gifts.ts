import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {
  UserStatusNode: {
    hasNewOperationEventItem: () => false,
  },
} satisfies Resolvers;
