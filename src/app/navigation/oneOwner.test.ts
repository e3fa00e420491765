import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

const features = join(__dirname, '../../features');

/** The tables are joined by name: of two rows with one name, only the last would count. */
test.each(['pages', 'pushes'])('no two features have the same row in their %s', (kind) => {
  const files = readdirSync(features)
    .map((feature) => join(features, feature, `${kind}.ts`))
    .filter(existsSync);
  const names = files.flatMap((file) =>
    Object.entries<object>(require(file))
      .filter(([table]) => table.toLowerCase().endsWith(kind))
      .flatMap(([, rows]) => Object.keys(rows)),
  );
  expect(names.length).toBeGreaterThan(10);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
