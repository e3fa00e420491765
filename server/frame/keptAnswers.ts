import type { Tables } from './database.ts';
import type { Context } from './world.ts';

/**
 * Answers to changes, for an hour: a phone that lost one sends the same change under the same key once more, and nothing
 * is paid twice. They are kept by session, and only while it lasts.
 */

const KEPT_FOR = 60 * 60 * 1000;
const LONGEST = 20 * 1024;

export const tables: Tables = {
  'keptAnswers-1': `
    CREATE TABLE keptAnswers (
      tokenHash TEXT NOT NULL REFERENCES sessions ON DELETE CASCADE,
      key TEXT NOT NULL,
      keptAt TEXT NOT NULL,
      data TEXT NOT NULL,
      PRIMARY KEY (tokenHash, key)
    ) STRICT;
    CREATE INDEX keptAnswersByTime ON keptAnswers (keptAt)`,
};

/**
 * A reloaded phone has forgotten its keys. Since this moment, what the same user adds once more is taken for a repeated
 * request whose answer got lost.
 */
export const repeatsSince = (now: Date) => new Date(now.getTime() - 60_000);

type Data = Record<string, unknown>;

const anHourAgo = (now: Date) => new Date(now.getTime() - KEPT_FOR);

export const findKeptAnswer = (
  { database, now, tokenHash }: Context,
  key: string,
): Data | undefined => {
  const kept = database.one<{ data: string }>`
    SELECT data FROM keptAnswers JOIN sessions USING (tokenHash)
    WHERE tokenHash = ${tokenHash} AND endedAt IS NULL
      AND key = ${key} AND keptAt > ${anHourAgo(now)}`;
  return kept && JSON.parse(kept.data);
};

export const keepAnswer = ({ database, now, tokenHash }: Context, key: string, answer: Data) => {
  const data = JSON.stringify(answer);
  if (Buffer.byteLength(data) > LONGEST) return;
  database.change`
    INSERT OR REPLACE INTO keptAnswers (tokenHash, key, keptAt, data)
    VALUES (${tokenHash}, ${key}, ${now}, ${data})`;
};

export const keepUp = ({ database, now }: Context) => {
  database.change`DELETE FROM keptAnswers WHERE keptAt <= ${anHourAgo(now)}`;
};
