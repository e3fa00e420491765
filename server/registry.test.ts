import { deepEqual } from 'node:assert/strict';
import { readdirSync } from 'node:fs';
import { test } from 'node:test';
import { domains } from './domains/registry.ts';
import { openDatabase } from './frame/database.ts';
import type { Domain } from './frame/domain.ts';
import { schemaOf } from './frame/schema.ts';

const PARTS = ['resolvers', 'tables', 'routes', 'bringAlong', 'keepUp'];

/** "Query.couple", "memos-1", "/store/receipts" … */
const namesIn = ({ resolvers = {}, tables = {}, routes = {} }: Domain) => [
  ...Object.entries(resolvers).flatMap(([type, fields]) =>
    Object.keys(fields).map((field) => `${type}.${field}`),
  ),
  ...Object.keys(tables),
  ...Object.keys(routes),
];

test('each field, table and address belongs to one domain', () => {
  const names = domains.flatMap(namesIn);
  deepEqual(
    names.filter((name, index) => names.indexOf(name) !== index),
    [],
  );
  const schema = schemaOf(domains);
  const asked = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.keys(type?.getFields() ?? {}).map((field) => `${type}.${field}`),
  );
  deepEqual(
    asked.filter((name) => !names.includes(name)),
    [],
  );
});

test('no domain is forgotten', async () => {
  for (const file of readdirSync(new URL('domains', import.meta.url))) {
    const domain = await import(`./domains/${file}`);
    const isKnown = domains.includes(domain) || !PARTS.some((part) => part in domain);
    deepEqual([file, isKnown], [file, true]);
  }
});

test('what is deleted with a record is found without reading everybody’s', () => {
  const database = openDatabase(
    ':memory:',
    domains.map(({ tables = {} }) => tables),
  );
  const slow = database.all<{ name: string; key: string }>`
    SELECT parts.name, keys."from" AS key
    FROM sqlite_schema AS parts, pragma_foreign_key_list(parts.name) AS keys
    WHERE parts.type = 'table' AND keys.on_delete = 'CASCADE' AND keys.seq = 0
      AND NOT EXISTS (
        SELECT 1 FROM pragma_index_list(parts.name) AS indexes, pragma_index_info(indexes.name) AS places
        WHERE NOT indexes.partial AND places.seqno = 0 AND places.name = keys."from")
      AND NOT EXISTS (
        SELECT 1 FROM pragma_table_info(parts.name) AS columns
        WHERE columns.pk = 1 AND columns.name = keys."from")`;
  deepEqual(
    slow.map(({ name, key }) => `${name}.${key}`),
    [],
  );
  database.close();
});
