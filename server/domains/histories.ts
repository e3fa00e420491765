/*
 * Keeps the list of what happened in a couple and tracks who has looked at it. Other domains
 * record events here, which marks the list as new for the other member. Checking the list clears
 * that mark and stores the moment, against which later questions about news are compared. Titles
 * are not stored but told from event and details when the list is read.
 */
import { HISTORY_DAYS } from '../../src/rules.ts';
import { type HistoryEvent, tellHistory } from '../content/messages.ts';
import { DAY } from '../frame/clock.ts';
import type { Tables } from '../frame/database.ts';
import { type Paging, page } from '../frame/paging.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, callerOf, coupleOf, findMember, type User } from './caller.ts';

/**
 * The second step alters the table of the first, so their order matters. Its strftime pattern
 * gives the same form as toISOString, which lets moments be compared as text.
 */
export const tables: Tables = {
  'histories-1': `
  CREATE TABLE historyChecks (
    coupleId INTEGER NOT NULL,
    userId INTEGER NOT NULL,
    PRIMARY KEY (coupleId, userId),
    FOREIGN KEY (coupleId, userId) REFERENCES members ON DELETE CASCADE
  ) STRICT`,
  'histories-2': `
  ALTER TABLE historyChecks ADD COLUMN checkedAt TEXT NOT NULL DEFAULT '';
  UPDATE historyChecks SET checkedAt = strftime('%Y-%m-%dT%H:%M:%fZ', 'now')`,
};

type HistoryRow = { id: number; createdAt: string; event: HistoryEvent; details: string };

/**
 * The caller is taken as the one who acted. Their nickname is stored with the event, so a later
 * change of name leaves old entries as they were; a nickname in details would replace it.
 */
export const recordHistory = (
  context: Context,
  couple: Couple,
  event: HistoryEvent,
  details: Record<string, string> = {},
) => {
  const { database, now, callerId } = context;
  const { nickname } = callerOf(context);
  database.insert`
    INSERT INTO histories (coupleId, createdAt, event, details)
    VALUES (${couple.id}, ${now}, ${event}, ${JSON.stringify({ nickname, ...details })})`;
  // The one who acted needs no notice of it, so the caller's own mark is left alone.
  database.change`
    UPDATE members SET isNewHistory = 1 WHERE coupleId = ${couple.id} AND userId <> ${callerId}`;
};

/** Whether the caller has looked at the alarm list since this moment. */
export const hasCheckedHistory = (context: Context, couple: Couple, since: string) =>
  Boolean(
    context.database.one`
      SELECT 1 FROM historyChecks
      WHERE coupleId = ${couple.id} AND userId = ${context.callerId} AND checkedAt >= ${since}`,
  );

export const resolvers = {
  Query: {
    histories(_, paging: Paging, context) {
      return page<HistoryRow>(context, paging)`
        SELECT id AS place, id, createdAt, event, details FROM histories
        WHERE coupleId = ${coupleOf(context).id}
          AND createdAt > ${new Date(context.now.getTime() - HISTORY_DAYS * DAY)}`;
    },
  },

  Mutation: {
    checkHistory(_, _args, context) {
      const coupleId = coupleOf(context).id;
      const userId = context.callerId;
      context.database.change`
        UPDATE members SET isNewHistory = 0 WHERE coupleId = ${coupleId} AND userId = ${userId}`;
      // One row per member, moved forward with each check. After a check at 10:00,
      // hasCheckedHistory is true for something from 9:00 and false for something from 11:00.
      context.database.change`
        INSERT INTO historyChecks (coupleId, userId, checkedAt)
        VALUES (${coupleId}, ${userId}, ${context.now})
        ON CONFLICT DO UPDATE SET checkedAt = excluded.checkedAt`;
      return true;
    },
  },

  UserStatusNode: {
    // Without a membership there is nothing new.
    isNewHistory: (_: User, _args, context) => findMember(context)?.isNewHistory ?? false,
  },

  HistoryNode: {
    updatedAt: ({ createdAt }: HistoryRow) => createdAt,
    // Uses the couple's present locale, so after a change of language old entries are told in the
    // new one too.
    title: ({ event, details }: HistoryRow, _, context) =>
      tellHistory(event, coupleOf(context).locale, JSON.parse(details)),
    // qnaId is undefined for events whose details have none.
    subset: ({ event, details }: HistoryRow) => ({
      __typename: event,
      type: event.toUpperCase(),
      qnaId: JSON.parse(details).qnaId,
    }),
  },
} satisfies Resolvers;
