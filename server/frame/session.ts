import { Refusal } from './refusal.ts';
import type { Context } from './world.ts';

/** The id of the user whose session the request carries. */
export const readCallerId = ({ database, tokenHash }: Context) => {
  if (!tokenHash) throw new Refusal('Sign in first.', 'AU0001');
  const session = database.one<{ userId: number; endedAt: string | null }>`
    SELECT userId, endedAt FROM sessions WHERE tokenHash = ${tokenHash}`;
  if (!session) throw new Refusal('This session is unknown.', 'AU0002');
  if (session.endedAt) throw new Refusal('This session has ended.', 'AU0001');
  return session.userId;
};
