import { BASIC_RECOVERY_PERIOD, PREMIUM_RECOVERY_PERIOD } from '../../src/rules.ts';
import { DAY } from '../frame/clock.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, findCouple } from './caller.ts';
import { refreshPartner } from './pushes.ts';

/** A couple that never had a partner ends with its founder; any other waits for the one who has left. */
export const leaveCouple = ({ database, now }: Context, couple: Couple, userId: number) => {
  if (couple.connectedAt) {
    database.change`
      UPDATE members SET leftAt = ${now}, isNewHistory = 0, isWelcomePebbleAvailable = 0
      WHERE coupleId = ${couple.id} AND userId = ${userId}`;
  } else {
    database.change`DELETE FROM couples WHERE id = ${couple.id}`;
  }
};

/**
 * Takes away what nobody can come back to: the words of members who left too long ago, couples that both have left, and
 * accounts that belong nowhere any more. Of these an empty record stays, as others may still refer to it.
 */
export const forgetParted = ({ database, now }: Context) => {
  const daysAgo = (days: number) => new Date(now.getTime() - days * DAY);
  const parted = database.all<{ coupleId: number; userId: number }>`
    SELECT coupleId, userId FROM members JOIN couples ON couples.id = coupleId
    WHERE leftAt < CASE WHEN premiumDeadline >= leftAt
      THEN ${daysAgo(PREMIUM_RECOVERY_PERIOD)} ELSE ${daysAgo(BASIC_RECOVERY_PERIOD)} END`;
  for (const { coupleId, userId } of parted) {
    database.change`
      DELETE FROM answers WHERE userId = ${userId}
        AND questionId IN (SELECT id FROM questions WHERE coupleId = ${coupleId})`;
    database.change`
      DELETE FROM bookmarks WHERE userId = ${userId}
        AND questionId IN (SELECT id FROM questions WHERE coupleId = ${coupleId})`;
    database.change`
      DELETE FROM comments WHERE userId = ${userId}
        AND questionId IN (SELECT id FROM questions WHERE coupleId = ${coupleId})`;
    // These tell nicknames. The alarm list no longer shows them.
    database.change`
      DELETE FROM histories WHERE coupleId = ${coupleId} AND createdAt < ${daysAgo(BASIC_RECOVERY_PERIOD)}`;
    database.change`DELETE FROM members WHERE coupleId = ${coupleId} AND userId = ${userId}`;
    database.change`
      DELETE FROM couples WHERE id = ${coupleId}
        AND NOT EXISTS (SELECT 1 FROM members WHERE coupleId = ${coupleId})`;
  }
  database.change`
    UPDATE users SET providerAccountId = 'forgotten ' || id
    WHERE nickname IS NULL AND providerAccountId NOT LIKE 'forgotten %'
      AND NOT EXISTS (SELECT 1 FROM members WHERE userId = users.id)
      AND NOT EXISTS (SELECT 1 FROM sessions WHERE userId = users.id AND endedAt IS NULL)`;
};

/** Takes away what has waited long enough. */
export const keepUp = forgetParted;

export const resolvers = {
  Mutation: {
    resetUser(_, _args, context) {
      const couple = findCouple(context);
      if (!couple) return true;
      refreshPartner(context, couple);
      leaveCouple(context, couple, context.callerId);
      // A user who comes back introduces themself anew.
      context.database.change`
        UPDATE users SET updatedAt = ${context.now}, nickname = NULL, birth = NULL,
          bloodType = NULL, fcmToken = NULL, deviceInfo = NULL,
          isMarketingAgreementAllowed = 0, isNightAgreementAllowed = 0
        WHERE id = ${context.callerId}`;
      return true;
    },
  },
} satisfies Resolvers;
