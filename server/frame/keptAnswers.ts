import type { Tables } from './database.ts';
import { hashOf } from './hash.ts';
import type { Context } from './world.ts';

/**
 * Answers to changes, for an hour: a phone that lost one sends the same change under the same key once more, and nothing
 * is paid twice. They are kept by session, and only while it lasts.
 *
 * Other words under the same key take the place of the former ones: who wrote them has never heard that they are here.
 */

const KEPT_FOR = 60 * 60 * 1000;
const LONGEST = 64 * 1024;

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
  'keptAnswers-2': 'ALTER TABLE keptAnswers ADD COLUMN inputHash TEXT',
};

/**
 * Whoever signs in anew has forgotten the keys. Since this moment, what the same user adds once more is taken for a
 * repeated request whose answer got lost.
 */
export const repeatsSince = (now: Date) => new Date(now.getTime() - 60_000);

type Data = Record<string, unknown>;

/** A change as its phone asks for it. */
type Asked = { key: string; variables: unknown };

const inputHash = ({ variables }: Asked) => hashOf(JSON.stringify(variables ?? {}));

const anHourAgo = (now: Date) => new Date(now.getTime() - KEPT_FOR);

/** What came of it, or the ids in what came of its former words. */
export const findKeptAnswer = (
  { database, now, tokenHash }: Context,
  asked: Asked,
): { answer?: Data; formerIds?: string[] } => {
  const kept = database.one<{ data: string; inputHash: string | null }>`
    SELECT data, inputHash FROM keptAnswers JOIN sessions USING (tokenHash)
    WHERE tokenHash = ${tokenHash} AND endedAt IS NULL
      AND key = ${asked.key} AND keptAt > ${anHourAgo(now)}`;
  if (!kept) return {};
  const formerIds: string[] = [];
  const answer = JSON.parse(kept.data, (name, value) => {
    if (name === 'id') formerIds.push(value);
    return value;
  });
  const isChanged = kept.inputHash !== null && kept.inputHash !== inputHash(asked);
  return isChanged ? { formerIds } : { answer };
};

export const keepAnswer = ({ database, now, tokenHash }: Context, asked: Asked, answer: Data) => {
  const data = JSON.stringify(answer);
  if (Buffer.byteLength(data) > LONGEST) return;
  database.change`
    INSERT OR REPLACE INTO keptAnswers (tokenHash, key, keptAt, data, inputHash)
    VALUES (${tokenHash}, ${asked.key}, ${now}, ${data}, ${inputHash(asked)})`;
};

export const keepUp = ({ database, now }: Context) => {
  database.change`DELETE FROM keptAnswers WHERE keptAt <= ${anHourAgo(now)}`;
};
