import type { SpriteRecord } from '../sprites/SpriteSheet';
import * as dormant from './dormant';
import * as landing from './landing';
import { isSheet } from './sheet';
import * as sprites from './sprites';

/** Width to height of a frame; every other frame is square. */
const SHAPES: [name: string, shape: number][] = [
  ['LandingPageMotion', 375 / 420],
  ['coupleConnect', 300 / 280],
  ['coupleDisconnect', 300 / 250],
  ['petEvolutionEnable', 375 / 300],
  ['petLevelUpEffect', 375 / 300],
];

const sheetsOf = (value: object): SpriteRecord[] =>
  isSheet(value)
    ? [value]
    : Object.values(value)
        .filter((entry) => typeof entry === 'object')
        .flatMap(sheetsOf);

test.each(
  sheetsOf({ sprites, landing, dormant }).map((record) => ({
    ...record,
    picture: record.source as { uri: string; width: number; height: number },
  })),
)('$picture.uri holds $columns frames', ({ picture, columns, animations }) => {
  const shape = picture.width / columns / picture.height;
  const [, expected = 1] = SHAPES.find(([name]) => picture.uri.includes(name)) ?? [];
  expect(shape).toBeCloseTo(expected, 1);
  expect(Math.max(...Object.values(animations).flat())).toBeLessThan(columns);
});
