// Pages on which nothing stands yet: quiet, never an error. All 300 × 300 unless said otherwise.
import { CALM } from '../figures/moods.ts';
import { pobby } from '../figures/pobby.ts';
import { CORAL, CREAM, INK, OAK, ROSE, SAGE, SKY, WOOD } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, shadow, solid } from '../kit/ink.ts';
import { all, blob, box, wave } from '../kit/shapes.ts';
import { heart, star } from '../kit/trinkets.ts';

const BOLD = { line: 5, slip: 4 };

/** Two speech bubbles that still look for words. */
export const noComment = () =>
  all(
    solid([box(112, 62, 150, 104, 30, 2), '208,160! 236,160! 238,196!'], SKY, BOLD),
    solid([box(38, 122, 158, 106, 30, 2), '66,222! 96,222! 62,260!'], CREAM, { ...BOLD, slip: 0 }),
    face(117, 170, 0.95, NAP),
    [0, 1].map((i) => fill(blob(218 + i * 22, 112, 5), INK)),
  );

/** A book whose ribbon marks nothing yet. */
export const emptyBookmark = () =>
  all(
    shadow(150, 244, 104),
    solid(
      ['36,92! 92,82 150,98! 208,82 264,92! 264,226! 208,216 150,232! 92,216 36,226!'],
      ROSE,
      BOLD,
    ),
    solid(['50,80! 100,72 150,88! 150,216! 100,200 50,208!'], CREAM, { ...BOLD, slip: 0 }),
    solid(['250,80! 200,72 150,88! 150,216! 200,200 250,208!'], CREAM, { ...BOLD, slip: 0 }),
    pen('70,112 128,116|70,138 128,142|70,164 112,167', '#e6d6c2', 6),
    face(203, 170, 0.72, NAP),
    solid(['184,66! 216,66! 216,142! 200,128! 184,142!'], CORAL, { ...BOLD, slip: 2 }),
  );

/** A fresh sheet and a pencil. */
export const emptyMemo = () =>
  all(
    shadow(146, 258, 88),
    solid(['62,56! 226,48! 230,210! 196,246! 68,250!'], '#fff0c4', BOLD),
    solid(['230,210! 196,246! 192,206!'], '#f6dc98', { line: 4, slip: 2 }),
    fill('110,38! 174,34! 176,62! 112,66!', '#f9b9a6', 0.92),
    pen('92,106 196,101|92,140 196,136', '#ecd9a0', 6),
    move(
      208,
      168,
      1,
      all(
        solid(['-13,-66! 13,-66! 13,34! 0,64! -13,34!'], SAGE, BOLD),
        fill('-11,35! 11,35! 0,60!', CREAM),
        fill('-4,50! 4,50! 0,61!', INK),
        fill('-11,-64! 11,-64! 11,-50! -11,-50!', ROSE),
      ),
      28,
    ),
  );

/** An open box without anything in it. */
export const emptyBox = () =>
  all(
    shadow(150, 246, 96),
    solid(['62,136! 238,136! 226,92! 74,92!'], OAK, BOLD),
    solid(['62,136! 238,136! 228,240! 72,240!'], WOOD, { ...BOLD, shade: [210, 232, 9] }),
    solid(['62,136! 24,164! 60,186! 92,150!'], WOOD, BOLD),
    solid(['238,136! 276,164! 240,186! 208,150!'], WOOD, BOLD),
    face(150, 188, 0.9, { mouth: 'o' }),
  );

/** 340 × 222. Five stars for Pobby's work. */
export const fiveStars = () =>
  all(
    fill(blob(170, 124, 150, 90, { pear: 0.05 }), '#fdeac6', 0.9),
    shadow(170, 213, 54),
    move(83, 48, 0.58, pobby({ ...CALM, eyes: ['joy', 'joy'], mouth: 'grin' })),
    [-96, -52, 0, 52, 96].map((x, i) =>
      star(170 + x, 34 + Math.abs(i - 2) ** 2 * 9, 19 - Math.abs(i - 2)),
    ),
    heart(66, 150, 11),
    heart(276, 144, 9),
  );

/** Adhesive tape that gets pressed on from left to right; the last moment is the still picture. */
export function tape(t = 1): string {
  const end = 40 + 220 * Math.min(1, t);
  const lift = 34 * (1 - Math.min(1, t));
  const strip = `40,128! ${(40 + end) / 2},125 ${end},${126 - lift}! ${end - 7},${140 - lift}! ${end},${154 - lift}! ${end - 7},${166 - lift}! ${(40 + end) / 2},167 40,168! 47,154! 40,142!`;
  const marks = [0.25, 0.5, 0.75].map((place) => {
    const x = 40 + (end - 40) * place;
    return heart(x, 147 - lift * place, 9 + wave(place), CREAM, { line: 0.01, slip: 0 });
  });
  return move(
    0,
    0,
    1,
    all(
      fill(strip, '#f9b9a6', 0.9),
      t > 0.3 ? marks : '',
      ink(`44,129 ${end - 4},${127 - lift}`, 2, '#f3a791'),
    ),
  );
}
