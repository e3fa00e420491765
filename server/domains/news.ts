/*
 * Turns events into texts for the members of a couple, along two paths. A push is worded in the
 * couple's language when it is sent, and stored in `messages` for a user with an open session. A
 * history row keeps only the event and its details, and gets its title when it is read. Recording
 * one also raises `isNewHistory` for the other members, which `checkHistory` lowers for its caller
 * alone.
 */
import { randomUUID } from 'node:crypto';
import { type HistoryEvent, histories, type PushEvent, pushes } from '../content/messages.ts';
import { DAY } from '../frame/clock.ts';
import { globalId } from '../frame/ids.ts';
import { type Paging, page } from '../frame/paging.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, callerOf, coupleOf, findMember, partnerOf, type User } from './membership.ts';

/** What one partner hears of the other: push messages at once, and the alarm list of the last 30 days. */

const HISTORY_DAYS = 30;

type Details = Record<string, string>;
type HistoryRow = { id: number; createdAt: string; event: HistoryEvent; details: string };

const BODY_LIMIT = 120;

/**
 * Counts graphemes, not UTF-16 units, so an emoji built of several code points is not cut apart. A
 * text of 120 stays whole; one of 121 becomes its first 120 and the ellipsis.
 */
const shorten = (text: string) => {
  const letters = [...new Intl.Segmenter().segment(text)].map(({ segment }) => segment);
  return letters.length > BODY_LIMIT ? `${letters.slice(0, BODY_LIMIT).join('')}…` : text;
};

/**
 * A name without a value becomes nothing: `Hi {nickname}!` gives `Hi !`. It is a single pass, so
 * braces inside a nickname are not filled in turn.
 */
const fill = (text: string, details: Details) =>
  text.replace(/\{(\w+)\}/g, (_, name: string) => details[name] ?? '');

/** `data` are the message's own fields, which its texts may name, as they may `nickname`, the sender's. */
export const pushTo = (
  context: Context,
  couple: Couple,
  user: User,
  event: PushEvent,
  data: Details = {},
  { isSilent = false, nickname = '' } = {},
) => {
  const { title, body } = pushes[event][couple.locale];
  // Placeholders are filled before the cut, so a long nickname counts towards the limit. A silent
  // message has no title or body keys at all.
  const texts = isSilent
    ? {}
    : {
        title: fill(title, { ...data, nickname }),
        body: shorten(fill(body, { ...data, nickname })),
      };
  const message = {
    id: randomUUID(),
    ...texts,
    data: {
      fcmUpdateEventType: event,
      coupleId: globalId('CoupleNode', couple.id),
      ...texts,
      ...data,
    },
  };
  // Whoever is signed out gets nothing, and finds everything in place when they come back.
  context.database.change`
    INSERT INTO messages (userId, createdAt, content)
    SELECT userId, ${context.now}, ${JSON.stringify(message)} FROM sessions
    WHERE userId = ${user.id} AND endedAt IS NULL`;
  context.attend(user.id);
};

export const pushToPartner = (
  context: Context,
  couple: Couple,
  event: PushEvent,
  data?: Details,
  { isSilent = false } = {},
) => {
  const partner = partnerOf(context, couple);
  // Callers need not check for a partner: without one, or after one has left, nothing is sent.
  if (!partner || partner.leftAt) return;
  const nickname = callerOf(context).nickname ?? '';
  pushTo(context, couple, partner, event, data, { isSilent, nickname });
};

export const recordHistory = (
  context: Context,
  couple: Couple,
  event: HistoryEvent,
  details: Details = {},
) => {
  const { database, now } = context;
  const { id, nickname } = callerOf(context);
  // The nickname is stored as it is now, so a later change leaves old titles alone. `details` come
  // last and would win over it.
  database.insert`
    INSERT INTO histories (coupleId, createdAt, event, details)
    VALUES (${couple.id}, ${now}, ${event}, ${JSON.stringify({ nickname, ...details })})`;
  database.change`
    UPDATE members SET isNewHistory = 1 WHERE coupleId = ${couple.id} AND userId <> ${id}`;
};

export const resolvers = {
  Query: {
    histories(_, paging: Paging, context) {
      const { database, now } = context;
      const rows = database.all<HistoryRow>`
        SELECT id, createdAt, event, details FROM histories
        WHERE coupleId = ${coupleOf(context).id}
          AND createdAt > ${new Date(now.getTime() - HISTORY_DAYS * DAY)}
        ORDER BY id DESC`;
      return page(rows, ({ id }) => id, paging);
    },
  },

  Mutation: {
    checkHistory(_, _args, context) {
      context.database.change`
        UPDATE members SET isNewHistory = 0
        WHERE coupleId = ${coupleOf(context).id} AND userId = ${callerOf(context).id}`;
      return true;
    },
  },

  UserStatusNode: {
    isNewHistory: (_: User, _args, context) => findMember(context)?.isNewHistory ?? false,
  },

  HistoryNode: {
    updatedAt: ({ createdAt }: HistoryRow) => createdAt,
    // Worded on each read, so old entries follow a change of the couple's locale.
    title: ({ event, details }: HistoryRow, _, context) =>
      fill(histories[event][coupleOf(context).locale], JSON.parse(details)),
    // The event name doubles as the GraphQL type name, so the two must match. Upper-casing adds no
    // underscores: `InitPairloTimeSubset` would give `INITPAIRLOTIMESUBSET`.
    subset: ({ event, details }: HistoryRow) => ({
      __typename: event,
      type: event.toUpperCase(),
      qnaId: JSON.parse(details).qnaId,
    }),
  },
} satisfies Resolvers;
