// Somebody watered the furniture.
import { CREAM, INK, mix, OAK, WOOD } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, printed, shadow, thing, turn } from '../kit/ink.ts';
import { all, at, blob, box, leaf, limb, type Point, pick, range, wave } from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';
import { roofY } from '../room/house.ts';
import {
  alongRoof,
  breathing,
  FINE,
  GABLE,
  hung,
  rules,
  type Theme,
  textSheet,
  thumbnail,
} from './theme.ts';

/** Leaves that found their way out of something. */
const shoots = (
  places: [x: number, y: number, angle: number, length: number][],
  t = 0,
  color = '#a6cf9c',
) =>
  places.map(([x, y, angle, length], i) =>
    thing(
      [leaf(x, y, angle + 4 * wave(t + i / 5), length, length * 0.3)],
      i % 2 ? mix(color, CREAM, 0.25) : color,
      FINE,
    ),
  );

/**
 * Five petals, a fifth of a turn (1.2566) apart, go into one call as a single set of shapes. Their
 * centres lie at 0.62 r and their radius is 0.5 r, so neighbours overlap, and the yellow disc of
 * 0.32 r covers the small hole in the middle. The flower therefore reaches 1.12 r: with r 10 it
 * needs 11.2 on each side. To make one sway, callers add the wave to x, which moves petals and
 * middle together.
 */
const bloom = (x: number, y: number, r: number, color: string) =>
  thing(
    range(5).map((i) =>
      blob(
        x + Math.cos(i * 1.2566 + 0.3) * r * 0.62,
        y + Math.sin(i * 1.2566 + 0.3) * r * 0.62,
        r * 0.5,
      ),
    ),
    color,
    { line: 1.1, slip: 0.6 },
  ) + fill(blob(x, y, r * 0.32), '#f7cf74');

/** 375 × 500. A glass house after the rain; something has grown through the roof. */
function wallPaper(): string {
  // The nine round tops and the strip below them have the same colour, so they melt into one row
  // of distant trees. The second strip is a little darker and comes after, which puts it in front.
  // The zeros in the parameter list only satisfy the type checker, as each row has three numbers.
  const view = all(
    [
      [20, 178, 40],
      [66, 170, 34],
      [108, 182, 32],
      [150, 194, 30],
      [190, 200, 27],
      [230, 193, 30],
      [272, 180, 32],
      [316, 168, 36],
      [362, 180, 38],
    ].map(([x = 0, y = 0, r = 0]) => fill(blob(x, y, r, r * 0.86), '#deeee1')),
    fill('-6,190! 381,190! 381,300! -6,300!', '#deeee1'),
    fill(
      '-6,214! 40,196 84,206 130,218 190,224 250,216 300,202 340,208 381,198! 381,300! -6,300!',
      '#d5e8d7',
    ),
  );
  // Multiplying and taking the remainder scatters the drops without chance, so they are in the
  // same places at each drawing. 83 shares no factor with 375, nor 47 with 130, and so no two of
  // the 34 drops have the same x or the same y.
  const rain = range(34).map((i) => {
    // x stays between 0 and 374 and y between 66 and 195. For i = 5, 435 % 375 gives x 60, and 235
    // % 130 gives 105, so y is 171.
    const [x, y] = [(i * 83 + 20) % 375, 66 + ((i * 47) % 130)];
    // The drop is written around 0,0 and at shifts it to its place, so its form is given only
    // once.
    return fill(at('0,-3.4! 1.7,.4 0,2.4 -1.7,.4', x, y), '#fbfefc', 0.95);
  });
  // Each upright is 4 wide and starts 2 left of its x, which centres it. They stand about 62.5
  // apart, with none in the middle at 187.5. The bars come last in the printed wall below, so that
  // trees and rain stay behind them.
  const bars = all(
    [62, 125, 250, 313].map((x) => fill(box(x - 2, 20, 4, 270, 0, 0), '#fcfefa')),
    fill(box(0, 118, 375, 4, 0, 0), '#fcfefa'),
  );
  // Thirty strands spread over the width, each a list of leaves. The result is a list of lists,
  // which is why it is flattened when it is painted.
  const vines = range(30).map((i) => {
    const x = 4 + i * 12.6;
    // 1 at both outer strands and nearly 0 in the middle, so the vines are long at the sides and
    // leave the view free.
    const long = Math.abs(i - 14.5) / 14.5;
    const hang = pick([4, 13, 8, 18, 6], i);
    // The 1 in front guarantees a leaf even where the rest rounds to nothing. For i = 28, hang is
    // 18 and long 0.93: 18 × 0.93 × 0.22 is 3.7, rounded to 4, so five leaves. For i = 14 it is 0,
    // so a single one. Leaves follow each other 7 lower and turn to alternate sides.
    return range(1 + Math.round(hang * long * 0.22)).map((n) =>
      fill(
        leaf(x + (n % 2) * 3, roofY(x) + 9 + n * 7, n % 2 ? 52 : 118, 12, 4),
        i % 2 ? '#b3d5a8' : '#c5e0b8',
      ),
    );
  });
  // Sixteen lines from edge to edge, 25 apart. They are simply 70 long and don't follow the slope,
  // since they are used as the inside of the glass strip and not on their own.
  const panes = rules(
    range(16).map((i) => [i * 25, 0, i * 25, 70]),
    '#fcfefa',
    2.4,
  );
  // The tall flower comes first, so the wall and the roof strips, painted later, can cover the
  // foot of its stem. Its nine petals are a ninth of a turn (0.698) apart, and the brown middle
  // has to follow them. Vines and small flowers hang from roofY, so they keep to the slope, and
  // the strips along the roof are laid over them at the end.
  return all(
    pen('78,40 77,26 74,15', '#8fb98a', 3),
    thing([leaf(77, 30, -24, 17, 5), leaf(77, 27, -160, 15, 5)], '#a6cf9c', FINE),
    thing(
      range(9).map((i) =>
        blob(74 + Math.cos(i * 0.698) * 7, 10.6 + Math.sin(i * 0.698) * 6.4, 3.2),
      ),
      '#ffd06e',
      { line: 1.2, slip: 0.6 },
    ),
    fill(blob(74, 10.6, 4.8), '#b98a62'),
    printed(GABLE, '#e9f4f0', all(view, rain, bars)),
    vines.flat(),
    [84, 142, 246, 318].map(
      (x, i) =>
        fill(blob(x, roofY(x) + 17, 3.4), i % 2 ? '#fbd0c6' : '#fff6e0') +
        fill(blob(x, roofY(x) + 17, 1.2), '#f7cf74'),
    ),
    thing([alongRoof(9, 8)], '#cfe7ea', { slip: 0, inside: panes }),
    thing([alongRoof(9, -5.4)], '#9cc4a2', { line: 1.3, slip: 0.6 }),
    thing([alongRoof(-6, 10)], '#9cc4a2', { line: 1.3, slip: 0.6 }),
  );
}

/** 375 × 500. */
function floor(): string {
  // Centres of the stones, listed row by row from the wall forwards. The small differences in y
  // within a row keep it from looking ruled.
  const stones = at(
    '20,306 70,300 124,306 180,299 238,305 296,300 352,306 44,327 100,325 330,326 16,350 64,356 128,352 246,354 312,354 360,350 40,380 100,382 160,378 222,380 286,379 344,381',
  ).map(([x, y], i) => {
    // Stones get larger towards the viewer. At y 299 grow is 0.75 and the stone 37 wide; at y 381
    // it is 1.18 and the stone 59 wide. Height and corners use the same factor, so the form stays
    // the same, and taking half the size off x and y keeps it centred on its point.
    const grow = 0.7 + (y - 290) / 190;
    return fill(
      box(x - 25 * grow, y - 7 * grow, 50 * grow, 14 * grow, 6.4 * grow),
      i % 3 ? '#f2e8da' : '#ecdfce',
    );
  });
  // Tufts of two or three short strokes, each drawn upwards from its root.
  const moss = pen(
    '2,338 6,332|8,339 8,331|14,338 10,332|366,338 368,331|372,338 370,332|84,371 86,364|89,372 89,363|94,371 92,364|300,368 302,361|306,369 306,360',
    '#a9c99a',
    1.8,
  );
  // The joints run from 278 to 289, 1 short of the brick strip's edges at 277 and 290, so they
  // don't stick out.
  const bricks = rules(
    range(16).map((i) => [12 + i * 25, 278, 12 + i * 25, 289]),
    '#fbe3d6',
    1.8,
  );
  // The brick strip must come after the ground, because it reaches from 277 to 290 and covers the
  // seam at 286 where the floor begins. Its joints and its upper line then go on top of it, and
  // the text sheet comes last.
  return all(
    fill('0,286! 375,286! 375,500! 0,500!', '#cfdcb8'),
    stones,
    moss,
    fill(blob(338, 366, 22, 5.4), '#c9e1ec') + pen('326,365 336,363.6 344,365', '#f3fafc', 1.6),
    fill('0,277! 375,277! 375,290! 0,290!', '#e8b59e'),
    bricks,
    pen('0,277 190,276.4 375,277.4', '#c9927b', 1.3),
    textSheet('#a9bf95'),
  );
}

/** 90 × 120. Coat hooks in spring. */
const leftWall = (t = 0) =>
  all(
    shoots(
      [
        [12, 27, -120, 17],
        [30, 26, -70, 15],
        [62, 26, -112, 16],
        [80, 27, -58, 17],
      ],
      t,
    ),
    thing([box(3, 25, 84, 11, 4)], WOOD),
    pen('16,35 16,43 22,45|45,35 45,43 51,45|74,35 74,43 80,45', OAK, 3.6),
    thing([blob(24, 64, 21, 20)], '#f7dfac', { shade: [36, 80, 2.4] }),
    ink(blob(24, 64, 16.4, 15.4), 1.1, '#e3bf7f', 2, true),
    pen('27,74 25,88|30,73 33,86', '#f2907a', 3.2),
    thing([blob(24, 62.6, 12, 11.4)], '#f2907a', FINE),
    thing([blob(24, 61.4, 9.4, 8.6)], '#f7dfac', { line: 1, slip: 0.6 }),
    turn(
      2 * wave(t),
      74,
      44,
      thing(['66,47! 73,43 82,47! 82,58 87,64! 86,92 74,95 58,92 60,64! 65,58'], '#a9c3ea', {
        ...FINE,
        shade: [82, 92, 2.4],
      }) + thing([box(65, 72, 16, 12, 3)], '#dbe6f7', FINE),
    ),
    shoots(
      [
        [69, 73, -112, 12],
        [76, 73, -64, 13],
      ],
      t,
    ),
    bloom(12, 22, 6, '#fbc4bb'),
  );

/** 90 × 120. A still life that didn't keep still. */
const rightWall = (t = 0) =>
  hung(
    fill(blob(45, 11, 2.2), OAK),
    pen('32,24 45,11 58,24', INK, 1.4),
    thing([box(14, 34, 62, 70, 4)], WOOD, { shade: [72, 103, 2.8] }),
    thing([box(21, 41, 48, 56, 2)], '#fdf1dd', {
      slip: 0,
      inside: fill('18,84! 72,82! 72,100! 18,100!', '#f2cdb8'),
    }),
    pen(
      `44,68 38,50 ${24 + wave(t)},36|45,68 46,44 ${46 + wave(t)},27|46,68 55,52 ${69 + wave(t)},41`,
      '#8fb98a',
      2.4,
    ),
    shoots(
      [
        [37, 52, -170, 14],
        [46, 48, -30, 14],
        [56, 52, 10, 14],
        [31, 42, 80, 12],
      ],
      t,
    ),
    thing(['36,66! 54,66! 57,78 52,89 38,89 33,78'], '#a9c3ea', FINE),
    pen('36,77 45,79 54,77', CREAM, 2),
    bloom(23 + wave(t), 34, 10.6, '#f9b3a6'),
    bloom(46 + wave(t), 25, 9, '#fff0cf'),
    bloom(71 + wave(t), 39, 9.6, '#d9c6ef'),
  );

/** 90 × 120. It was a tree before, and remembers. */
const leftBackBig = (t = 0) =>
  all(
    shadow(45, 118, 42),
    pen('36,22 16,116|54,22 76,116', INK, 7.6),
    pen('36,22 16,116|54,22 76,116', OAK, 4.8),
    [
      [28, 52, 34],
      [22, 76, 46],
      [17, 100, 57],
    ].map(([x = 0, y = 0, w = 0]) => thing([box(x, y, w, 6, 2)], WOOD, FINE)),
    thing(
      [
        blob(24, 23, 14, 12),
        blob(66, 23, 14, 12),
        blob(45, 15, 19, 13),
        blob(34, 32, 13, 9),
        blob(57, 32, 13, 9),
        blob(45, 26, 18, 12),
      ],
      '#b3d5a8',
      { shade: [69, 30, 2.8] },
    ),
    pen('28,18 33,15 37,17|50,12 55,10 59,13|44,30 49,32 54,30', '#94bf8b', 1.8),
    at('27,28 63,20 47,21').map(([x, y]) => thing([blob(x, y, 4.8)], '#f6a35c', FINE)),
    // pots on the steps
    thing(['36,42! 52,42! 50,52! 38,52!'], '#eab79c', FINE),
    shoots(
      [
        [44, 42, -124, 12],
        [44, 42, -56, 12],
      ],
      t,
    ),
    thing(['27,65! 42,65! 40,76! 29,76!'], '#eab79c', FINE),
    shoots(
      [
        [34, 65, -90, 11],
        [34, 65, -140, 10],
        [34, 65, -40, 10],
      ],
      t + 0.3,
    ),
    thing(['46,88! 66,88! 63,100! 49,100!'], '#a9c3ea', FINE),
    bloom(56, 82, 7.4, '#f9b3a6'),
  );

/** 90 × 120. A chair that has put down roots. */
const rightBackBig = (t = 0) =>
  all(
    shadow(45, 118, 42),
    pen('14,96 12,110 4,117|14,104 20,116|76,96 78,110 86,117|76,104 70,116', INK, 6.4),
    pen('14,96 12,110 4,117|14,104 20,116|76,96 78,110 86,117|76,104 70,116', OAK, 3.8),
    pen('13,98 10,74 18,53 45,44 72,53 80,74 77,98', INK, 8.4),
    pen('13,98 10,74 18,53 45,44 72,53 80,74 77,98', OAK, 5.6),
    pen('28,90 27,64 30,52|45,90 45,62 45,48|62,90 63,64 60,52', INK, 5),
    pen('28,90 27,64 30,52|45,90 45,62 45,48|62,90 63,64 60,52', WOOD, 2.8),
    thing([box(8, 92, 74, 13, 5)], WOOD, { shade: [78, 106, 3] }),
    thing([blob(24, 91, 14, 7), blob(45, 92, 18, 7.6), blob(66, 91, 14, 7)], '#b3d5a8', {
      line: 1.4,
    }),
    pen('18,90 22,88|40,90 45,88 50,90|64,89 69,88', '#94bf8b', 1.6),
    shoots(
      [
        [14, 62, -150, 14],
        [24, 49, -112, 13],
        [68, 50, -64, 14],
        [79, 68, -24, 11],
      ],
      t,
    ),
    bloom(17, 55, 7, '#f9b3a6'),
    bloom(74, 57, 6.4, '#fff0cf'),
  );

/** 120 × 160. A rug that needs mowing. */
function carpet(): string {
  // 44 blades, each 0.1428 or a 44th of a turn further, so they close the circle evenly. Changing
  // the count means changing this step as well.
  const fringe = range(44).map((i) => {
    const angle = i * 0.1428;
    const [c, d] = [Math.cos(angle), Math.sin(angle)];
    // A blade begins at 52 by 18, inside the rug's edge of 54 by 19.6, so the rug hides its root.
    // Odd blades are 1.6 wider to look uneven. At the back, where d is negative, tips go up 2
    // more. This balances the rug's centre, which is 1 higher than that of the blades: the
    // rearmost tip is at 110 with the edge at 113.4, the foremost at 156 with the edge at 152.6,
    // so 3.4 shows on both sides.
    return ink(
      [
        [60 + c * 52, 134 + d * 18],
        [60 + c * (57.6 + (i % 2) * 1.6), 134 + d * 22 - (d < 0 ? 2 : 0)],
      ],
      3,
      i % 2 ? '#94bf8b' : '#b3d5a8',
      i,
    );
  });
  // The fringe has to be painted before the rug, or the roots of the blades would lie on top of
  // it. The two rings keep inside the edge, and the flowers come last.
  return all(
    fringe,
    thing([blob(60, 133, 54, 19.6)], '#b9d9ae'),
    ink(blob(60, 133, 44, 15), 2.4, '#f6f3df', 3, true),
    ink(blob(60, 133, 37, 12.2), 1.6, '#94bf8b', 5, true),
    at('22,128 98,129 34,145 86,145 60,150.4 60,116.6').map(
      ([x, y], i) =>
        fill(blob(x, y, 4, 2.4), i % 2 ? '#f9c9be' : '#fffaf0') +
        fill(blob(x, y, 1.5, 1), '#f7cf74'),
    ),
  );
}

/** 50 × 50. It has a house of its own and prefers this one. */
function special(t = 0): string {
  // Twenty points whose distance from the centre grows with the angle, for about one and a half
  // turns. The last is 11 from the centre; with half the stroke of 2.2 that makes 12.1, which
  // stays within the shell's radius of 14.4.
  const spiral = range(20).map((i): Point => {
    const angle = i * 0.52 + 0.6;
    return [31.6 + Math.cos(angle) * i * 0.58, 27.6 + Math.sin(angle) * i * 0.58];
  });
  // The shadow stands outside of breathing and gets no time, so it lies still on the ground while
  // the body moves. Inside, the body comes before the shell, which covers its back, and the spiral
  // follows the shell it is drawn on.
  return (
    shadow(25, 46, 21) +
    breathing(
      t,
      all(
        thing(['2.4,38 2.4,28 9,22.6 17,25 21,35 36,38 47,43 48,46! 9,46 3.4,43'], '#f6dfb4', {
          line: 0.95,
          slip: 0.9,
        }),
        pen('8,25 5.4,17|14,24 15.4,16', INK, 1.1),
        fill(blob(5.2, 16.4, 1.8), '#f2907a') + fill(blob(15.6, 15.4, 1.8), '#f2907a'),
        thing([blob(32.4, 27, 14.4, 14.4)], '#f3a995', { line: 0.95, slip: 1.1 }),
        ink(spiral, 2.2, '#fde0d3', 3),
        face(10.2, 31.4, 0.165, NAP),
      ),
    )
  );
}

/** 60 × 80. */
const leftBackSmall = (t = 0) =>
  all(
    fill(blob(38, 33, 20.6, 22), '#fff3c0', 0.8),
    shadow(24, 77, 18),
    pen('22,72 20,48 18,26 24,10 36,7 41,14', INK, 5),
    pen('22,72 20,48 18,26 24,10 36,7 41,14', '#9cc48f', 2.8),
    turn(
      3 * wave(t),
      41,
      14,
      all(
        fill(blob(41, 40, 4.4), '#ffd46c'),
        thing(
          ['41,12 49,17 52,28 57,37! 50,35 46,39! 41,35.6 36,39! 32,35 25,37! 30,28 33,17'],
          '#fff0c0',
          FINE,
        ),
        thing(['33,18 41,11 49,18 45,20 41,17.6 37,20'], '#9cc48f', FINE),
      ),
    ),
    shoots(
      [
        [20, 50, -160, 18],
        [21, 58, -20, 20],
      ],
      t,
    ),
    thing(['9,66! 35,66! 33,78! 11,78!'], '#eab79c', FINE),
    thing([box(7, 62, 30, 6, 2.4)], '#eab79c', FINE),
  );

/** 60 × 80. It only meant well. */
const rightBackSmall = (t = 0) =>
  all(
    shadow(31, 77, 24),
    shoots(
      [
        [31, 40, -104, 30],
        [34, 40, -66, 27],
        [27, 40, -142, 20],
        [38, 40, -34, 18],
      ],
      t,
    ),
    bloom(29, 12, 7.4, '#f9b3a6'),
    bloom(47, 16, 6.4, '#fff0cf'),
    pen('47,49 55,48 55,62 46,68', INK, 5.2),
    pen('47,49 55,48 55,62 46,68', '#7fa6cf', 2.6),
    thing(['20,66! 8,50 6,44! 11,41! 15,48 21,54!'], '#9cbfe3', FINE),
    thing(['2,43! 12,36! 14,40! 4,47.6!'], '#c6dbf0', FINE),
    thing(['17,42! 47,42! 49,74 45,78 19,78 15,74'], '#9cbfe3', { shade: [45, 77, 3] }),
    thing([box(15, 39, 34, 6, 2.6)], '#c6dbf0', FINE),
    heart(32, 60, 5, '#fffaf0', { line: 0.01, slip: 0 }),
    fill(at('0,-3.4! 2,.4 0,2.6 -2,.4', 4, 55 + 6 * wave(t)), '#a9d3ea'),
  );

/** 50 × 67. Mint tea that picks itself. */
const leftFrontSmall = (t = 0) =>
  all(
    shadow(25, 64, 22),
    shoots(
      [
        [7, 34, -108, 12],
        [8, 34, -50, 11],
        [25, 26, -128, 16],
        [25, 26, -52, 16],
        [25, 26, -90, 18],
      ],
      t,
    ),
    pen('39,37 47,37 47,50 39,53', INK, 5),
    pen('39,37 47,37 47,50 39,53', '#f7c7b6', 2.6),
    thing(['12,52! 5,42 3,34! 8.6,33! 11,40 15,43!'], '#f7c7b6', FINE),
    thing(['14,32 25,29 36,32 42,45 38,58 32,63 18,63 12,58 9,45'], '#f7c7b6', {
      shade: [36, 61, 2.4],
    }),
    thing([blob(25, 30.4, 11, 3.4)], '#fbe3da', FINE),
    pen('12,49 25,52 39,49', '#fffaf0', 2.4),
  );

/** 50 × 67. The only one who asked for less water. */
const rightFrontSmall = () =>
  all(
    shadow(25, 64, 17),
    thing(
      [
        limb(15, 38, 172, 8, 4.6, 4.4, 84),
        limb(35, 34, 8, 8, 4.6, 4.4, -84),
        box(14, 15, 22, 38, 11),
      ],
      '#9ccbaa',
      { shade: [34, 48, 2.2] },
    ),
    pen('20,22 20,25|29,20 29,23|25,44 25,47|32,41 32,44|18,42 18,45', '#f3faf0', 1.4),
    face(25, 31, 0.26),
    bloom(27, 13, 7, '#f7a0a0'),
    thing(['12,50! 38,50! 36,63! 14,63!'], '#eab79c', FINE),
    thing([box(10, 47, 30, 6, 2.4)], '#f3cdb8', FINE),
  );

/**
 * The names in alive must match keys of draw. Each one listed here takes a time t with the default
 * 0, so it can also be drawn without one, as a still picture.
 */
export const glass: Theme = {
  draw: {
    wallPaper,
    floor,
    leftWall,
    rightWall,
    leftBackBig,
    rightBackBig,
    carpet,
    leftBackSmall,
    rightBackSmall,
    leftFrontSmall,
    rightFrontSmall,
    special,
  },
  alive: ['leftWall', 'rightWall', 'special', 'leftBackSmall', 'rightBackSmall', 'leftFrontSmall'],
  // Called without a time, so the shoots on the steps stand as they do at t = 0. At the scale 0.5
  // the piece, 90 × 120, becomes 45 × 60.
  thumbnail: () => thumbnail('#dcebd8', move(9.5, 1, 0.5, leftBackBig())),
};
