import { randomBytes } from 'node:crypto';
import { type Clock, createClock } from './clock.ts';
import { type Database, openDatabase } from './database.ts';
import type { Domain } from './domain.ts';
import { hashOf } from './hash.ts';
import { once } from './once.ts';
import { createPhones, type Phones } from './phones.ts';
import { readCallerId } from './session.ts';
import { settingsOf } from './settings.ts';

/** Everything that one server knows. Tests keep many of them side by side, so nothing of this is ever global. */
export type World = {
  domains: Domain[];
  database: Database;
  clock: Clock;
  phones: Phones;
  /** Signs the tokens of made-up social accounts, which live for minutes and may end with the server. */
  socialKey: Buffer;
  /** What a test has changed in the settings. */
  settings: Record<string, unknown>;
};

/** What a request works with. Its moment stays the same throughout. */
export type Context = {
  domains: Domain[];
  database: Database;
  now: Date;
  /** The address under which the phone reaches this server. */
  origin: string;
  /** Where the phone is, such as "Asia/Seoul", if it says so. */
  timeZone?: string;
  socialKey: Buffer;
  /** The session's token, hashed as it is stored; absent without one. */
  tokenHash?: string;
  /** Who asks. A request without a session is refused when this is read. */
  readonly callerId: number;
  /** What the same press has made before, in other words, while its phone heard no answer. */
  formerIds: string[];
  /** What `once` has read. */
  known: Map<unknown, unknown>;
  settings(): Record<string, unknown>;
  /** Looks after these users' phones once the request's changes are stored. */
  attend(userId: number): void;
};

export const createWorld = (databasePath: string, domains: Domain[]): World => {
  const database = openDatabase(
    databasePath,
    domains.map(({ tables = {} }) => tables),
  );
  const clock = createClock();
  return {
    domains,
    database,
    clock,
    phones: createPhones(database, clock),
    socialKey: randomBytes(32),
    settings: {},
  };
};

type Sender = { origin: string; authorization?: string | null; timeZone?: string };

/** All of a request in one transaction: it changes everything that it means to, or nothing. */
export const inTransaction = <Result>(
  { domains, database, clock, phones, socialKey, settings }: World,
  { origin, authorization, timeZone }: Sender,
  work: (context: Context) => Result,
): Result => {
  const attended = new Set<number>();
  const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1];
  const result = database.transaction(() =>
    work({
      domains,
      database,
      now: clock.now(),
      origin,
      timeZone,
      socialKey,
      tokenHash: token && hashOf(token),
      get callerId() {
        return once(this, readCallerId);
      },
      formerIds: [],
      known: new Map(),
      settings: () => settingsOf({ settings }),
      attend: (userId) => attended.add(userId),
    }),
  );
  for (const userId of attended) phones.attend(userId);
  return result;
};
