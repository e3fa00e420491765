/*
 * Signs users in and out, stores their profile, device, push token and agreements, and decides
 * what a caller may see of a user. Signing in turns a provider's token into a user row and a fresh
 * session, after ending the sessions before it; signing out shares that ending step. The other
 * mutations write to the caller's own row and answer with the caller, whose visible part
 * UserNode.subset then works out from the couple.
 */
import { randomBytes } from 'node:crypto';
import { NICKNAME_MAX_LENGTH } from '../../src/rules.ts';
import { DAY } from '../frame/clock.ts';
import { hashOf } from '../frame/hash.ts';
import { checkedText, onlyField } from '../frame/input.ts';
import { once } from '../frame/once.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import {
  callerOf,
  coupleOf,
  findCouple,
  type Language,
  type Member,
  membersOf,
  type User,
} from './caller.ts';
import { checkedPastDay, foundCouple } from './couples.ts';
import { refreshPartner } from './pushes.ts';
import { type Provider, verifySocialToken } from './social.ts';

const ENDED_SESSION_DAYS = 30;

const endSession = ({ database, now, attend }: Context, userId: number) => {
  // Sessions that ended earlier keep their first endedAt, from which keepUp counts the days until
  // it deletes them.
  database.change`
    UPDATE sessions SET endedAt = ${now} WHERE userId = ${userId} AND endedAt IS NULL`;
  database.change`DELETE FROM messages WHERE userId = ${userId}`;
  attend(userId);
};

const readMembers = (context: Context) => membersOf(context, coupleOf(context));

/** The two as they are when a request answers: read once, however many names it holds. */
export const shownMembers = (context: Context) => once(context, readMembers);

/**
 * Puts the token that the provider should use first and the other second, then insists on exactly
 * the first. KAKAO with an accessToken passes; KAKAO with both tokens, or with an idToken alone,
 * is refused.
 */
const tokenOf = ({ provider, idToken, accessToken }: SigninInput) => {
  const givesIdToken = provider === 'APPLE' || provider === 'GOOGLE';
  const [token, other] = givesIdToken ? [idToken, accessToken] : [accessToken, idToken];
  if (!token || other)
    throw new Refusal('This provider signs in with its own kind of token alone.');
  return token;
};

type SigninInput = { provider: Provider; idToken?: string | null; accessToken?: string | null };
type DeviceInfo = {
  model: string;
  systemName: string;
  systemVersion: string;
  appVersion: string;
  isEmulator: boolean;
};

/** Messages for phones that never came back, and sessions that nobody asks for any more. */
export const keepUp = ({ database, now }: Context) => {
  // Dates are bound as ISO texts, which sort by time, so the comparisons below work on plain text.
  // A row exactly as old as the limit is deleted too.
  const daysAgo = (days: number) => new Date(now.getTime() - days * DAY);
  database.change`DELETE FROM messages WHERE createdAt <= ${daysAgo(1)}`;
  database.change`DELETE FROM sessions WHERE endedAt <= ${daysAgo(ENDED_SESSION_DAYS)}`;
};

export const resolvers = {
  Query: {
    me: (_, _args, context) => callerOf(context),
  },

  Mutation: {
    ssoSignin(_, { input }: Input<SigninInput>, context) {
      const { database, now } = context;
      // Comes before any write, so a refused token leaves no user behind and ends no session.
      const account = verifySocialToken(context, input.provider, tokenOf(input));
      // A returning user hits the conflict and nothing is inserted. That is why the row is read
      // back by provider and account instead of relying on a new row's id.
      database.change`
        INSERT INTO users (createdAt, updatedAt, provider, providerAccountId)
        VALUES (${now}, ${now}, ${input.provider}, ${account}) ON CONFLICT DO NOTHING`;
      const user = database.one<User>`
        SELECT * FROM users WHERE provider = ${input.provider} AND providerAccountId = ${account}`;
      if (!user) throw new Error('A user vanished while signing in.');
      // Must run before the new session is inserted, since it ends every open session of this user
      // and would end the new one as well.
      endSession(context, user.id);
      const accessToken = randomBytes(32).toString('base64url');
      // The database gets the hash alone. The token itself goes out in this answer and cannot be
      // read back later.
      context.tokenHash = hashOf(accessToken);
      database.insert`
        INSERT INTO sessions (tokenHash, userId, createdAt)
        VALUES (${context.tokenHash}, ${user.id}, ${now})`;
      return { accessToken, me: user };
    },

    signout(_, _args, context) {
      const { callerId: id } = context;
      // Clears the push token along with the session, so that the signed-out user's row no longer
      // points to a phone.
      context.database.change`UPDATE users SET fcmToken = NULL WHERE id = ${id}`;
      endSession(context, id);
      return true;
    },

    initUserInfo(
      _,
      { input }: Input<{ nickname: string; birth: string; startDate: string; locale: Language }>,
      context,
    ) {
      const { database, now, callerId: id } = context;
      // All three inputs are checked before the first write, so a refusal changes nothing.
      const nickname = checkedText(input.nickname.trim(), 'nickname', NICKNAME_MAX_LENGTH);
      const birth = checkedPastDay(input.birth, 'birthday', now);
      const startDate = checkedPastDay(input.startDate, 'start date', now);
      database.change`
        UPDATE users SET nickname = ${nickname}, birth = ${birth}, updatedAt = ${now},
          isMarketingAgreementAllowed = 0, isNightAgreementAllowed = 0
        WHERE id = ${id}`;
      // Makes the mutation repeatable: the first call founds a couple, and a later one updates the
      // couple that is there. Each call also sets both agreements back to 0.
      const couple = findCouple(context);
      if (!couple) foundCouple(context, { startDate, locale: input.locale });
      else {
        // The confirmation got lost, and some of it may have been changed since.
        database.change`
          UPDATE couples SET startDate = ${startDate}, locale = ${input.locale}
          WHERE id = ${couple.id}`;
        refreshPartner(context, couple);
      }
      return callerOf(context);
    },

    updateUser(
      _,
      { input }: Input<{ nickname?: string; birth?: string; bloodType?: string }>,
      context,
    ) {
      const { database, now, callerId: id } = context;
      const couple = coupleOf(context);
      const { birth, bloodType, ...names } = onlyField(input);
      const nickname =
        names.nickname == null
          ? null
          : checkedText(names.nickname, 'nickname', NICKNAME_MAX_LENGTH);
      if (birth != null) checkedPastDay(birth, 'birthday', now);
      // A field that is missing or null is bound as NULL, and COALESCE then keeps the stored
      // value. So a call can replace a value but not clear it.
      database.change`
        UPDATE users SET updatedAt = ${now}, nickname = COALESCE(${nickname}, nickname),
          birth = COALESCE(${birth}, birth), bloodType = COALESCE(${bloodType}, bloodType)
        WHERE id = ${id}`;
      refreshPartner(context, couple);
      return callerOf(context);
    },

    updateUserDeviceInfo(_, { input }: Input<DeviceInfo>, context) {
      const { callerId: id } = context;
      // Limits each value by its length as text, so the boolean passes as "true" or "false". The
      // whole input is stored as JSON, which UserNode.subset parses again.
      for (const value of Object.values(input)) {
        if (String(value).length > 200) throw new Refusal('This is no device of this world.');
      }
      context.database.change`
        UPDATE users SET deviceInfo = ${JSON.stringify(input)} WHERE id = ${id}`;
      return callerOf(context);
    },

    updateUserFcmToken(_, { input }: Input<{ fcmToken: string }>, context) {
      const { database, callerId: id } = context;
      const { fcmToken } = input;
      if (!fcmToken || fcmToken.length > 4096) throw new Refusal('This is no push token.');
      // Takes the token from whoever holds it before giving it to the caller, so one phone's token
      // belongs to one user at a time. In the other order the caller would lose it again.
      database.change`UPDATE users SET fcmToken = NULL WHERE fcmToken = ${fcmToken}`;
      database.change`UPDATE users SET fcmToken = ${fcmToken} WHERE id = ${id}`;
      return callerOf(context);
    },

    updateUserAgreement_240423(
      _,
      { input }: Input<{ agreementType: 'MARKETING' | 'NIGHT_MARKETING' }>,
      context,
    ) {
      const { database, callerId: id } = context;
      // Each call flips the stored value, 0 to 1 or 1 to 0, so sending the same request twice ends
      // where it began.
      if (input.agreementType === 'MARKETING') {
        database.change`
          UPDATE users SET isMarketingAgreementAllowed = NOT isMarketingAgreementAllowed
          WHERE id = ${id}`;
      } else {
        database.change`
          UPDATE users SET isNightAgreementAllowed = NOT isNightAgreementAllowed
          WHERE id = ${id}`;
      }
      return { user: callerOf(context) };
    },
  },

  UserNode: {
    auth: ({ provider }: User) => ({ provider }),

    subset(user: User & { profile?: object }, _, context) {
      if (user.profile) return user.profile;
      const isCaller = user.id === context.callerId;
      const couple = findCouple(context);
      // A partner who has left may live in another couple by now, which is none of the caller's business.
      const isPresent = ({ id, leftAt }: Member) => id === user.id && !leftAt;
      // A caller without a couple is inactive even to themselves. The members are read just when
      // the user shown is somebody else.
      if (!couple || !(isCaller || shownMembers(context).some(isPresent))) {
        return { __typename: 'InactiveUserSubset', status: 'INACTIVE' };
      }
      // A partner sees nickname, birthday and blood type, but gets null for the push token and
      // device info.
      return {
        __typename: 'ActiveUserSubset',
        status: 'ACTIVE',
        nickname: user.nickname,
        birth: user.birth,
        bloodType: user.bloodType,
        fcmToken: isCaller ? user.fcmToken : null,
        deviceInfo: isCaller && user.deviceInfo ? JSON.parse(user.deviceInfo) : null,
        agreement: user,
        couple,
      };
    },
  },
} satisfies Resolvers;
