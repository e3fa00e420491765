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
  reloadCouple,
  statusOf,
} from './caller.ts';
import { recordHistory } from './histories.ts';
import { forgetParted, leaveCouple } from './parting.ts';
import { pushToPartner } from './pushes.ts';

/** People type codes in groups, and in small letters. */
const coupleWithCode = ({ database }: Context, code: string) =>
  database.one<Couple>`
    SELECT * FROM couples WHERE uniqueCode = ${code.replace(/[\s\p{Dash}]/gu, '').toUpperCase()}`;

/**
 * Gives up the user's couple for another one. What they have collected alone comes along. A couple that was two keeps
 * everything, gold among it: they may come back to it.
 */
const moveTo = (context: Context, userId: number, couple: Couple) => {
  const former = findCoupleOf(context, userId);
  if (!former) return;
  if (!former.connectedAt) {
    const move = { from: former.id, to: couple.id };
    for (const domain of context.domains) domain.bringAlong?.(context, move);
  }
  leaveCouple(context, former, userId);
};

/** `known` is the couple that the partner's phone still shows. */
const greetPartner = (context: Context, couple: Couple, known = couple) => {
  const partner = partnerOf(context, couple);
  if (!partner || partner.leftAt) return;
  recordHistory(context, couple, 'ConnectCoupleHistorySubset');
  pushToPartner(context, couple, 'CONNECT_COUPLE', {
    coupleId: globalId('CoupleNode', known.id),
    partnerNickname: callerOf(context).nickname ?? '',
    myNickname: partner.nickname ?? '',
  });
};

const comeBack = (context: Context, userId: number, couple: Couple) => {
  if (findCoupleOf(context, userId)?.id === couple.id) return;
  moveTo(context, userId, couple);
  context.database.change`
    UPDATE members SET leftAt = NULL WHERE coupleId = ${couple.id} AND userId = ${userId}`;
};

/**
 * Brings back the couple that the caller was with the one who is alone behind this code, if there is one. Either of them
 * may still be in it.
 */
const reunite = (context: Context, named: Couple) => {
  const { callerId: id } = context;
  const [partner, ...others] = membersOf(context, named).filter(({ leftAt }) => !leftAt);
  if (!partner || others.length) return undefined;
  const past = context.database.one<Couple>`
    SELECT couples.* FROM members AS mine
      JOIN members AS theirs ON theirs.coupleId = mine.coupleId AND theirs.seat <> mine.seat
      JOIN couples ON couples.id = mine.coupleId
    WHERE mine.userId = ${id} AND theirs.userId = ${partner.id}
    ORDER BY mine.leftAt IS NOT NULL, mine.leftAt DESC`;
  if (!past) return undefined;
  comeBack(context, id, past);
  comeBack(context, partner.id, past);
  greetPartner(context, past, named);
  return reloadCouple(context);
};

/** The connection that the caller has. Its confirmation got lost, or the partner has typed this phone's code sooner. */
const findConnection = (context: Context, named?: Couple) => {
  const own = findCouple(context);
  if (!own || statusOf(context, own) !== 'CONNECTED') return undefined;
  if (named && named.id !== own.id) throw new Refusal('You are connected already.', 'CP0001');
  return own;
};

export const resolvers = {
  Mutation: {
    connectCouple(_, { input }: Input<{ uniqueCode: string }>, context) {
      forgetParted(context);
      const { database, now, callerId: id } = context;
      const own = coupleOf(context);
      const couple = coupleWithCode(context, input.uniqueCode);
      const connected = findConnection(context, couple) ?? (couple && reunite(context, couple));
      if (connected) return connected;
      if (!couple || couple.id === own.id || couple.connectedAt) {
        throw new Refusal('Nobody waits for a partner with this code.', 'CP0001');
      }
      moveTo(context, id, couple);
      database.insert`
        INSERT INTO members (coupleId, userId, seat, watchedPetStep)
        VALUES (${couple.id}, ${id}, 2, ${couple.petStep})`;
      database.change`
        UPDATE members SET isWelcomePebbleAvailable = 1 WHERE coupleId = ${couple.id}`;
      database.change`UPDATE couples SET connectedAt = ${now} WHERE id = ${couple.id}`;
      greetPartner(context, couple);
      return reloadCouple(context);
    },

    restoreCouple(_, { input }: Input<{ uniqueCode: string }>, context) {
      forgetParted(context);
      const { callerId: id } = context;
      const couple = coupleWithCode(context, input.uniqueCode);
      const connected = findConnection(context, couple) ?? (couple && reunite(context, couple));
      if (connected) return connected;
      const hasLeft =
        couple && membersOf(context, couple).some((member) => member.id === id && member.leftAt);
      if (!hasLeft) {
        throw new Refusal('There is no past to come back to with this code.', 'CP0001');
      }
      comeBack(context, id, couple);
      greetPartner(context, couple);
      return reloadCouple(context);
    },
  },
} satisfies Resolvers;
