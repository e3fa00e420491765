// The first home: today nobody remembers whose idea the rug was.
import {
  CORAL,
  CREAM,
  GREEN,
  MEADOW,
  mix,
  OAK,
  ROSE,
  SAGE,
  SHELL,
  SKY,
  SUN,
  WOOD,
} from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, shadow, thing } from '../kit/ink.ts';
import { all, at, blob, box, leaf, limb, pick, range, TURN, wave } from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';
import { floor, wallpaper } from '../room/house.ts';
import { breathing, starTips, type Theme, thumbnail } from './theme.ts';

/**
 * Books stand on the line y: each top is y minus its height, so different heights share one foot.
 * They are 8 wide and 9 apart. books(17, 45.5, [19, 16, 20, 14], …) gives left edges at 17, 26, 35
 * and 44, with the first top at 26.5; a row of n takes 9n - 1.
 */
const books = (x: number, y: number, heights: number[], colors: string[]) =>
  all(
    heights.map((height, i) =>
      thing([box(x + i * 9, y - height, 8, height, 1.5, 0.3)], pick(colors, i), {
        line: 1.2,
        slip: 1,
      }),
    ),
  );

/**
 * Inside this module the name hides the browser's own Window type. The view is a finished drawing,
 * while sky, curtains, flowers and frame are colours.
 */
type Window = {
  view: string;
  sky: string;
  curtains: string;
  flowers: string;
  frame?: string;
  /**
   * A sideways shift in drawing units, positive to the right. Left out, it is 0 and the window
   * stands still.
   */
  breeze?: number;
};
/** 90 × 120. A window with curtains, which a breeze may move; the view is a drawing behind the panes. */
export function windowOnto({
  view,
  sky,
  curtains,
  flowers,
  frame = CREAM,
  breeze = 0,
}: Window): string {
  // The folds are mixed from the curtain's colour, so they suit whatever colour a caller chooses.
  const fold = mix(curtains, '#a8604f', 0.2);
  // The foot of a stem stays at x, its tip moves by half the breeze and the flower by all of it,
  // so the plant bends instead of sliding. With breeze 1 the first stem ends at 26.5 and its
  // flower sits at 27, still well over the tip.
  const blooms = at('26,95 45,92 64,95').map(([x, y], i) =>
    all(
      thing([leaf(x - 1, 104, -142, 13, 3.6), leaf(x + 1, 104, -38, 13, 3.6)], GREEN, {
        line: 1.2,
        slip: 0.8,
      }),
      ink(`${x},104 ${x + 0.5 * breeze},${y}`, 1.8, GREEN),
      thing([blob(x + breeze, y, 6, 5.4)], i % 2 ? CREAM : flowers, { line: 1.2, slip: 0.9 }),
      fill(blob(x + breeze, y, 2), SUN),
    ),
  );
  // The upper corners of the curtains ignore the breeze because they hang there; further down the
  // inner edge moves by 1 and then 2 times its value. The rod comes after the curtains to cover
  // their tops at y 8, and the flower box after the blooms to hide the stems' feet at y 104.
  return all(
    thing([box(10, 12, 70, 90)], frame),
    thing([box(17, 19, 56, 76, 3)], sky, { inside: view }),
    pen('45,20 45,94|18,57 72,57'),
    thing(
      [
        `6,8! 36,8! ${33 + breeze},36 ${21 + 2 * breeze},62 ${7 + 1.2 * breeze},76!`,
        `84,8! 54,8! ${57 + breeze},36 ${69 + 2 * breeze},62 ${83 + 0.6 * breeze},76!`,
      ],
      curtains,
    ),
    pen(`16,14 ${16 + breeze},38 ${11 + breeze},60|26,14 ${24 + breeze},34`, fold, 1.5),
    pen(`74,14 ${75 + breeze},38 ${79 + breeze},60|64,14 ${67 + breeze},34`, fold, 1.5),
    thing([box(2, 4, 86, 7, 3)], WOOD),
    blooms,
    thing([box(9, 101, 72, 13, 3)], WOOD, { shade: [74, 113, 3] }),
  );
}

/** A cloud drifts by. */
function leftWall(t = 0): string {
  // The same wave drives the cloud and the curtains, five times as far for the cloud, so both
  // always move in step.
  const drift = 5 * wave(t);
  const hills = fill(blob(30, 98, 34, 26), MEADOW[0]) + fill(blob(66, 98, 26, 20), MEADOW[1]);
  const tree = pen('61,80 61,73', OAK, 1.8) + fill(blob(61, 69, 5, 6), '#93c08a');
  // Both puffs add the same drift, which keeps the cloud in one piece.
  const clouds = fill(blob(54 + drift, 42, 10, 5), CREAM) + fill(blob(47 + drift, 45, 8, 4), CREAM);
  return windowOnto({
    view: hills + tree + clouds,
    sky: '#cfe4f3',
    curtains: ROSE,
    flowers: '#f9b3a4',
    breeze: wave(t),
  });
}

/**
 * Shared by the picture frame, the bookcase and the small table, so a change here alters the grain
 * on all three.
 */
const grain = mix(WOOD, '#a8604f', 0.28);

/** 90 × 120. Framed picture of two trees that lean on each other. */
export function painting(sky = '#fdf1dd', sun = SUN): string {
  // The foot stays at x, the trunk's top moves by lean and the crown by 1.2 times lean. The calls
  // below give crowns at 40.8 and 48.2, both with a radius of 8, so the two trees touch.
  const tree = (x: number, lean: number, color: string) =>
    pen(`${x},74 ${x + lean * 0.4},66 ${x + lean},58`, OAK, 2.2) +
    fill(blob(x + lean * 1.2, 53, 8, 9), color);
  // The sun comes first so that the meadows can rise in front of it, and the trees stand on top of
  // both.
  const view = all(
    fill(blob(27, 47, 7), sun),
    fill(blob(29, 90, 30, 20), MEADOW[0]),
    fill(blob(66, 92, 28, 19), MEADOW[1]),
    tree(36, 4, '#a9cf9f'),
    tree(53, -4, '#93c08a'),
  );
  // The cord goes before the frame, which covers its ends at y 30.
  return all(
    pen('26,30 45,12 64,30'),
    fill(blob(45, 12, 2), OAK),
    thing([box(10, 28, 70, 62)], WOOD, { shade: [76, 89, 3] }),
    pen('15,31.5 40,32|13,44 13.4,66', grain, 1.1),
    thing([box(17, 35, 56, 48, 2)], sky, { inside: view }),
  );
}

/** 90 × 120. Bookcase that leaves the exhibits on the wall free. */
const leftBackBig = () =>
  all(
    shadow(45, 119, 44),
    thing([box(13, 108, 9, 11, 2), box(70, 108, 9, 11, 2)], OAK),
    thing([box(8, 14, 77, 98)], WOOD),
    pen('11,24 11.4,44|11.2,62 11,80|82,30 81.7,56|82,84 81.8,104', grain, 1.1),
    [20, 50, 81].map((y) => thing([box(14, y, 65, 26, 2)], '#f3e2c8', { slip: 2.2 })),
    books(17, 45.5, [19, 16, 20, 14], [ROSE, SAGE, SKY, SUN]),
    books(42, 75.5, [15, 19, 17, 20], [SUN, ROSE, SAGE, SKY]),
    thing(['57,36 59,45 73,45 75,36'], SKY),
    thing([leaf(65, 36, -120, 12, 4.6), leaf(66, 36, -62, 13, 4.6)], SAGE, { line: 1.2 }),
    thing([blob(26, 66, 8, 9.5, { pear: 0.12 })], SHELL),
    fill(blob(23, 62, 1.6), '#ffd2c7'),
    fill(blob(29, 68, 1.8), '#cfe3c8'),
    pen('21,33 21.2,40|39,34 39.2,38|46,66 46.2,71|64,62 64.2,68', CREAM, 1.4),
    thing([box(18, 85, 57, 19, 3)], OAK),
    pen('40,94 45,96 50,94'),
  );

/** 90 × 120. Armchair with a low back. */
const rightBackBig = (cloth = ROSE) =>
  all(
    shadow(45, 119, 44),
    thing([box(13, 108, 8, 11, 2), box(69, 108, 8, 11, 2)], OAK),
    thing(['10,98 9,66 14,48 28,40 62,40 76,48 81,66 80,98'], cloth),
    pen('45,43 44.5,56 45,72', mix(cloth, '#a8604f', 0.18)),
    thing([box(15, 78, 60, 20, 8)], mix(cloth, CREAM, 0.3)),
    thing([box(4, 68, 17, 44, 8), box(69, 68, 17, 44, 8), box(12, 95, 66, 17, 5)], cloth, {
      shade: [70, 113, 4],
    }),
    thing(['3,70! 12,66 22,70! 21,93! 4,92!'], SAGE, { line: 1.3 }),
    pen('4.5,77 21,78|4.5,84.5 20.6,85.5', CREAM, 1.8),
    pen('6,93 5.6,97|10,93.4 10,97.4|14.4,93.6 14.6,97.6|18.8,93.6 19.2,97.4', SAGE, 1.7),
  );

/** 120 × 160. */
export const rug = (color = '#f3cfc0') =>
  all(
    thing([blob(60, 134, 59, 23)], color),
    ink(blob(60, 134, 50, 17.6), 2.2, CREAM, 3, true),
    range(14).map((i) => {
      // The half step keeps dots off the outermost left and right points and mirrors the upper
      // half in the lower one. The first dot lies at about 101,137, the last at 101,131.
      const angle = ((i + 0.5) / 14) * TURN;
      return fill(blob(60 + Math.cos(angle) * 42, 134 + Math.sin(angle) * 13, 1.9, 1.2), CREAM);
    }),
  );

/** 60 × 80. Its leaves sway a little. */
function leftBackSmall(t = 0): string {
  // Degrees, with -90 pointing straight up. The later, flatter leaves are shorter and are painted
  // over the earlier ones.
  const angles: [angle: number, length: number][] = [
    [-96, 46],
    [-128, 40],
    [-62, 42],
    [-158, 26],
    [-28, 26],
  ];
  // Each leaf is an eighth later in the wave than the one before, so they don't sway as one. All
  // grow from 30,58, and the last argument alternates between -2 and 2.
  const leaves = angles.map(([angle, length], i) =>
    thing(
      [leaf(30, 58, angle + 2.5 * wave(t + i / 8), length, length * 0.24, (i % 2) * 4 - 2)],
      i % 2 ? SAGE : GREEN,
    ),
  );
  const pot = thing(['14,54! 46,54! 43,74 38,78 22,78 17,74'], '#eab79c', { shade: [38, 80, 4] });
  // Pot and rim follow the leaves because they have to hide the point where all of them meet.
  return all(shadow(30, 78, 20), leaves, pot, thing([box(12, 50, 36, 8, 3)], '#eab79c'));
}

/** 60 × 80. */
export const floorLamp = (shade = '#ffe3a6') =>
  all(
    thing([blob(30, 75, 15, 4)], OAK),
    ink('30,72 30.5,50 30,30', 3.4),
    thing(['20,4! 40,4! 52,34! 30,37 8,34!'], shade, { shade: [42, 38, 5] }),
    pen('11.5,30.4 30,33 48.5,30.4', CREAM, 1.9),
    pen('44,36 44.5,46'),
    fill(blob(44.5, 48, 2), OAK),
  );

/** 50 × 67. The tea is still warm. */
const leftFrontSmall = (t = 0) =>
  all(
    shadow(25, 64, 22),
    thing(
      [
        limb(15, 38, 100, 23, 2.6, 1.8),
        limb(35, 38, 80, 23, 2.6, 1.8),
        limb(25, 40, 90, 24, 2.6, 1.8),
      ],
      OAK,
    ),
    thing([blob(25, 34, 24, 8)], WOOD),
    pen('8,36 20,38.4|30,38.6 40,37', grain, 1.1),
    ink(`22,15 ${20.5 + wave(t)},11 ${23 - wave(t)},7 ${21.5 + wave(t)},3`, 1.6, '#cdb8a4', 2),
    ink(`29,14 ${30.5 - wave(t)},10.6 ${28 + wave(t)},7.6`, 1.5, '#cdb8a4', 3),
    thing(['17,18! 33,18! 32,28 28,32 22,32 18,28'], CREAM),
    pen('33,21 38,21 37,27 32,27'),
    heart(25, 25, 3.4, CORAL, { line: 0.01, slip: 0 }),
  );

/** 50 × 67. Somebody is knitting, and the thread has run off. */
const rightFrontSmall = () =>
  all(
    shadow(25, 65, 23),
    pen('31,30 43,12|20,30 10,13', OAK, 2.6),
    fill(blob(43.4, 11.4, 2.4), ROSE),
    fill(blob(9.6, 12.4, 2.4), ROSE),
    thing([blob(16, 38, 11), blob(34, 36, 12), blob(25, 29, 10)], SKY),
    pen('8,36 16,32 25,37|27,32 34,36 44,34|18,26 26,24 33,29', '#94a5d8', 1.4),
    thing(['3,40! 47,40! 43,62 36,65 14,65 7,62'], WOOD, { shade: [40, 68, 4] }),
    pen('6,47 25,49 45,47|8,55 25,57 43,55', OAK),
    pen('13,41 13.4,47|21,41.6 21.4,48|30,41.8 30,48|38,41.4 37.6,47.4', OAK, 1.2),
    pen('10,40 4,50 6,60 2,64', '#94a5d8', 1.5),
  );

/** 50 × 50. It came in through the window and asked for a blanket. */
function special(t = 0): string {
  const blanket = '4.6,33! 14,30 25,32 36,30 45.4,33! 46.4,44 41,47 25,46 9,47 3.6,44';
  // The stripes reach past the blanket on all sides; they are passed as its inside, so they
  // needn't follow its edge.
  const checks = all(
    [11, 20, 29, 38].map((x) => fill(box(x, 28, 3, 20, 0, 0), CREAM, 0.7)),
    [36.4, 42.4].map((y) => fill(box(2, y, 46, 2, 0, 0), CREAM, 0.7)),
  );
  // The blanket is painted after the star and its face, so it lies over the lower points. The
  // shadow is outside of breathing and stays still.
  return (
    shadow(25, 46.4, 20) +
    breathing(
      t,
      all(
        thing([starTips(25, 25, 21, 13.4)], SUN, { line: 0.95, slip: 1.2 }),
        face(25, 22.6, 0.3, NAP),
        thing([blanket], '#b7c9ee', { line: 0.95, slip: 0.8, inside: checks }),
        pen('5,33.6 14,31.6 25,33.4 36,31.6 45,33.6', CREAM, 1.6),
      ),
    )
  );
}

export const home: Theme = {
  draw: {
    // Wrapped in a function without parameters, so nothing the caller passes can reach wallpaper.
    wallPaper: () => wallpaper(),
    floor: () => floor(),
    leftWall,
    // The first parameter of painting is a colour, while drawings such as leftWall take a time
    // there. Listed bare, it could get a number as its sky; the armchair and the lamp are wrapped
    // for the same reason.
    rightWall: () => painting(),
    leftBackBig,
    rightBackBig: () => rightBackBig(),
    // The rug gets its own colour here instead of its default.
    carpet: () => rug('#c9d6f0'),
    leftBackSmall,
    rightBackSmall: () => floorLamp(),
    leftFrontSmall,
    rightFrontSmall,
    special,
  },
  alive: ['leftWall', 'leftBackSmall', 'leftFrontSmall', 'special'],
  long: ['leftWall'],
  // The armchair in its default cloth, at about half size.
  thumbnail: () => thumbnail('#f6ddd0', move(9.5, 2, 0.49, rightBackBig())),
};
