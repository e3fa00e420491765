import { randomInt } from 'node:crypto';
import { DAY } from '../frame/clock.ts';
import { checkedPastDay, onlyField } from '../frame/input.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import {
  type Couple,
  callerOf,
  coupleOf,
  findCouple,
  hasGold,
  type Language,
  partnerOf,
  statusOf,
  type User,
} from './membership.ts';
import { pushToPartner, recordHistory } from './news.ts';
import { slotAt } from './pairloTime.ts';
import { petAt, petKinds } from './pets.ts';
import { furnishedRoom } from './pictures.ts';
import { isNextQuestionDue, latestQuestion, openQuestion } from './questions.ts';

const CODE_LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const RECOVERY_DAYS = 30;
const GOLD_RECOVERY_DAYS = 90;

const unusedCode = (context: Context): string => {
  const letter = () => CODE_LETTERS[randomInt(CODE_LETTERS.length)];
  const code = Array.from({ length: 8 }, letter).join('');
  const isTaken = context.database.one`SELECT 1 FROM couples WHERE uniqueCode = ${code}`;
  return isTaken ? unusedCode(context) : code;
};

/** The couple that everybody begins with, alone. */
export const foundCouple = (
  context: Context,
  { startDate, locale }: { startDate: string; locale: Language },
) => {
  const { database, now } = context;
  const petKind = petKinds[randomInt(petKinds.length)];
  const id = database.insert`
    INSERT INTO couples (createdAt, uniqueCode, locale, startDate, petKind)
    VALUES (${now}, ${unusedCode(context)}, ${locale}, ${startDate}, ${petKind})`;
  database.insert`
    INSERT INTO members (coupleId, userId, seat) VALUES (${id}, ${callerOf(context).id}, 1)`;
  openQuestion(context, coupleOf(context));
};

/** A couple that never had a partner ends with its founder; any other waits for whoever comes back. */
export const leaveCouple = (context: Context, couple: Couple) => {
  const { database, now } = context;
  if (partnerOf(context, couple)) {
    database.change`
      UPDATE members SET leftAt = ${now}, isNewHistory = 0, isWelcomePebbleAvailable = 0
      WHERE coupleId = ${couple.id} AND userId = ${callerOf(context).id}`;
  } else {
    database.change`DELETE FROM couples WHERE id = ${couple.id}`;
  }
};

const coupleWithCode = ({ database }: Context, code: string) =>
  database.one<Couple>`
    SELECT * FROM couples WHERE uniqueCode = ${code.trim().toUpperCase()}`;

/** The caller gives up their couple for another one and takes along what they have. */
const moveTo = (context: Context, couple: Couple) => {
  const { database } = context;
  const former = findCouple(context);
  if (!former) return;
  database.change`
    UPDATE couples SET pebble = pebble + ${former.pebble}, ruby = ruby + ${former.ruby}
    WHERE id = ${couple.id}`;
  database.change`UPDATE couples SET pebble = 0, ruby = 0 WHERE id = ${former.id}`;
  if (statusOf(context, former) === 'BEFORE_CONNECT') {
    database.change`
      UPDATE OR IGNORE answers SET questionId = there.id
      FROM questions AS here JOIN questions AS there ON there.topic = here.topic
      WHERE here.id = answers.questionId AND here.coupleId = ${former.id}
        AND there.coupleId = ${couple.id}`;
  }
  leaveCouple(context, former);
};

const greetPartner = (context: Context, couple: Couple) => {
  recordHistory(context, couple, 'ConnectCoupleHistorySubset');
  const partnerNickname = callerOf(context).nickname ?? '';
  const myNickname = partnerOf(context, couple)?.nickname ?? '';
  pushToPartner(context, couple, 'CONNECT_COUPLE', { myNickname, partnerNickname });
};

export const couples = {
  Query: {
    couple: (_, _args, context) => findCouple(context),
    coupleStatus: (_, _args, context) => coupleOf(context),
  },

  Mutation: {
    connectCouple(_, { input }: Input<{ uniqueCode: string }>, context) {
      const { database, now } = context;
      const own = coupleOf(context);
      const isConnected = statusOf(context, own) === 'CONNECTED';
      const couple = coupleWithCode(context, input.uniqueCode);
      // The confirmation got lost, or the partner has typed this phone's code a moment sooner.
      if (isConnected && (!couple || couple.id === own.id)) return own;
      const members = couple
        ? database.all<{ leftAt: string | null }>`
            SELECT leftAt FROM members WHERE coupleId = ${couple.id}`
        : [];
      if (!couple || couple.id === own.id || members.length !== 1) {
        throw new Refusal('Nobody waits for a partner with this code.', 'CP0001');
      }
      if (isConnected) throw new Refusal('You are connected already.', 'CP0001');
      moveTo(context, couple);
      database.insert`
        INSERT INTO members (coupleId, userId, seat, watchedPetStep)
        VALUES (${couple.id}, ${callerOf(context).id}, 2, ${couple.petStep})`;
      database.change`
        UPDATE members SET isWelcomePebbleAvailable = 1 WHERE coupleId = ${couple.id}`;
      database.change`UPDATE couples SET connectedAt = ${now} WHERE id = ${couple.id}`;
      greetPartner(context, couple);
      return coupleOf(context);
    },

    restoreCouple(_, { input }: Input<{ uniqueCode: string }>, context) {
      const { database, now } = context;
      const { id } = callerOf(context);
      const own = findCouple(context);
      const couple = coupleWithCode(context, input.uniqueCode);
      const left =
        couple &&
        database.one<{ leftAt: string }>`
          SELECT leftAt FROM members
          WHERE coupleId = ${couple.id} AND userId = ${id} AND leftAt IS NOT NULL`;
      if (!left) throw new Refusal('You have no past with this code.', 'CP0001');
      const leftAt = new Date(left.leftAt);
      const days = hasGold(couple, leftAt) ? GOLD_RECOVERY_DAYS : RECOVERY_DAYS;
      if (now.getTime() > leftAt.getTime() + days * DAY) {
        throw new Refusal('It is too late to bring this couple back.', 'CP0001');
      }
      if (own && statusOf(context, own) === 'CONNECTED') {
        throw new Refusal('You are connected already.', 'CP0001');
      }
      moveTo(context, couple);
      database.change`
        UPDATE members SET leftAt = NULL WHERE coupleId = ${couple.id} AND userId = ${id}`;
      greetPartner(context, couple);
      return coupleOf(context);
    },

    updateCouple(_, { input }: Input<{ startDate?: string; locale?: Language }>, context) {
      const { database, now } = context;
      const couple = coupleOf(context);
      const { startDate, locale } = onlyField(input);
      if (startDate != null) checkedPastDay(startDate, 'start date', now);
      database.change`
        UPDATE couples SET startDate = COALESCE(${startDate}, startDate),
          locale = COALESCE(${locale}, locale)
        WHERE id = ${couple.id}`;
      const updated = coupleOf(context);
      pushToPartner(context, updated, 'UPDATE_COUPLE');
      return updated;
    },
  },

  CoupleNode: {
    status: (couple: Couple, _, context) => statusOf(context, couple),
    pairloTime: ({ pairloTime }: Couple) => (pairloTime === null ? null : slotAt(pairloTime)),
    activePet: (couple: Couple) => ({ pet: petAt(couple, couple.petStep) }),
    activeObjetItem: (_: Couple, _args, context) => furnishedRoom(context),
    me: (_: Couple, _args, context) => callerOf(context),
    partner: (couple: Couple, _, context) => partnerOf(context, couple),
    goldMembershipBuyer: ({ goldMembershipBuyerId }: Couple, _, { database }) =>
      database.one<User>`SELECT * FROM users WHERE id = ${goldMembershipBuyerId}`,
  },

  CoupleStatusPayload: {
    canSetPairloTime: ({ pairloTime }: Couple) => pairloTime === null,
    lastQna: (couple: Couple, _, context) => ({
      isNextQnaCreatable: isNextQuestionDue(context, couple),
      qna: latestQuestion(context, couple),
    }),
  },
} satisfies Resolvers;
