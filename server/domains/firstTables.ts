import type { Tables } from '../frame/database.ts';

/** What the server began with. A domain that came later has its tables in its own file. */
export const tables: Tables = {
  'first-1': `
  CREATE TABLE socialAccounts (
    id INTEGER PRIMARY KEY,
    provider TEXT NOT NULL,
    name TEXT NOT NULL,
    UNIQUE (provider, name)
  ) STRICT;

  CREATE TABLE users (
    id INTEGER PRIMARY KEY,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    provider TEXT NOT NULL,
    providerAccountId TEXT NOT NULL,
    nickname TEXT,
    birth TEXT,
    bloodType TEXT,
    fcmToken TEXT UNIQUE,
    deviceInfo TEXT,
    isMarketingAgreementAllowed INTEGER NOT NULL DEFAULT 0,
    isNightAgreementAllowed INTEGER NOT NULL DEFAULT 0,
    adRewardDay TEXT,
    adRewardCount INTEGER NOT NULL DEFAULT 0,
    UNIQUE (provider, providerAccountId)
  ) STRICT;

  CREATE TABLE sessions (
    tokenHash TEXT PRIMARY KEY,
    userId INTEGER NOT NULL REFERENCES users,
    createdAt TEXT NOT NULL,
    endedAt TEXT
  ) STRICT;
  CREATE UNIQUE INDEX oneSessionEach ON sessions (userId) WHERE endedAt IS NULL;

  CREATE TABLE couples (
    id INTEGER PRIMARY KEY,
    createdAt TEXT NOT NULL,
    connectedAt TEXT,
    uniqueCode TEXT NOT NULL UNIQUE,
    locale TEXT NOT NULL,
    startDate TEXT NOT NULL,
    pebble INTEGER NOT NULL DEFAULT 0 CHECK (pebble >= 0),
    ruby INTEGER NOT NULL DEFAULT 0 CHECK (ruby >= 0),
    premiumDeadline TEXT,
    goldMembershipBuyerId INTEGER REFERENCES users,
    pairloTime INTEGER,
    nextPairloTimeAt TEXT,
    petKind TEXT NOT NULL,
    petStep INTEGER NOT NULL DEFAULT 0,
    petName TEXT
  ) STRICT;
  CREATE INDEX couplesByNextPairloTime ON couples (nextPairloTimeAt);

  CREATE TABLE members (
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    userId INTEGER NOT NULL REFERENCES users,
    seat INTEGER NOT NULL CHECK (seat IN (1, 2)),
    leftAt TEXT,
    watchedPetStep INTEGER NOT NULL DEFAULT 0,
    isNewHistory INTEGER NOT NULL DEFAULT 0,
    isWelcomePebbleAvailable INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (coupleId, userId),
    UNIQUE (coupleId, seat)
  ) STRICT;
  CREATE UNIQUE INDEX oneCoupleEach ON members (userId) WHERE leftAt IS NULL;

  CREATE TABLE questions (
    id INTEGER PRIMARY KEY,
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    number INTEGER NOT NULL,
    topic TEXT NOT NULL,
    locale TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    UNIQUE (coupleId, number)
  ) STRICT;

  CREATE TABLE answers (
    questionId INTEGER NOT NULL REFERENCES questions ON DELETE CASCADE,
    userId INTEGER NOT NULL REFERENCES users,
    emotion TEXT NOT NULL,
    text TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    PRIMARY KEY (questionId, userId)
  ) STRICT;

  CREATE TABLE bookmarks (
    questionId INTEGER NOT NULL REFERENCES questions ON DELETE CASCADE,
    userId INTEGER NOT NULL REFERENCES users,
    PRIMARY KEY (questionId, userId)
  ) STRICT;

  CREATE TABLE comments (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    questionId INTEGER NOT NULL REFERENCES questions ON DELETE CASCADE,
    userId INTEGER NOT NULL REFERENCES users,
    text TEXT NOT NULL,
    createdAt TEXT NOT NULL
  ) STRICT;
  CREATE INDEX commentsByQuestion ON comments (questionId);

  CREATE TABLE histories (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    createdAt TEXT NOT NULL,
    event TEXT NOT NULL,
    details TEXT NOT NULL
  ) STRICT;
  CREATE INDEX historiesByCouple ON histories (coupleId);

  CREATE TABLE messages (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    userId INTEGER NOT NULL REFERENCES users,
    createdAt TEXT NOT NULL,
    content TEXT NOT NULL
  ) STRICT;
  CREATE INDEX messagesByUser ON messages (userId)
  `,
  // Also those who have left.
  'first-2': 'CREATE INDEX membersByUser ON members (userId)',
  // For what is cleared away every few seconds.
  'first-3': `
  CREATE INDEX messagesByTime ON messages (createdAt);
  CREATE INDEX endedSessions ON sessions (endedAt) WHERE endedAt IS NOT NULL`,
};
