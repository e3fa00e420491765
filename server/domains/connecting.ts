import { globalId } from '../frame/ids.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import {
  type Couple,
  callerOf,
  coupleOf,
  findCouple,
  findCoupleOf,
  membersOf,
  partnerOf,
  statusOf,
} from './caller.ts';
import { bringDiary } from './diary.ts';
import { bringFurniture } from './furnishing.ts';
import { recordHistory } from './histories.ts';
import { bringItems } from './items.ts';
import { takeMemosAlong } from './memos.ts';
import { forgetParted, leaveCouple } from './parting.ts';
import { bringOutfits } from './petSkins.ts';
import { pushToPartner } from './pushes.ts';

const coupleWithCode = ({ database }: Context, code: string) =>
  database.one<Couple>`
    SELECT * FROM couples WHERE uniqueCode = ${code.trim().toUpperCase()}`;

/** Gives up the user's couple for another one. What they own comes along. */
const moveTo = (context: Context, userId: number, couple: Couple) => {
  const { database } = context;
  const former = findCoupleOf(context, userId);
  if (!former) return;
  database.change`
    UPDATE couples SET pebble = pebble + ${former.pebble}, ruby = ruby + ${former.ruby}
    WHERE id = ${couple.id}`;
  database.change`UPDATE couples SET pebble = 0, ruby = 0 WHERE id = ${former.id}`;
  bringFurniture(context, former, couple);
  bringOutfits(context, former, couple);
  bringDiary(context, former, couple);
  bringItems(context, former, couple);
  if (!former.connectedAt) {
    database.change`
      UPDATE OR IGNORE answers SET questionId = there.id
      FROM questions AS here JOIN questions AS there ON there.topic = here.topic
      WHERE here.id = answers.questionId AND here.coupleId = ${former.id}
        AND there.coupleId = ${couple.id}`;
    takeMemosAlong(context, former, couple);
  }
  leaveCouple(context, former, userId);
};

/** `known` is the couple that the partner's phone still shows. */
const greetPartner = (context: Context, couple: Couple, known = couple) => {
  recordHistory(context, couple, 'ConnectCoupleHistorySubset');
  pushToPartner(context, couple, 'CONNECT_COUPLE', {
    coupleId: globalId('CoupleNode', known.id),
    partnerNickname: callerOf(context).nickname ?? '',
    myNickname: partnerOf(context, couple)?.nickname ?? '',
  });
};

const comeBack = (context: Context, userId: number, couple: Couple) => {
  moveTo(context, userId, couple);
  context.database.change`
    UPDATE members SET leftAt = NULL WHERE coupleId = ${couple.id} AND userId = ${userId}`;
};

/** The couple that both have left: the caller, and the one who has founded this couple since and is alone there. */
const findCommonPast = (context: Context, { id, connectedAt }: Couple) =>
  connectedAt
    ? undefined
    : context.database.one<Couple & { partnerId: number }>`
        SELECT couples.*, theirs.userId AS partnerId
        FROM members AS mine
          JOIN members AS theirs ON theirs.coupleId = mine.coupleId AND theirs.seat <> mine.seat
          JOIN members AS today ON today.userId = theirs.userId AND today.coupleId = ${id}
          JOIN couples ON couples.id = mine.coupleId
        WHERE mine.userId = ${callerOf(context).id}
          AND mine.leftAt IS NOT NULL AND theirs.leftAt IS NOT NULL
        ORDER BY mine.leftAt DESC`;

export const resolvers = {
  Mutation: {
    connectCouple(_, { input }: Input<{ uniqueCode: string }>, context) {
      const { database, now } = context;
      const { id } = callerOf(context);
      const own = coupleOf(context);
      const isConnected = statusOf(context, own) === 'CONNECTED';
      const couple = coupleWithCode(context, input.uniqueCode);
      // The confirmation got lost, or the partner has typed this phone's code a moment sooner.
      if (isConnected && (!couple || couple.id === own.id)) return own;
      if (!couple || couple.id === own.id || couple.connectedAt) {
        throw new Refusal('Nobody waits for a partner with this code.', 'CP0001');
      }
      if (isConnected) throw new Refusal('You are connected already.', 'CP0001');
      moveTo(context, id, couple);
      database.insert`
        INSERT INTO members (coupleId, userId, seat, watchedPetStep)
        VALUES (${couple.id}, ${id}, 2, ${couple.petStep})`;
      database.change`
        UPDATE members SET isWelcomePebbleAvailable = 1 WHERE coupleId = ${couple.id}`;
      database.change`UPDATE couples SET connectedAt = ${now} WHERE id = ${couple.id}`;
      greetPartner(context, couple);
      return coupleOf(context);
    },

    restoreCouple(_, { input }: Input<{ uniqueCode: string }>, context) {
      forgetParted(context);
      const { id } = callerOf(context);
      const own = findCouple(context);
      const named = coupleWithCode(context, input.uniqueCode);
      if (own && statusOf(context, own) === 'CONNECTED') {
        // The confirmation got lost.
        if (named?.id === own.id) return own;
        throw new Refusal('You are connected already.', 'CP0001');
      }
      const isPast =
        named && membersOf(context, named).some((member) => member.id === id && member.leftAt);
      const common = named && !isPast ? findCommonPast(context, named) : undefined;
      const couple = isPast ? named : common;
      if (!couple) throw new Refusal('There is no past to come back to with this code.', 'CP0001');
      comeBack(context, id, couple);
      if (common) comeBack(context, common.partnerId, couple);
      greetPartner(context, couple, named);
      return coupleOf(context);
    },
  },
} satisfies Resolvers;
