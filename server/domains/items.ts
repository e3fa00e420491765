import type { Tables } from '../frame/database.ts';
import type { Move } from '../frame/domain.ts';
import { ALL, type Paging, page } from '../frame/paging.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';

/** Tickets in stacks of like ones. */
export const tables: Tables = {
  'items-1': `
  CREATE TABLE items (
    id INTEGER PRIMARY KEY,
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    type TEXT NOT NULL,
    value INTEGER NOT NULL DEFAULT 0,
    count INTEGER NOT NULL CHECK (count >= 0),
    UNIQUE (coupleId, type, value)
  ) STRICT`,
};

type Item = { id: number; type: string; value: number; count: number };

/** `value` is what one use brings. */
export const addItem = (
  { database }: Context,
  couple: Couple,
  { type, value = 0 }: { type: string; value?: number },
) =>
  database.insert`
    INSERT INTO items (coupleId, type, value, count) VALUES (${couple.id}, ${type}, ${value}, 1)
    ON CONFLICT DO UPDATE SET count = count + 1`;

/** All tickets go onto the stacks there. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  database.insert`
    INSERT INTO items (coupleId, type, value, count)
    SELECT ${to}, type, value, count FROM items WHERE coupleId = ${from} ORDER BY id
    ON CONFLICT DO UPDATE SET count = count + excluded.count`;
};

export const resolvers = {
  Query: {
    items(_, { input, ...paging }: Input<{ hasUsed?: boolean | null }> & Paging, context) {
      return page<Item>(context, paging, ALL)`
        SELECT id AS place, id, type, value, count FROM items
        WHERE coupleId = ${coupleOf(context).id} AND (count = 0) = ${input.hasUsed ?? false}`;
    },
  },

  /** The app has its own words for every kind. */
  ItemNode: { title: () => '', desc: () => '' },
} satisfies Resolvers;
