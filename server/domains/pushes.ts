import { randomUUID } from 'node:crypto';
import { fill, type PushEvent, pushes } from '../content/messages.ts';
import { globalId } from '../frame/ids.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, callerOf, partnerOf, type User } from './caller.ts';

const BODY_LIMIT = 120;

const shorten = (text: string) => {
  const letters = [...new Intl.Segmenter().segment(text)].map(({ segment }) => segment);
  return letters.length > BODY_LIMIT ? `${letters.slice(0, BODY_LIMIT).join('')}…` : text;
};

/** `data` are the message's own fields, which its texts may name, as they may `nickname`, the sender's. */
export const pushTo = (
  context: Context,
  couple: Couple,
  user: User,
  event: PushEvent,
  data: Record<string, string> = {},
  { isSilent = false, nickname = '' } = {},
) => {
  const { title, body } = pushes[event][couple.locale];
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
  data?: Record<string, string>,
  { isSilent = false } = {},
) => {
  const partner = partnerOf(context, couple);
  if (!partner || partner.leftAt) return;
  const nickname = callerOf(context).nickname ?? '';
  pushTo(context, couple, partner, event, data, { isSilent, nickname });
};
