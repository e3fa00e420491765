import { DatabaseSync, type StatementSync } from 'node:sqlite';

/**
 * The steps from an empty file to a domain's tables of today, by name: 'memos-1', 'memos-2' … Each runs once on every
 * data file, so a step that has been released is never changed: a new one follows it.
 *
 * Columns are named as in the API. Moments are ISO texts, which sort by time; days are texts as "20240131".
 */
export type Tables = Record<string, string>;

export type Value = string | number | boolean | Date | null | undefined;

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

/** Data files remember their steps by name since version 2. In version 1 they had the first one alone. */
const VERSION = 2;

const migrate = (connection: DatabaseSync, domains: Tables[]) => {
  const version = Number(connection.prepare('PRAGMA user_version').get()?.user_version);
  const steps = domains.flatMap((tables) => Object.entries(tables));
  connection.exec('CREATE TABLE IF NOT EXISTS steps (name TEXT PRIMARY KEY) STRICT');
  const remember = connection.prepare('INSERT INTO steps (name) VALUES (?)');
  if (version === 1 && steps[0]) remember.run(steps[0][0]);
  const rows = connection.prepare('SELECT name FROM steps').all();
  const done = new Set(rows.map(({ name }) => String(name)));
  if (version > VERSION || !done.isSubsetOf(new Set(steps.map(([name]) => name)))) {
    throw new Error('The data folder belongs to a newer version of the server.');
  }
  for (const [name, statements] of steps) {
    if (done.has(name)) continue;
    connection.exec(statements);
    remember.run(name);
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
