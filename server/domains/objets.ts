import type { Resolvers } from '../frame/resolvers.ts';
import type { Couple } from './membership.ts';
import { furnishedRoom } from './pictures.ts';

export const resolvers = {
  CoupleNode: {
    activeObjetItem: (_: Couple, _args, context) => furnishedRoom(context),
  },

  UserStatusNode: {
    isNewObjetItem: () => false,
  },
} satisfies Resolvers;
