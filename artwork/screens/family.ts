// Everybody in one meadow: what Pairlo shows of itself outside its own screens.
import { CALM, type Mood } from '../figures/moods.ts';
import { CONTENT, EAGER, pet } from '../figures/pet.ts';
import { pobby } from '../figures/pobby.ts';
import { CREAM, MEADOW, PAPER, SUN } from '../kit/colors.ts';
import { cut, fill, ink, move, shadow, solid } from '../kit/ink.ts';
import { logo } from '../kit/lettering.ts';
import { all, blob, box } from '../kit/shapes.ts';
import { flower, heart, puff, star } from '../kit/trinkets.ts';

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

/** 375 × 560. Stands in for an ad that couldn't be shown. */
export function homeAd(): string {
  const card = box(12, 8, 351, 544, 30, 1);
  const sky = fill('0,0! 375,0! 375,560! 0,560!', SKY_BLUE);
  const hills = all(
    fill(blob(90, 470, 260, 170), MEADOW[0]),
    fill(blob(334, 506, 250, 190), MEADOW[1]),
    fill('0,470! 120,452 260,462 375,446! 375,560! 0,560!', '#c9e0bd'),
  );
  const flowers = all(
    flower(52, 500, 9),
    flower(326, 492, 10),
    flower(190, 528, 8),
    flower(112, 538, 6),
    flower(282, 536, 6),
  );
  return all(
    solid([card], PAPER, { line: 2, slip: 0 }),
    cut(
      `<rect x="13" y="9" width="349" height="542" rx="24"/>`,
      all(
        sky,
        fill(blob(300, 158, 27), SUN),
        puff(74, 134, 23),
        puff(322, 176, 17),
        hills,
        move(16, 190, 0.5, pet('CA', 5, 0.1, CONTENT)),
        move(112, 166, 0.5, pet('CAB', 6, 0.4, CONTENT)),
        move(210, 194, 0.5, pet('CO', 5, 0.7, CONTENT)),
        move(187, 486, 1.12, couple()),
        flowers,
      ),
    ),
    ink(card, 2, undefined, 3, true),
    logo(92, 44, 58),
  );
}

/** 1200 × 630. Shown beside an invitation's link. */
export const invitation = () =>
  all(
    fill('0,0! 1200,0! 1200,630! 0,630!', PAPER),
    fill(blob(600, 640, 900, 250), MEADOW[0]),
    fill(blob(1000, 700, 560, 220), MEADOW[1]),
    fill(blob(600, 210, 330, 130), CREAM),
    logo(415, 110, 128),
    move(90, 240, 1.05, pet('CB', 6, 0.2, EAGER)),
    move(810, 240, 1.05, pet('CAB', 6, 0.2, EAGER)),
    move(600, 556, 1.75, couple()),
    star(250, 130, 24),
    heart(950, 140, 24),
    heart(160, 210, 14),
    star(1040, 220, 16),
  );
