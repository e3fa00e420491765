// Everybody in one meadow: what Pairlo shows of itself outside its own screens.
import { CALM, type Mood } from '../figures/moods.ts';
import { CONTENT, EAGER, pet } from '../figures/pet.ts';
import { pobby } from '../figures/pobby.ts';
import { CORAL, CREAM, INK, MEADOW, PAPER, ROSE, SUN } from '../kit/colors.ts';
import { cut, fill, ink, move, pen, shadow, solid } from '../kit/ink.ts';
import { logo } from '../kit/lettering.ts';
import { all, blob, box } from '../kit/shapes.ts';
import { flower, heart, puff } from '../kit/trinkets.ts';

const SKY_BLUE = '#dcebf5';

const partner = (color: string, cheek: string, tilt: number): Mood => ({
  ...CALM,
  color,
  cheek,
  tilt,
  ends: [-4, 4],
  eyes: ['joy', 'joy'],
});

/** Two bundles with a heart between them, 190 wide; they stand at 0, 0. */
const couple = () =>
  all(
    shadow(-50, 0, 46),
    shadow(50, 0, 46),
    move(-128, -148, 0.52, pobby(partner('#f9a9a4', '#e0606a', 6))),
    move(-28, -148, 0.52, pobby(partner('#a9c8f3', '#e88f9e', -6))),
    heart(0, -112, 15),
  );

/** 120 × 130. The couple's house from outside, with hearts for smoke. */
const house = () =>
  all(
    shadow(60, 126, 58),
    solid([box(84, 22, 15, 34, 2)], '#a9cba4', { line: 2, slip: 1.6 }),
    solid(['16,126! 16,64! 60,28! 104,64! 104,126!'], '#fae8db', {
      line: 2.4,
      slip: 2,
      shade: [96, 122, 5],
    }),
    solid(['4,66! 60,20! 116,66! 108,74! 60,36! 12,74!'], '#a9cba4', { line: 2.4, slip: 2 }),
    solid(['50,126! 50,98 60,90 70,98 70,126!'], CORAL, { line: 2, slip: 1.6 }),
    fill(blob(66, 110, 1.8), CREAM),
    [30, 90].map((x) =>
      all(
        solid([blob(x, 88, 9)], '#ffe9b0', { line: 2, slip: 1 }),
        pen(`${x},80 ${x},96|${x - 8},88 ${x + 8},88`, INK, 1.5),
      ),
    ),
    heart(60, 56, 5, CORAL, { line: 1.6, slip: 1 }),
    heart(94, 8, 6, ROSE, { line: 1.8, slip: 1 }),
    heart(106, -12, 8.5, ROSE, { line: 1.8, slip: 1.2 }),
  );

/** Flowers in the grass, each with its size. */
const meadowFlowers = (places: [x: number, y: number, r: number][]) =>
  all(places.map(([x, y, r], i) => flower(x, y, r, i % 3 ? undefined : CREAM)));

/** 375 × 560. Stands in for an ad that couldn't be shown. */
export function homeAd(): string {
  const card = box(12, 8, 351, 544, 30, 1);
  const hills = all(
    fill(blob(90, 470, 260, 170), MEADOW[0]),
    fill(blob(334, 506, 250, 190), MEADOW[1]),
    fill('0,470! 120,452 260,462 375,446! 375,560! 0,560!', '#c9e0bd'),
  );
  return all(
    solid([card], PAPER, { line: 2, slip: 0 }),
    cut(
      `<rect x="13" y="9" width="349" height="542" rx="24"/>`,
      all(
        fill('0,0! 375,0! 375,560! 0,560!', SKY_BLUE),
        fill(blob(66, 150, 25), SUN),
        puff(92, 168, 17),
        puff(318, 146, 20),
        hills,
        move(150, 196, 0.96, house()),
        move(8, 196, 0.52, pet('CA', 6, 0.1, CONTENT)),
        move(222, 190, 0.54, pet('CAB', 7, 0.4, CONTENT)),
        move(187, 462, 1.06, couple()),
        move(0, 404, 0.42, pet('CB', 3, 0.2, EAGER)),
        move(256, 408, 0.42, pet('CO', 6, 0.7, CONTENT)),
        meadowFlowers([
          [38, 396, 8],
          [340, 402, 8],
          [150, 506, 9],
          [222, 524, 8],
          [188, 492, 6],
        ]),
      ),
    ),
    ink(card, 2, undefined, 3, true),
    logo(92, 44, 58),
  );
}

/** 1200 × 630. Shown beside an invitation's link. */
export const invitation = () =>
  all(
    fill('0,0! 1200,0! 1200,630! 0,630!', SKY_BLUE),
    fill(blob(128, 118, 48), SUN),
    puff(190, 150, 34),
    puff(1050, 110, 44),
    puff(330, 66, 22),
    fill(blob(330, 700, 760, 320), MEADOW[0]),
    fill(blob(980, 720, 620, 310), MEADOW[1]),
    move(764, 262, 1.34, house()),
    logo(408, 72, 132),
    move(22, 216, 0.86, pet('CAB', 7, 0.2, CONTENT)),
    move(190, 284, 0.86, pet('CA', 6, 0.2, EAGER)),
    move(966, 236, 0.9, pet('CB', 7, 0.2, CONTENT)),
    move(842, 330, 0.74, pet('CO', 6, 0.2, EAGER)),
    move(600, 566, 1.72, couple()),
    move(338, 462, 0.42, pet('CE', 4, 0.2)),
    meadowFlowers([
      [80, 540, 17],
      [168, 590, 13],
      [300, 566, 15],
      [846, 592, 15],
      [1010, 566, 17],
      [1130, 596, 14],
    ]),
  );
