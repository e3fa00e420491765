import { randomUUID } from 'node:crypto';
import { fill, type PushEvent, pushes } from '../content/messages.ts';
import { globalId } from '../frame/ids.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, callerOf, partnerOf, type User } from './caller.ts';

const BODY_LIMIT = 120;
const graphemes = new Intl.Segmenter();

const shorten = (text: string) => {
  let length = 0;
  for (const { index } of graphemes.segment(text)) {
    if (length === BODY_LIMIT) return `${text.slice(0, index)}…`;
    length += 1;
  }
  return text;
};

type Data = Record<string, string>;
type Message = { event: PushEvent; texts?: { title: string; body: string }; data?: Data };

/** What the phone shows. It may name the message's own fields and `nickname`, the sender's. */
const textsFor = (event: PushEvent, { locale }: Couple, details: Data) => {
  const { title, body } = pushes[event][locale];
  return { title: fill(title, details), body: shorten(fill(body, details)) };
};

const send = (context: Context, couple: Couple, user: User, { event, texts, data }: Message) => {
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
  // A user who is signed out gets nothing, and finds everything in place at the next sign-in.
  context.database.change`
    INSERT INTO messages (userId, createdAt, content)
    SELECT userId, ${context.now}, ${JSON.stringify(message)} FROM sessions
    WHERE userId = ${user.id} AND endedAt IS NULL`;
  context.attend(user.id);
};

export const pushTo = (
  context: Context,
  couple: Couple,
  user: User,
  event: PushEvent,
  data: Data = {},
) => send(context, couple, user, { event, texts: textsFor(event, couple, data), data });

const presentPartner = (context: Context, couple: Couple) => {
  const partner = partnerOf(context, couple);
  return partner?.leftAt ? undefined : partner;
};

/** `details` are named by the words alone; the phone doesn't get them. */
export const pushToPartner = (
  context: Context,
  couple: Couple,
  event: PushEvent,
  data: Data = {},
  details: Data = {},
) => {
  const partner = presentPartner(context, couple);
  if (!partner) return;
  const nickname = callerOf(context).nickname ?? '';
  const texts = textsFor(event, couple, { ...data, ...details, nickname });
  send(context, couple, partner, { event, texts, data });
};

/** The partner's phone follows without a word. */
export const signalPartner = (
  context: Context,
  couple: Couple,
  event: PushEvent,
  data: Data = {},
) => {
  const partner = presentPartner(context, couple);
  if (partner) send(context, couple, partner, { event, data });
};

/** All of the partner's screens follow. */
export const refreshPartner = (context: Context, couple: Couple) =>
  signalPartner(context, couple, 'UPDATE_COUPLE');
