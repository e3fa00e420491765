import { once } from '../frame/once.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Context } from '../frame/world.ts';
import type { Provider } from './social.ts';

/** Who asks, and to which couple they belong. Every other domain reaches records through these alone. */

export const languages = ['en', 'es', 'de', 'fr', 'ko', 'ja', 'tw'] as const;
export type Language = (typeof languages)[number];

export type User = {
  id: number;
  createdAt: string;
  updatedAt: string;
  provider: Provider;
  nickname: string | null;
  birth: string | null;
  bloodType: string | null;
  fcmToken: string | null;
  deviceInfo: string | null;
  isMarketingAgreementAllowed: number;
  isNightAgreementAllowed: number;
  adRewardDay: string | null;
  adRewardCount: number;
};

export type Couple = {
  id: number;
  createdAt: string;
  connectedAt: string | null;
  uniqueCode: string;
  locale: Language;
  startDate: string;
  pebble: number;
  ruby: number;
  premiumDeadline: string | null;
  goldMembershipBuyerId: number | null;
  /** Minutes after midnight, UTC. */
  pairloTime: number | null;
  petKind: 'CA' | 'CB' | 'CO' | 'CAB';
  petStep: number;
  petName: string | null;
};

export type Member = User & {
  leftAt: string | null;
  watchedPetStep: number;
  isNewHistory: number;
  isWelcomePebbleAvailable: number;
};

/** Read anew each time: most changes of a user answer with what they have made of them. */
export const callerOf = ({ database, callerId }: Context) =>
  database.one<User>`SELECT * FROM users WHERE id = ${callerId}` as User;

export const findCoupleOf = ({ database }: Context, userId: number) =>
  database.one<Couple>`
    SELECT couples.* FROM members JOIN couples ON couples.id = members.coupleId
    WHERE userId = ${userId} AND leftAt IS NULL`;

const readCouple = (context: Context) => findCoupleOf(context, context.callerId);

/** Undefined before the end of onboarding. */
export const findCouple = (context: Context) => once(context, readCouple);

export const coupleOf = (context: Context) => {
  const couple = findCouple(context);
  if (!couple) throw new Refusal('Introduce yourself first.');
  return couple;
};

/** What the couple has become by this request's own changes: a purchase, a new partner. */
export const reloadCouple = (context: Context) => {
  context.known.delete(readCouple);
  return coupleOf(context);
};

export const membersOf = ({ database }: Context, { id }: Couple) =>
  database.all<Member>`
    SELECT users.*, members.* FROM members JOIN users ON users.id = members.userId
    WHERE coupleId = ${id} ORDER BY seat`;

/** The caller as a member of their couple. */
export const memberOf = (context: Context, couple: Couple) => {
  const member = membersOf(context, couple).find(({ id }) => id === context.callerId);
  if (!member) throw new Error('The caller is no member of their own couple.');
  return member;
};

/** Undefined before the end of onboarding. */
export const findMember = (context: Context) => {
  const couple = findCouple(context);
  return couple && memberOf(context, couple);
};

/** The other member, who may have left. Undefined also once they can't come back any more. */
export const partnerOf = (context: Context, couple: Couple) =>
  membersOf(context, couple).find(({ id }) => id !== context.callerId);

export const statusOf = (context: Context, couple: Couple) => {
  if (!couple.connectedAt) return 'BEFORE_CONNECT';
  const partner = partnerOf(context, couple);
  return partner && !partner.leftAt ? 'CONNECTED' : 'PARTNER_LEFT';
};

/** What is new is written for two. What is there already can be changed alone, too. */
export const writingCouple = (context: Context) => {
  const couple = coupleOf(context);
  if (statusOf(context, couple) !== 'CONNECTED') throw new Refusal('Connect with a partner first.');
  return couple;
};
