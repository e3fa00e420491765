import type { Resolvers } from '../frame/resolvers.ts';

export const resolvers = {} satisfies Resolvers;
