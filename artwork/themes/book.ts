// Under an open book, as small as a thumb.
import { CORAL, CREAM, DARK, INK, SAGE, SUN, WOOD } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, printed, shadow, thing, turn } from '../kit/ink.ts';
import {
  all,
  at,
  blob,
  box,
  leaf,
  type Point,
  pick,
  range,
  type Shape,
  wave,
} from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';
import {
  alongRoof,
  breathing,
  FINE,
  GABLE,
  hung,
  type Line,
  rules,
  type Theme,
  textSheet,
  thumbnail,
} from './theme.ts';

/** 375 × 500. As small as a thumb, one lives well below a book that somebody laid down for a moment. */
function wallPaper(): string {
  const squares = rules(
    [
      ...range(27).map((i): Line => [4 + i * 14.5, 0, 4 + i * 14.5, 300]),
      ...range(20).map((i): Line => [0, 14 + i * 14.5, 375, 14 + i * 14.5]),
    ],
    '#e7efef',
    1.1,
  );
  const doodles = pen(
    [
      // two fish that kiss, a game that the hearts have won, a sun and a paper plane
      '228,88 236,82 245,85 249,89 245,93 236,95 228,88 222,83 222,94 228,88',
      '134,70 134,99|144,70 144,99|125,80 153,80|125,89.6 153,89.6',
      '232,112 254,104 240,122! 238,115 232,112|238,115 254,104',
      '222,126 214,132 204,133',
    ].join('|'),
    '#bdd0d6',
    1.7,
  );
  const won = at('129.6,74.6 139,84.8 148.6,94.6').map(([x, y]) =>
    heart(x, y, 3.2, '#f5b9ab', { line: 0.01, slip: 0 }),
  );
  const pages = all(
    fill(alongRoof(0, 14), '#fffaf0'),
    [3, 6.4, 9.8].map((y) =>
      ink(
        at('-6,50 187.5,11! 381,50').map(([x, top, c]) => [x, top + y, c]),
        1,
        '#dccdb2',
        y,
      ),
    ),
  );
  return all(
    thing([box(62, 12, 11, 34, 1, 0)], '#a9c8a6', FINE),
    thing(['61.6,13! 73.4,13! 67.5,1.6!'], '#f3dcb4', FINE),
    fill('65.4,5.6! 69.6,5.6! 67.5,1.8!', INK),
    pen('67.4,15 67.6,40', '#cfe2c9', 2),
    printed(GABLE, '#f7f8f1', all(squares, pen('121,30 121,300', '#f6cfc4', 1.5), doodles, won)),
    thing(['183,22! 192,22! 191.4,46 192.4,62! 187.4,57! 182.4,62! 183.6,46'], '#f2907a', FINE),
    thing([alongRoof(0, 14)], '#fffaf0', { slip: 0, inside: pages }),
    thing([alongRoof(9, 1)], '#efbf62', { slip: 1.4 }),
    thing(
      [['172,6.6!', '187.5,2.4', '203,6.6!', '203,15.4!', '187.5,12', '172,15.4!'].join(' ')],
      '#e0a648',
      FINE,
    ),
  );
}

/** 375 × 500. One board of a large desk, with a ruler along the wall. */
function floor(): string {
  const ticks = range(51).map((i): Line => [i * 7.5, 278, i * 7.5, i % 5 ? 282 : 285.4]);
  const cup = (r: number) => ink(blob(30, 366, r, r * 0.4), 2.6, '#dcb98c', 4, true);
  return all(
    fill('0,284! 375,284! 375,500! 0,500!', '#efd8b4'),
    pen(
      '0,304 90,300 210,307 375,301|0,322 70,318 150,326 230,319 375,325|0,346 60,342 130,349|240,350 300,344 375,351|0,388 90,384 200,391 375,386',
      '#e3c597',
      2,
    ),
    ink(blob(292, 336, 15, 4.4), 1.8, '#e3c597', 2, true),
    ink(blob(292, 336, 7, 2), 1.8, '#e3c597', 3, true),
    cup(38),
    move(
      322,
      358,
      1.2,
      pen('18,5 6,5 4,3.3 6,1.6 21,1.6 25,4.6 21,7.8 4,7.8 -1,3.6 4,-.8 19,-.8', '#a4b2ca', 1.7),
      -14,
    ),
    at('318,374 326,376.4 333,373').map(([x, y]) => fill(blob(x, y, 2.4, 1.6), '#f5c4b6')),
    fill('0,277! 375,277! 375,289.6! 0,289.6!', '#f6dc94'),
    rules(ticks, '#b99659', 1.2),
    pen('0,277 190,276.4 375,277.4|0,289.6 190,290.2 375,289.4', '#cfa866', 1.2),
    textSheet('#d8b67c'),
  );
}

/** 90 × 120. A stamp is a painting if one is small enough. */
function leftWall(): string {
  const [x, y, w, h] = [9, 24, 72, 84];
  const teeth = (n: number, at2: (share: number, deep: number) => Point) =>
    range(n * 2).map((i) => at2((i + 0.5) / (n * 2), i % 2 ? 2.6 : -1.4));
  const edge = [
    ...teeth(8, (s, d) => [x + s * w, y + d]),
    ...teeth(10, (s, d) => [x + w - d, y + s * h]),
    ...teeth(8, (s, d) => [x + w - s * w, y + h - d]),
    ...teeth(10, (s, d) => [x + d, y + h - s * h]),
  ];
  const view = all(
    fill('20,50 25,45 31,47 34,51 28,53 21,53', CREAM),
    fill('58,62 63,57 70,59 73,63 66,65 59,65', CREAM),
    fill('10,84! 30,70 50,78 80,66! 80,110! 10,110!', '#b9d6b2'),
    fill('10,94! 40,84 80,92! 80,110! 10,110!', '#a3c8a0'),
  );
  const balloon = all(
    pen('38,72 41,81|52,72 49,81', INK, 1),
    thing(['45,75! 34,68 29,57 33,45 45,40 57,45 61,57 56,68'], '#f3a08c', {
      ...FINE,
      inside: fill('45,39! 38,48 37,62 45,76! 53,62 52,48', CREAM),
    }),
    thing([box(40, 80, 10, 7, 1.6)], WOOD, FINE),
  );
  return hung(
    thing([edge], '#fffaf0', { shade: [78, 108, 2.6] }),
    thing([box(17, 32, 56, 70, 1.5)], '#dcedf0', { line: 1.2, slip: 0, inside: view + balloon }),
    pen(
      '55,92 62,89.6 69,93 78,90|53,98 61,95.6 69,99 78,96|55,104 62,101.6 69,105 77,102',
      '#8d93b8',
      1.5,
    ),
    thing([blob(45, 21, 6.4, 5.6)], CORAL, FINE),
    fill(blob(43.4, 19.4, 1.7, 1.3), '#fcd3c6'),
  );
}

/** 90 × 120. Found open, and left open at this page. */
function rightWall(t = 0): string {
  const half = (side: number): Shape =>
    at('0,0! 4,-13 17,-19 31,-10 31,6 16,24 0,36!').map(([x, y, c]) => [
      45 + side * (x * 1.08 + 1),
      62 + y * 1.16,
      c,
    ]);
  const inner = (side: number): Shape =>
    at('3.4,1 7,-9 17,-14 27,-7 27,5 15,19 3.4,28').map(([x, y, c]) => [
      45 + side * (x * 1.08 + 1),
      62 + y * 1.16,
      c,
    ]);
  const head = (x: number, color: string) =>
    thing([inner(x < 45 ? -1 : 1)], '#fff2df', {
      ...FINE,
      slip: 0,
      inside: fill(blob(x, 74, 11, 13), color) + face(x, 66, 0.24),
    });
  return hung(
    turn(
      2.4 * wave(t),
      45,
      11,
      all(
        pen('45,50 37,36 43,24 45,12|45,50 53,36 47,24 45,12', '#d9a648', 1.9),
        thing([half(-1), half(1)], '#f2c467', { shade: [72, 84, 2.6] }),
        head(28, '#f9bda9'),
        head(62, '#b9c6ee'),
        thing([box(42.6, 58, 4.8, 9, 1.4), box(42.6, 80, 4.8, 9, 1.4)], '#d9a648', {
          line: 1,
          slip: 0.4,
        }),
      ),
    ),
    fill(blob(45, 11, 2.6), CORAL),
  );
}

/** 90 × 120. Matches below, socks above. */
function leftBackBig(): string {
  const colors = ['#f3a795', '#a9c3ea', '#b4d3a8'];
  const drawer = (i: number) => {
    const y = 34 + i * 27;
    return all(
      thing([box(10, y, 70, 27, 2)], pick(colors, i), {
        shade: i === 2 ? [76, y + 26, 2.8] : undefined,
      }),
      thing([box(16, y + 5, 58, 17, 2)], '#fdf0d8', { line: 1.4, slip: 0.9 }),
      thing([blob(40, y + 13.5, 4, 3.6)], SUN, { line: 1.2, slip: 0.5 }),
    );
  };
  return all(
    shadow(45, 118, 43),
    thing([box(13, 112, 9, 6, 2), box(68, 112, 9, 6, 2)], '#e9b3a4', FINE),
    [2, 1, 0].map(drawer),
    thing(['55,50! 67,49! 66.4,66 73,71 72,78 63,79 56,72'], '#f7c873', {
      ...FINE,
      inside: pen('54,56 68,55|54,62 68,61|70,69 64,79', '#fffaf0', 2.6),
    }),
    thing([box(20, 28.4, 46, 4.6, 1)], '#f3dcb4', FINE),
    thing([blob(68, 30, 6.4, 4.8)], '#ee8a76', FINE),
  );
}

/** 90 × 120. A cup with a cut-out front and a sponge to sit on. */
const rightBackBig = () =>
  all(
    shadow(45, 118, 43),
    thing([blob(43, 112, 41, 6.4)], '#a9c3ea', FINE),
    pen('75,62 84,60 86,72 81,82 72,86', INK, 7),
    pen('75,62 84,60 86,72 81,82 72,86', '#fffaf0', 4),
    thing(['6,54 14,47 43,43.6 72,47 80,54 78,84 68,103 56,110! 30,110! 18,103 8,84'], '#fffaf0', {
      shade: [72, 96, 3],
    }),
    thing(['12,56 22,51.6 43,50 64,51.6 74,56 73,78 68,92 43,96 18,92 13,78'], '#f3ddc8', {
      slip: 0,
      line: 1.3,
    }),
    thing([box(15, 82, 56, 14, 6)], '#f7d58a', { line: 1.4 }),
    at('24,87 35,90 49,86.6 60,90').map(([x, y]) => fill(blob(x, y, 1.7, 1.3), '#e5b75f')),
    thing(['8,84! 20,93 43,96 66,93 78,84! 68,103 56,110! 30,110! 18,103'], '#fffaf0', {
      line: 1.4,
    }),
    pen('15,94 28,101 43,102.6 58,101 71,94', '#8fb0e0', 2.4),
    [29, 43, 57].map((x, i) => fill(blob(x, 106 + (i === 1 ? 0.8 : 0), 1.7), '#f2907a')),
  );

/** 120 × 160. The coat is still looking for it. */
const carpet = () =>
  all(
    thing([blob(60, 136, 58, 22)], '#e59a8c'),
    thing([blob(60, 133, 58, 22)], '#f5b5a6', { slip: 1 }),
    ink(blob(60, 133, 47, 16.6), 2.4, '#e59a8c', 3, true),
    at('49,129 71,129 49,138 71,138').map(([x, y]) => fill(blob(x, y, 6, 2.8), '#c9796c')),
    pen('49,129 71,138|71,129 49,138', '#fff2df', 2.8),
  );

/** 50 × 50. It has eaten the last page, so nobody knows how it ends. */
const special = (t = 0) =>
  shadow(25, 46, 20) +
  breathing(
    t,
    all(
      thing([blob(38.4, 38.6, 7.6, 7), blob(29.6, 37.6, 8.6, 8.4)], '#b9d79c', {
        line: 0.95,
        slip: 1,
      }),
      thing([blob(16.4, 30, 13, 12.6)], '#c9e2ab', { line: 0.95, slip: 1.1 }),
      pen('10,18.6 7.4,12|20,18 21.6,11.4', INK, 1.2),
      fill(blob(7.2, 11.4, 1.9), CORAL) + fill(blob(21.8, 10.6, 1.9), CORAL),
      face(16, 28.6, 0.25, NAP),
      ink(blob(10, 28.8, 4.6, 4.4), 0.95, '#a4745c', 1, true),
      ink(blob(21.8, 29, 4.6, 4.4), 0.95, '#a4745c', 2, true),
      pen('14.6,28.4 17.2,28.4', '#a4745c', 0.95),
      thing(['22,35! 33,31 45,35! 47,46! 34,43 21,46!'], '#fffaf0', { line: 0.9, slip: 0.4 }),
      thing(
        ['20.6,34.6! 33,30.4 33.6,42.6! 20,46.6!', '45.6,34.6! 33,30.4 33.6,42.6! 47.6,46.6!'],
        '#f2a291',
        { line: 0.9, slip: 0.8 },
      ),
      pen('24,37.4 30,35.6|37,35.6 43,37.4', CREAM, 1.2),
    ),
  );

/** 60 × 80. Whoever makes a wish helps with the sowing. */
const leftBackSmall = (t = 0) => {
  const seed = (x: number, y: number, tilt: number) =>
    move(x, y, 1, pen('0,5 0,0|0,0 -3.4,-3|0,0 0,-4.4|0,0 3.4,-3', '#b8a894', 1), tilt);
  const spokes = range(15).map((i) => {
    const angle = i * 0.4189 + 0.1;
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    return (
      ink(
        [
          [27 + dx * 3, 20 + dy * 3],
          [27 + dx * 12, 20 + dy * 12],
        ],
        1,
        '#cfc0ac',
        i,
      ) + fill(blob(27 + dx * 13, 20 + dy * 13, 2.4), '#fffdf7')
    );
  });
  return all(
    shadow(30, 77, 20),
    pen('27,22 28.6,40 30,58', '#8fb98a', 2.8),
    thing([leaf(30, 58, -150, 22, 5.4), leaf(30, 58, -34, 24, 5.4)], SAGE, FINE),
    thing([blob(27, 20, 15.6)], '#f3ece0', { line: 1.2, slip: 0 }),
    spokes,
    fill(blob(27, 20, 3.2), '#c9a67e'),
    seed(50 + 2 * wave(t), 14 - 2 * wave(t + 0.2), 24 + 8 * wave(t)),
    seed(52 - 2 * wave(t), 36 + 2 * wave(t), 40 - 8 * wave(t)),
    thing(['16,54! 44,54! 47,76 42,79 18,79 13,76'], '#c6cfdc', { shade: [42, 78, 2.8] }),
    [61, 67, 73].flatMap((y, n) =>
      range(6).map((i) => fill(blob(18.6 + i * 4.6 + (n % 2) * 1.6, y, 1.3), '#a3afc2')),
    ),
    thing([box(14, 51, 32, 6, 2.6)], '#dde3ec', FINE),
  );
};

/** 60 × 80. Two steps ahead, one aside. */
const rightBackSmall = () =>
  all(
    shadow(30, 77, 22),
    thing(
      [
        '16,62! 15,50 22,40 27,34 18,37 10,40 6,34 9,26 18,17 22,9! 27,13 35,13 44,22 48,38 46,52 45,62!',
      ],
      '#f9ecd6',
      { shade: [43, 60, 3] },
    ),
    thing(['27,13! 35,10 45,18 51,32 50,50! 46,46 44,32 38,21'], '#e3b98c', FINE),
    fill(blob(21.6, 24.4, 1.9, 2.3), DARK),
    fill(blob(17.6, 31, 3.4, 2.2), '#f1878b', 0.5),
    pen('9.4,34.4 12.6,34', INK, 1.3),
    thing([box(12, 60, 37, 7, 3)], '#e3b98c', FINE),
    thing(['12,67! 49,67! 53,78! 8,78!'], '#f9ecd6', FINE),
  );

/** 50 × 67. Enough until Thursday. */
const leftFrontSmall = () =>
  all(
    shadow(25, 64, 21),
    thing([box(12, 38, 26, 22, 2)], '#a9c3ea', {
      slip: 0.8,
      inside: rules(
        range(6).map((i) => [11, 41 + i * 3.6, 39, 39.6 + i * 3.6]),
        '#86a4d8',
        1.1,
      ),
    }),
    thing([blob(25, 60, 19, 4.8)], WOOD, FINE),
    thing([blob(25, 36, 19, 5.4)], WOOD, FINE),
    thing(
      [
        blob(18, 27, 5.6),
        blob(32, 27, 5.6),
        blob(25, 29.6, 5.8),
        blob(20.6, 19.6, 5.4),
        blob(29.6, 19.6, 5.4),
        blob(25, 13.6, 5),
        blob(25, 23, 5),
      ],
      '#ef8f92',
      { line: 1.4, slip: 1 },
    ),
    at('17,25.4 24,28 31,25.6 20,18 28.6,18 24.4,12').map(([x, y]) =>
      fill(blob(x, y, 1.5), '#fbd0cb'),
    ),
    thing([leaf(25, 10, -160, 10, 3), leaf(25, 10, -20, 10, 3)], '#a6cf9c', FINE),
  );

/** 50 × 67. Whoever throws a six may stay in bed. */
const rightFrontSmall = () =>
  all(
    shadow(25, 64, 23),
    thing(['5,33! 21,26.6! 42,31! 42,53! 25,62.6! 6,56!'], '#fff6e4', { slip: 0 }),
    fill('25,39.4! 42,31.4! 42,53! 25,62!', '#f3dfc0'),
    pen('5,33 25,39 42,31|25,39 25,62', INK, 1.4),
    fill(blob(23.4, 32.6, 3.6, 1.9), CORAL),
    at('10.6,40 19.4,42.6 10.6,46.4 19.6,49 11,52.8 19.8,55.4').map(([x, y]) =>
      fill(blob(x, y, 1.8, 2.1), '#7f95cd'),
    ),
    at('29.6,43.6 37.4,39').map(([x, y]) => fill(blob(x, y, 1.6, 2.3), '#7f95cd')),
    turn(
      -10,
      39,
      56,
      all(
        thing([box(31, 49, 15, 14, 2)], '#f5a996', FINE),
        at('35,52.6 38.6,56 42.2,59.4').map(([x, y]) => fill(blob(x, y, 1.4), CREAM)),
      ),
    ),
  );

export const book: Theme = {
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
  alive: ['rightWall', 'special', 'leftBackSmall'],
  thumbnail: () =>
    thumbnail('#e3ecea', move(7, -7, 0.54, rightBackBig()) + move(17.8, 19.5, 0.54, special())),
};
