/*
 * Keeps a couple's memos, which cost pebbles to write, and lets at most one of them be active.
 * Writing first looks for a memo that an earlier attempt has already paid for, and spends only
 * when there is none. Changes to the active memo go through takeDown, and the partner is refreshed
 * once the rows have changed. Lookups by id are tied to the caller's couple, so another couple's
 * memo is refused like one that doesn't exist.
 */
import { MEMO_MAX_CHARACTER_COUNT, MEMO_PRICE } from '../../src/rules.ts';
import type { Tables } from '../frame/database.ts';
import type { Move } from '../frame/domain.ts';
import { findRecordId, recordId } from '../frame/ids.ts';
import { checkedText } from '../frame/input.ts';
import { repeatsSince } from '../frame/keptAnswers.ts';
import { type Paging, page } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';
import { recordHistory } from './histories.ts';
import { spendPebbles } from './purse.ts';
import { pushToPartner, refreshPartner } from './pushes.ts';
import { shownMembers } from './users.ts';

/**
 * The partial unique index covers active rows only: a couple may have many inactive memos, but a
 * second active one makes the statement fail. The deferred foreign key is checked at commit, so
 * bringAlong can point memos at a couple whose members row follows later in the same transaction.
 */
export const tables: Tables = {
  'memos-1': `
  CREATE TABLE memos (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    coupleId INTEGER NOT NULL,
    userId INTEGER NOT NULL,
    text TEXT NOT NULL,
    isActive INTEGER NOT NULL DEFAULT 0,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    FOREIGN KEY (coupleId, userId) REFERENCES members ON DELETE CASCADE
      DEFERRABLE INITIALLY DEFERRED
  ) STRICT;
  CREATE INDEX memosByCouple ON memos (coupleId);
  CREATE UNIQUE INDEX oneActiveMemoEach ON memos (coupleId) WHERE isActive`,
};

type Memo = {
  id: number;
  userId: number;
  text: string;
  isActive: number;
  createdAt: string;
  updatedAt: string;
};

const memoOf = (context: Context, id: string) => {
  const memo = context.database.one<Memo>`
    SELECT * FROM memos
    WHERE id = ${recordId('CoupleMemoNode', id)} AND coupleId = ${coupleOf(context).id}`;
  if (!memo) throw new Refusal('You have no such memo.');
  return memo;
};

/** It has been paid, but its writer hasn't heard so, and has other words by now. */
const rewordFormer = ({ database, now, formerIds }: Context, text: string) => {
  // Former ids that yield no memo record are dropped, and the first one left is reworded. If no
  // row comes back, writeMemo goes on to charge for a new memo.
  const [id] = formerIds.flatMap((former) => findRecordId('CoupleMemoNode', former) ?? []);
  return database.one<Memo>`
    UPDATE memos SET text = ${text}, updatedAt = ${now} WHERE id = ${id} RETURNING *`;
};

const takeDown = ({ database, now }: Context, couple: Couple) =>
  database.change`
    UPDATE memos SET isActive = 0, updatedAt = ${now} WHERE coupleId = ${couple.id} AND isActive`;

/** Another memo may hang at home there. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  database.change`UPDATE memos SET coupleId = ${to}, isActive = 0 WHERE coupleId = ${from}`;
};

export const resolvers = {
  Query: {
    coupleMemos(_, paging: Paging, context) {
      return page<Memo>(context, paging)`
        SELECT id AS place, * FROM memos WHERE coupleId = ${coupleOf(context).id}`;
    },
  },

  Mutation: {
    writeMemo(_, { input }: Input<{ text: string }>, context) {
      const { database, now } = context;
      const couple = coupleOf(context);
      const text = checkedText(input.text.trim(), 'memo', MEMO_MAX_CHARACTER_COUNT);
      const userId = context.callerId;
      // Must come before the payment: sending the same text again soon after returns the memo
      // already written, so two attempts cost MEMO_PRICE once. The same text after that span is a
      // new memo and is paid for again.
      const written = database.one<Memo>`
        SELECT * FROM memos
        WHERE coupleId = ${couple.id} AND userId = ${userId} AND text = ${text}
          AND createdAt > ${repeatsSince(now)}`;
      if (written) return { couple, memo: written };
      const reworded = rewordFormer(context, text);
      if (reworded) return { couple, memo: reworded };

      const paid = spendPebbles(context, couple, MEMO_PRICE);
      // The row starts with isActive at its default of 0, so a new memo isn't shown as the active
      // one until setActiveMemo picks it.
      const id = database.insert`
        INSERT INTO memos (coupleId, userId, text, createdAt, updatedAt)
        VALUES (${couple.id}, ${userId}, ${text}, ${now}, ${now})`;
      recordHistory(context, couple, 'WriteMemoHistorySubset');
      pushToPartner(context, couple, 'WRITE_MEMO', { currentPebble: `${paid.pebble}` });
      return { couple: paid, memo: database.one<Memo>`SELECT * FROM memos WHERE id = ${id}` };
    },

    setActiveMemo(_, { id }: { id: string }, context) {
      const memo = memoOf(context, id);
      if (memo.isActive) return memo;
      // The former memo has to come down first, or the unique index would refuse the second active
      // row.
      takeDown(context, coupleOf(context));
      context.database.change`
        UPDATE memos SET isActive = 1, updatedAt = ${context.now} WHERE id = ${memo.id}`;
      refreshPartner(context, coupleOf(context));
      return memoOf(context, id);
    },

    unsetActiveMemo(_, { id }: { id: string }, context) {
      const memo = memoOf(context, id);
      // Needed because takeDown clears whichever memo the couple has active: without this return,
      // unsetting an inactive memo would take down another one.
      if (!memo.isActive) return memo;
      takeDown(context, coupleOf(context));
      refreshPartner(context, coupleOf(context));
      return memoOf(context, id);
    },

    deleteMemo(_, { id }: { id: string }, context) {
      const memo = memoOf(context, id);
      // Deleting the active memo leaves the couple with none, as no other takes its place. The
      // answer is the row read beforehand.
      context.database.change`DELETE FROM memos WHERE id = ${memo.id}`;
      refreshPartner(context, coupleOf(context));
      return memo;
    },
  },

  CoupleNode: {
    activeMemo: ({ id }: Couple, _, { database }) =>
      database.one<Memo>`SELECT * FROM memos WHERE coupleId = ${id} AND isActive`,
  },

  CoupleMemoNode: {
    writer: ({ userId }: Memo, _, context) => shownMembers(context).find(({ id }) => id === userId),
  },
} satisfies Resolvers;
