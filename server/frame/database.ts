import { DatabaseSync, type StatementSync } from 'node:sqlite';
import { hashOf } from './hash.ts';

/**
 * The steps from an empty file to a domain's tables of today, by name: 'memos-1', 'memos-2' … Each runs once on every
 * data file, so a step that has been released is never changed: a new one follows it.
 *
 * Columns are named as in the API. Moments are ISO texts, which sort by time; days are texts as "20240131".
 */
export type Tables = Record<string, string>;

export type Value = string | number | boolean | Date | Uint8Array | null | undefined;

/**
 * Queries are written as tagged templates, and every value in them is bound:
 * database.one<User>`SELECT * FROM users WHERE id = ${id}`
 */
export type Database = {
  one<Row>(sql: TemplateStringsArray, ...values: Value[]): Row | undefined;
  all<Row>(sql: TemplateStringsArray, ...values: Value[]): Row[];
  /** Answers how many rows have changed. */
  change(sql: TemplateStringsArray, ...values: Value[]): number;
  /** Answers the new row's id. */
  insert(sql: TemplateStringsArray, ...values: Value[]): number;
  /** All or nothing. Within another transaction, what fails takes back its own changes only. */
  transaction<Result>(work: () => Result): Result;
  close(): void;
};

const bind = (value: Value) => {
  if (value === undefined) return null;
  if (typeof value === 'boolean') return Number(value);
  return value instanceof Date ? value.toISOString() : value;
};

/** Data files remember their steps by name since version 2, and what was in them since 3. In version 1 they had one. */
const VERSION = 3;

/** Of what a step does, however it is indented. */
const digestOf = (statements: string) => hashOf(statements.replace(/\s+/g, ' ').trim());

const migrate = (connection: DatabaseSync, domains: Tables[]) => {
  const version = Number(connection.prepare('PRAGMA user_version').get()?.user_version);
  const steps = domains.flatMap((tables) => Object.entries(tables));
  connection.exec('CREATE TABLE IF NOT EXISTS steps (name TEXT PRIMARY KEY) STRICT');
  if (version < 3) connection.exec('ALTER TABLE steps ADD COLUMN digest TEXT');
  const remember = connection.prepare('INSERT OR REPLACE INTO steps (name, digest) VALUES (?, ?)');
  if (version === 1 && steps[0]) remember.run(steps[0][0], null);

  const rows = connection.prepare('SELECT name, digest FROM steps').all();
  const done = new Map(rows.map(({ name, digest }) => [String(name), digest]));
  const today = new Map(steps.map(([name, statements]) => [name, digestOf(statements)]));
  const foreign = [...done].flatMap(([name, digest]) => {
    if (!today.has(name)) return `${name} (unknown here)`;
    return digest && digest !== today.get(name) ? `${name} (changed since)` : [];
  });
  if (foreign.length || version > VERSION) {
    throw new Error(
      [
        'it was written by another version of the server, with other steps:',
        ...foreign,
        'Start with another one: PAIRLO_DATA=.data/new npm start',
      ].join('\n'),
    );
  }
  for (const [name, statements] of steps) {
    if (!done.has(name)) connection.exec(statements);
    if (!done.get(name)) remember.run(name, digestOf(statements));
  }
  connection.exec(`PRAGMA user_version = ${VERSION}`);
};

export const openDatabase = (path: string, domains: Tables[]): Database => {
  const connection = new DatabaseSync(path, { timeout: 5000 });
  connection.exec('PRAGMA journal_mode = WAL; PRAGMA foreign_keys = ON');

  const statements = new WeakMap<TemplateStringsArray, StatementSync>();
  const prepared = (sql: TemplateStringsArray) => {
    const statement = statements.get(sql) ?? connection.prepare(sql.join('?'));
    statements.set(sql, statement);
    return statement;
  };

  const database: Database = {
    one: <Row>(sql: TemplateStringsArray, ...values: Value[]) =>
      prepared(sql).get(...values.map(bind)) as Row | undefined,
    all: <Row>(sql: TemplateStringsArray, ...values: Value[]) =>
      prepared(sql).all(...values.map(bind)) as Row[],
    change: (sql, ...values) => Number(prepared(sql).run(...values.map(bind)).changes),
    insert: (sql, ...values) => Number(prepared(sql).run(...values.map(bind)).lastInsertRowid),
    transaction(work) {
      const isInner = connection.isTransaction;
      connection.exec(isInner ? 'SAVEPOINT step' : 'BEGIN IMMEDIATE');
      try {
        const result = work();
        // A full disk ends the transaction by itself.
        if (connection.isTransaction) connection.exec(isInner ? 'RELEASE step' : 'COMMIT');
        return result;
      } catch (error) {
        if (connection.isTransaction)
          connection.exec(isInner ? 'ROLLBACK TO step; RELEASE step' : 'ROLLBACK');
        throw error;
      }
    },
    close: () => connection.close(),
  };
  database.transaction(() => migrate(connection, domains));
  return database;
};
