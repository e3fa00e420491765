import type { Tables } from './database.ts';
import type { Resolvers } from './resolvers.ts';
import type { Routes } from './routes.ts';
import type { Context } from './world.ts';

/** From one couple into another, by their ids. */
export type Move = { from: number; to: number };

/** What a file in `domains` may export. */
export type Domain = {
  resolvers?: Resolvers;
  tables?: Tables;
  routes?: Routes;
  /**
   * Somebody who has been alone connects: what they have collected comes along, and the couple that they leave is
   * deleted afterwards. Their new membership is written last, so keys that refer to `members` are deferred.
   */
  bringAlong?(context: Context, couples: Move): void;
  /** Whatever only time brings about. Runs every few seconds. */
  keepUp?(context: Context): void;
};

export const keepUp = (context: Context) => {
  for (const domain of context.domains) domain.keepUp?.(context);
};
