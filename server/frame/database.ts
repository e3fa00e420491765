import { DatabaseSync, type StatementSync } from 'node:sqlite';
import { migrations } from './migrations.ts';

type Value = string | number | boolean | Date | null | undefined;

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

const migrate = (connection: DatabaseSync) => {
  const row = connection.prepare('PRAGMA user_version').get();
  const version = Number(row?.user_version);
  if (version > migrations.length) {
    throw new Error('The data folder belongs to a newer version of the server.');
  }
  for (const [index, statements] of migrations.entries()) {
    if (index < version) continue;
    connection.exec(`BEGIN IMMEDIATE; ${statements}; PRAGMA user_version = ${index + 1}; COMMIT`);
  }
};

export const openDatabase = (path: string): Database => {
  const connection = new DatabaseSync(path, { timeout: 5000 });
  connection.exec('PRAGMA journal_mode = WAL; PRAGMA foreign_keys = ON');
  migrate(connection);

  const statements = new WeakMap<TemplateStringsArray, StatementSync>();
  const prepared = (sql: TemplateStringsArray) => {
    const statement = statements.get(sql) ?? connection.prepare(sql.join('?'));
    statements.set(sql, statement);
    return statement;
  };

  return {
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
        connection.exec(isInner ? 'RELEASE step' : 'COMMIT');
        return result;
      } catch (error) {
        connection.exec(isInner ? 'ROLLBACK TO step; RELEASE step' : 'ROLLBACK');
        throw error;
      }
    },
    close: () => connection.close(),
  };
};
