import { readFileSync } from 'node:fs';
import type { SpriteRecord } from '../sprites/SpriteSheet';
import * as landing from './landing';
import * as sprites from './sprites';

/** Width to height of a frame; every other frame is square. */
const SHAPES: [name: string, shape: number][] = [
  ['LandingPageMotion', 375 / 420],
  ['coupleConnect', 300 / 280],
  ['petEvolutionEnable', 375 / 300],
  ['petLevelUpEffect', 375 / 300],
];

const isSheet = (value: object): value is SpriteRecord => 'columns' in value;
const sheetsOf = (value: object): SpriteRecord[] =>
  isSheet(value)
    ? [value]
    : Object.values(value)
        .filter((entry) => typeof entry === 'object')
        .flatMap(sheetsOf);

test.each(
  sheetsOf({ sprites, landing }).map((sheet) => {
    const { testUri = '' } = sheet.source as { testUri?: string };
    return { ...sheet, file: testUri.slice(testUri.indexOf('src/')) };
  }),
)('$file holds $columns frames', ({ file, columns, animations }) => {
  const header = readFileSync(file).subarray(16, 24);
  const shape = header.readUInt32BE(0) / columns / header.readUInt32BE(4);
  expect(shape).toBeCloseTo(SHAPES.find(([name]) => file.includes(name))?.[1] ?? 1, 1);
  expect(Math.max(...Object.values(animations).flat())).toBeLessThan(columns);
});
