import { globSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';

/** The features that each one stands on, with a file that says so. */
const readImports = () => {
  const features = new Map<string, Map<string, string>>();
  for (const file of globSync('**/*.{ts,tsx}', { cwd: __dirname })) {
    const [feature = ''] = file.split(sep);
    if (file.includes('.test.') || feature === file) continue;
    const others = features.get(feature) ?? new Map<string, string>();
    features.set(feature, others);
    const text = readFileSync(join(__dirname, file), 'utf8');
    for (const [, other = ''] of text.matchAll(/'#\/features\/(\w+)\//g))
      if (other !== feature) others.set(other, file);
  }
  return features;
};

const findCircles = (features: ReturnType<typeof readImports>) => {
  const circles: string[] = [];
  const done = new Set<string>();
  const follow = (feature: string, way: string[]) => {
    if (way.includes(feature)) {
      const circle = way.slice(way.indexOf(feature));
      circles.push(
        circle
          .map((name, index) => {
            const next = circle[index + 1] ?? feature;
            return `${features.get(name)?.get(next)} imports from ${next}`;
          })
          .join(', '),
      );
      return;
    }
    if (done.has(feature)) return;
    for (const other of features.get(feature)?.keys() ?? []) follow(other, [...way, feature]);
    done.add(feature);
  };
  for (const feature of features.keys()) follow(feature, []);
  return circles;
};

test('no feature stands on itself by way of others: what both need belongs in a third, in app or in ui', () => {
  const features = readImports();
  expect(features.get('kinlog')?.has('calendar')).toBe(true);
  expect(findCircles(features)).toEqual([]);
});

test('a circle is found and named', () => {
  const features = new Map([
    ['pet', new Map([['home', 'pet/a.ts']])],
    ['home', new Map([['shop', 'home/b.ts']])],
    ['shop', new Map([['home', 'shop/c.ts']])],
  ]);
  expect(findCircles(features)).toEqual([
    'home/b.ts imports from shop, shop/c.ts imports from home',
  ]);
});
