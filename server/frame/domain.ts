import type { Tables } from './database.ts';
import type { Resolvers } from './resolvers.ts';
import type { Routes } from './routes.ts';
import type { Context } from './world.ts';

/** What a file in `domains` may export. */
export type Domain = {
  resolvers?: Resolvers;
  tables?: Tables;
  routes?: Routes;
  /** Whatever only time brings about. Runs every few seconds. */
  keepUp?(context: Context): void;
};
