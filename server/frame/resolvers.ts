import type { Context } from './world.ts';

/** The resolvers of one domain, by type and field. */
export type Resolvers = Record<
  string,
  Record<string, (source: never, args: never, context: Context) => unknown>
>;

export type Input<Fields> = { input: Fields };
