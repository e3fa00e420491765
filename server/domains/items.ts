/*
 * Keeps a couple's tickets as counted stacks and turns them into pebbles, rubies or a new
 * question. Each use goes through spendTicket, which checks the stack and lowers its count, and
 * only then is the gain handed out. Type and value together make a stack, so tickets of different
 * worth stay apart. A used up stack stays as a row with count 0, which is how the list tells used
 * from unused.
 */
import { ITEM_DEDUCTION_COUNT } from '../../src/rules.ts';
import type { Tables } from '../frame/database.ts';
import type { Move } from '../frame/domain.ts';
import { recordId } from '../frame/ids.ts';
import { ALL, type Paging, page } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';
import { earnPebbles, earnRubies } from './purse.ts';
import { refreshPartner } from './pushes.ts';
import { haveBothAnswered, latestQuestion, openNextQuestion } from './questions.ts';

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

/**
 * The type decides which mutation accepts a ticket, as each passes its own type to spendTicket.
 */
type TicketType = 'PEBBLE_TICKET' | 'RUBY_TICKET' | 'QNA_TICKET' | 'PAIRLO_TIME_TICKET';
/** `value` is what one use brings. */
export type Ticket = { type: TicketType; value?: number };
type Item = { id: number; type: TicketType; value: number; count: number };

/**
 * The default of 0 gives tickets without a value one common stack. NULL would not do, because
 * SQLite treats NULLs as different in a unique key.
 */
export const addItem = ({ database }: Context, couple: Couple, { type, value = 0 }: Ticket) =>
  database.insert`
    INSERT INTO items (coupleId, type, value, count) VALUES (${couple.id}, ${type}, ${value}, 1)
    ON CONFLICT DO UPDATE SET count = count + 1`;

/** Answers the stack as it was before: the app takes the ticket off by itself. */
export const spendTicket = (
  { database }: Context,
  couple: Couple,
  id: string,
  type: TicketType,
) => {
  // Couple, type and count are all part of the search, so another couple's ticket, a ruby ticket
  // used for pebbles and an empty stack all end in the same refusal.
  const item = database.one<Item>`
    SELECT id, type, value, count FROM items
    WHERE id = ${recordId('ItemNode', id)} AND coupleId = ${couple.id} AND type = ${type}
      AND count >= ${ITEM_DEDUCTION_COUNT}`;
  if (!item) throw new Refusal('This ticket has been used already.');
  // The item was read before this, so a stack of 3 is still answered with count 3.
  database.change`UPDATE items SET count = count - ${ITEM_DEDUCTION_COUNT} WHERE id = ${item.id}`;
  return item;
};

/** All tickets go onto the stacks there. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  // Stacks of 2 and 3 like tickets become one of 5. A stack that the new couple lacks is added as
  // a new row, also when its count is 0.
  database.insert`
    INSERT INTO items (coupleId, type, value, count)
    SELECT ${to}, type, value, count FROM items WHERE coupleId = ${from} ORDER BY id
    ON CONFLICT DO UPDATE SET count = count + excluded.count`;
};

export const resolvers = {
  Query: {
    items(_, { input, ...paging }: Input<{ hasUsed?: boolean | null }> & Paging, context) {
      // The comparison count = 0 yields 1 or 0 in SQLite and is matched with hasUsed. Without that
      // input, the stacks with tickets left are listed.
      return page<Item>(context, paging, ALL)`
        SELECT id AS place, id, type, value, count FROM items
        WHERE coupleId = ${coupleOf(context).id} AND (count = 0) = ${input.hasUsed ?? false}`;
    },
  },

  Mutation: {
    usePebbleTicketItem(_, { id }: { id: string }, context) {
      const couple = coupleOf(context);
      const item = spendTicket(context, couple, id, 'PEBBLE_TICKET');
      // item.value is the worth of one ticket, however many the stack holds.
      earnPebbles(context, couple, item.value);
      refreshPartner(context, couple);
      return { item };
    },

    useRubyTicketItem(_, { id }: { id: string }, context) {
      const couple = coupleOf(context);
      const item = spendTicket(context, couple, id, 'RUBY_TICKET');
      earnRubies(context, couple, item.value);
      refreshPartner(context, couple);
      return { item };
    },

    useQnaTicketItem(_, { id }: { id: string }, context) {
      const couple = coupleOf(context);
      // Checked before the ticket is spent, so a refusal here does not cost one.
      if (!haveBothAnswered(context, latestQuestion(context, couple)))
        throw new Refusal('The latest question waits for an answer.');
      const item = spendTicket(context, couple, id, 'QNA_TICKET');
      // The ticket is already taken at this point; the next question opens while the answer is put
      // together.
      return { item, qna: openNextQuestion(context, couple) };
    },
  },

  /** The app has its own words for every kind. */
  ItemNode: { title: () => '', desc: () => '' },
} satisfies Resolvers;
