/*
 * Collects the sprite sheets from the picture modules and checks the column count and frame
 * numbers of each against its picture.
 */
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import * as calendar from './calendar';
import * as diary from './diary';
import * as dormant from './dormant';
import * as landing from './landing';
import * as petSkins from './petSkins';
import { isSheet } from './sheet';
import * as shop from './shop';
import * as sprites from './sprites';

/** Width to height of a frame; every other frame is square. */
const SHAPES: [name: string, shape: number][] = [
  ['LandingPageMotion', 375 / 420],
  ['coupleConnect', 300 / 280],
  ['coupleDisconnect', 300 / 250],
  ['SetScheduleSprite', 240 / 150],
  ['objetBuy', 375 / 300],
  ['petEvolutionEnable', 375 / 300],
  ['petLevelUpEffect', 375 / 300],
  ['petSkinGacha', 375 / 380],
];

/**
 * Walks nested tables down to their sheets; a plain picture holds no objects, so it adds nothing.
 */
const sheetsOf = (value: object): SpriteRecord[] =>
  isSheet(value)
    ? [value]
    : Object.values(value)
        .filter((entry) => typeof entry === 'object')
        .flatMap(sheetsOf);

test.each(
  sheetsOf({ sprites, calendar, diary, dormant, landing, petSkins, shop }).map((record) => ({
    ...record,
    picture: record.source as { uri: string; width: number; height: number },
  })),
)('$picture.uri holds $columns frames', ({ picture, columns, animations }) => {
  // Relies on a single row: 1500 × 300 in 4 columns gives 1.25.
  const shape = picture.width / columns / picture.height;
  // The first name found in the uri wins; without one the frame must be square.
  const [, expected = 1] = SHAPES.find(([name]) => picture.uri.includes(name)) ?? [];
  // Allows a difference below 0.05, for rounded sizes.
  expect(shape).toBeCloseTo(expected, 1);
  // Frames count from 0, so 4 columns end at 3.
  expect(Math.max(...Object.values(animations).flat())).toBeLessThan(columns);
});
