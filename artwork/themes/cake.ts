// Who took a bite?
import { CREAM, INK, OAK } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, printed, shadow, thing, turn } from '../kit/ink.ts';
import {
  all,
  at,
  blob,
  box,
  lerp,
  type Point,
  pick,
  range,
  type Shape,
  wave,
} from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';
import { roofY } from '../room/house.ts';
import {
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

/** The visible part of a line: what lies far outside of a picture can stop the renderer. */
function withinRoom([fromX, fromY, toX, toY]: Line): Line[] {
  // Each share tells how far along the line it meets x = -4 and x = 379, a little outside the 375
  // wide picture. Sorting makes lines that run leftwards work like those that run rightwards. A
  // vertical line would divide by zero, so 1e-9 stands in: its shares become huge and, for an x
  // inside the room, have opposite signs, which keeps the line whole.
  const shares = [-4, 379].map((x) => (x - fromX) / (toX - fromX || 1e-9)).sort((a, b) => a - b);
  // Clamping to 0 and 1 keeps the piece on the line itself. From -300,0 to 0,300 the shares are
  // 0.987 and 2.26, so what remains runs from 0.987 to 1, or from -4,296 to 0,300.
  const [start = 0, end = 1] = [Math.max(0, shares[0] ?? 0), Math.min(1, shares[1] ?? 1)];
  const place = (share: number): Point => [lerp(fromX, toX, share), lerp(fromY, toY, share)];
  const [[ax, ay], [bx, by]] = [place(start), place(end)];
  // A line that misses the strip ends up with start at or after end and gives an empty list, which
  // flatMap drops without a gap. That is why a single line comes back in an array.
  return start < end ? [[ax, ay, bx, by]] : [];
}

/** What teeth leave between two points of an outline that is drawn clockwise. */
const bite = ([fromX, fromY]: Point, [toX, toY]: Point, deep: number): Point[] =>
  range(13).map((i) => {
    // Thirteen points make twelve equal steps, so share runs from 0 to exactly 1 and both given
    // points come back as the ends of the bite.
    const share = i / 12;
    // The first term is the hollow: the power 0.7 makes it steep at the ends and broad in the
    // middle. The second adds three shallow scoops that meet at a third and two thirds. With deep
    // 15 the middle lies 15 + 2.4 = 17.4 down, the ridge at i = 4 only about 13.6. Share has to
    // stay between 0 and 1, since a negative sine to the power 0.7 is NaN.
    const depth =
      deep * Math.sin(share * Math.PI) ** 0.7 +
      deep * 0.16 * Math.abs(Math.sin(share * Math.PI * 3));
    // The offset is (-dy, dx) cut to length 1 and multiplied by depth. As y grows downwards, a
    // step to the right is pushed down, which is inwards on a clockwise outline; with the points
    // swapped the bite would bulge out. The flag falls on i = 0, 4, 8 and 12: both ends and the
    // two ridges between the scoops.
    const [dx, dy] = [toX - fromX, toY - fromY];
    // The two points must differ, because this length divides the offset and a zero would turn the
    // points into NaN.
    const length = Math.hypot(dx, dy);
    return [
      fromX + dx * share - (dy / length) * depth,
      fromY + dy * share + (dx / length) * depth,
      i % 4 === 0,
    ];
  });

/** 375 × 500. A sponge roof under icing; somebody couldn't wait. */
function wallPaper(): string {
  // Two sets of slanting lines, 50 apart, cross into diamonds. Many start or end well outside the
  // room, so each goes through withinRoom first.
  const waffle = rules(
    range(14).flatMap((i): Line[] => [
      ...withinRoom([-300 + i * 50, 0, i * 50, 300]),
      ...withinRoom([i * 50, 0, -300 + i * 50, 300]),
    ]),
    '#e0efe1',
    1.8,
  );
  // Ten rows of eight, 25 apart, with odd rows shifted by 25. That puts each dot exactly where two
  // waffle lines cross: row 2 has 0,50 and 50,50, row 3 has 25,75 and 75,75. Change the spacing of
  // one and the other has to follow.
  const dots = range(80).map((i) => {
    const row = 2 + Math.floor(i / 8);
    return fill(blob((row % 2) * 25 + (i % 8) * 50, row * 25, 1.9), '#f6d3cd');
  });
  // A point a given distance above the roof line at x; subtracting moves it up.
  const rim = (x: number, above: number): Point => [x, roofY(x) - above];
  // Kept in a constant because it is used twice, as part of the roof's outline and as the
  // crumb-coloured stroke along it. Both have to follow the same teeth marks.
  const bitten = bite(rim(284, 9.5), rim(328, 9.5), 15);
  // The upper edge from left to right, which is the clockwise direction that bite needs to cut
  // down into the roof. The x values must keep rising: 154, the ridge at 187.5, 212 to 264, the
  // bite from 284 to 328, then 350. Both ends lie 6 outside the picture so that they don't show.
  const edge: Point[] = [
    [-6, 41, true],
    ...range(6).map((i) => rim(24 + i * 26, 9.5)),
    [187.5, 1.6],
    ...range(3).map((i) => rim(212 + i * 26, 9.5)),
    ...bitten,
    [350, roofY(350) - 9.5],
    [381, 41, true],
  ];
  // The lower edge comes back from right to left and closes the outline.
  const roof: Shape = [...edge, ...at('381,65! 187.5,26! -6,65!')];
  // These run from right to left, from x 386 down to -10, because the icing below starts with its
  // two top corners from left to right; in the other order its outline would cross itself. Odd
  // points hang down and even ones stay near the roof line. Halving i walks through the four
  // lengths in turn: i = 1 gives 9, i = 3 gives 12, i = 5 gives 7.
  const drips = range(21).map((i): Point => {
    const x = 386 - i * 19.8;
    return [x, roofY(x) + (i % 2 ? pick([9, 12, 7, 10.5], i >> 1) : 0.6)];
  });
  // Nothing here is random, so the picture comes out the same at each drawing. Height and lean
  // both have three values and repeat together, while the four colours shift against them; the
  // same combination returns after twelve sprinkles.
  const sprinkles = range(26).map((i) => {
    const x = 6 + i * 14.4;
    const y = roofY(x) - pick([3.6, 0.4, -1.6], i);
    const lean = pick([2.4, -2, 0.6], i);
    return ink(
      [
        [x - 2.2, y - lean],
        [x + 2.2, y + lean],
      ],
      2,
      pick(['#fffaf0', '#ffe09a', '#b9d3f0', '#c9e2c0'], i),
      i,
    );
  });
  // Only the dripping edge gets an ink line. The fill reaches up to y 0, far above the roof, so it
  // is meant to be handed over as the roof's inside and not drawn alone.
  const icing = all(
    fill([[-6, 0, true], [381, 0, true], ...drips], '#f5b3bc'),
    ink(drips, 1.5, INK, 4),
    sprinkles,
  );
  // Painted from back to front: the tilted box first, then the wall, then the roof over the foot
  // of both.
  return all(
    turn(
      7,
      72,
      30,
      thing([box(65, 4, 13, 40, 2)], '#f3d3a4', {
        ...FINE,
        inside: rules(
          range(7).map((i) => [62, 8 + i * 7, 82, 2 + i * 7]),
          '#c99a72',
          2.2,
        ),
      }),
    ),
    printed(GABLE, '#edf6ec', all(waffle, dots)),
    thing([roof], '#efc590', { slip: 0, inside: icing + ink(bitten, 6, '#fbe7c6', 2) }),
  );
}

/** 375 × 500. Chocolate, with a trail of crumbs to whoever it was. */
function floor(): string {
  // The gaps grow from 19 to 52 towards the viewer, which makes the flat tiles look like a floor
  // going back.
  const rows = [289, 308, 333, 366, 408, 460];
  // The columns fan out from x 187.5, 34 apart at the wall and 92 apart at the bottom. The
  // outermost would end at -272.5, so withinRoom stops it at about y 305. The middle one is
  // exactly vertical and needs the 1e-9 there. Under each row a lighter line, 2.4 lower, gives the
  // tiles an edge.
  const tiles = all(
    rules(
      rows.map((y) => [0, y, 375, y]),
      '#cfa884',
      2,
    ),
    rules(
      range(11).flatMap((i) => withinRoom([187.5 + (i - 5) * 34, 289, 187.5 + (i - 5) * 92, 500])),
      '#cfa884',
      2,
    ),
    rules(
      rows.map((y) => [0, y + 2.4, 375, y + 2.4]),
      '#f0d9bf',
      1.5,
    ),
  );
  // The first crumb and each third one after it are larger. The darker copy lies 1.2 lower and is
  // painted first, so a thin shadow shows below.
  const crumbs = at(
    '12,350 24,358 40,354 58,366 66,374 140,376 154,372 170,377 196,373 214,376 232,371 310,368 322,356 318,344 330,338',
  ).map(
    ([x, y], i) =>
      fill(blob(x, y + 1.2, i % 3 ? 2 : 3.2, i % 3 ? 1.6 : 2.4), '#b98d68') +
      fill(blob(x, y, i % 3 ? 2 : 3.2, i % 3 ? 1.6 : 2.4), '#fbe3b8'),
  );
  // The blobs are 18.8 wide but only 16 apart, so they join into a border over the seam between
  // wall and floor. The tinted row sits 2 lower than the white one and has to come before it, or
  // it would cover the white.
  return all(
    fill('0,286! 375,286! 375,500! 0,500!', '#e4c4a3'),
    tiles,
    crumbs,
    range(24).map((i) => fill(blob(4 + i * 16, 285.4, 9.4, 7), '#efd6d3')),
    range(24).map((i) => fill(blob(4 + i * 16, 283.4, 9.4, 7), '#fffaf4')),
    textSheet('#c79f7c'),
  );
}

/** 90 × 120. It has three holes; the gap is new. */
function leftWall(): string {
  // One strand is two strokes on the same path: ink 3.2 wider below, dough on top, which leaves an
  // outline of 1.6 on both sides.
  const dough = (line: string, width = 11.4) =>
    pen(line, INK, width + 3.2) + pen(line, '#dca06a', width);
  // The strands are separate calls, so the second one's outline crosses over the first and they
  // look twisted. The two pale blobs close the broken ends near 58,100 and 79,77 and must come
  // after the dough.
  return hung(
    fill(blob(45, 12, 2.4), OAK),
    pen('45,13 30,42|45,13 60,42', '#f2907a', 2.6),
    dough('66,92 56,82 45,70 37,55 27,44 15,46 9,60 12,79 25,96 45,102 58,100'),
    dough('79,77 82,60 76,46 64,44 53,55 45,70 34,82 24,93'),
    fill(blob(59.4, 99.6, 3.6, 5.2), '#fbe7c6') + fill(blob(78.6, 78.4, 5.2, 3.4), '#fbe7c6'),
    pen('13,68 12,58 18,49|70,48 77,54 78,62', '#f0c592', 2.2),
    at('25,46 38,60 14,76 50,60 65,46 36,79 31,99 55,81').map(([x, y]) =>
      fill(blob(x, y, 1.9, 1.6), '#fffaf0'),
    ),
    at('66,103 72,96 77,106').map(([x, y], i) => fill(blob(x, y, 2 - i * 0.3), '#dca06a')),
  );
}

/** 90 × 120. A heart from the fair, nearly whole. */
const rightWall = () =>
  hung(
    pen('25,36 34,20 45,10 52,22 56,37', '#f2907a', 2.6),
    fill(blob(45, 10, 2.6), OAK),
    thing(
      [
        [
          ...at('45,108! 24,90 8,68 7,46 18,33 33,34 45,46! 54,35'),
          ...bite([64, 32], [84, 52], 11),
          ...at('81,68 66,90'),
        ],
      ],
      '#c98f68',
      { shade: [70, 94, 2.8] },
    ),
    pen('45,98 28,84 16,67 15,50 23,42 33,43 45,56 53,45', '#fffaf0', 3.2),
    pen('73,68 62,84 45,98', '#fffaf0', 3.2),
    heart(43, 72, 12, '#f5a9ae', FINE),
    at('27,56 24,68 32,82 60,60 62,73 55,84').map(([x, y], i) =>
      fill(blob(x, y, 2.2), i % 2 ? '#ffe09a' : '#fffaf0'),
    ),
  );

/** 90 × 120. Three tiers, two drawers. */
function leftBackBig(): string {
  // One tier with its own icing. The nine drips run from right to left, from 3 outside one side to
  // 3 outside the other; for the lowest tier that is from x 84 to 6. They follow the two upper
  // corners of the fill, so this direction keeps the outline from crossing itself.
  const tier = (x: number, y: number, w: number, h: number, icing: string) => {
    const drips = range(9).map(
      (i): Point => [x + w + 3 - (i * (w + 6)) / 8, y + (i % 2 ? 11.6 : 6.4)],
    );
    return thing([box(x, y, w, h, 5)], '#f6d9ac', {
      shade: [x + w - 5, y + h, 2.8],
      inside:
        fill([[x - 3, y - 3, true], [x + w + 3, y - 3, true], ...drips], icing) +
        ink(drips, 1.2, INK, 2),
    });
  };
  // The knob is placed from the drawer's own corner and width: drawer(22, 95, 46) puts it at
  // 45,100.6.
  const drawer = (x: number, y: number, w: number) =>
    thing([box(x, y, w, 11, 2.4)], '#fff3dc', FINE) +
    thing([blob(x + w / 2, y + 5.6, 3.2)], '#ee8a86', FINE);
  // From the plate upwards, each tier overlapping the one below by 1 so that no gap shows. The top
  // tier works out the same bite twice, for its outline and for the crumb stroke, so both calls
  // need the same numbers.
  return all(
    shadow(45, 118, 43),
    thing([blob(45, 113, 41, 5.6)], '#b9d9c4', FINE),
    tier(9, 78, 72, 33, '#f5b3bc'),
    tier(17, 47, 56, 32, '#fffaf0'),
    thing(
      [[...at('27,20 29,17.4 36,17'), ...bite([45, 17], [63, 33], 7), ...at('63,48! 27,48!')]],
      '#f6d9ac',
      {
        inside:
          fill('24,14! 70,14! 62,25 56,28 50,24 44,28 38,24 32,28 24,24!', '#f5b3bc') +
          pen('62,25 56,28 50,24 44,28 38,24 32,28 24,24', INK, 1.2) +
          ink(bite([45, 17], [63, 33], 7), 3, '#fdeed2', 2),
      },
    ),
    drawer(22, 95, 46),
    drawer(27, 63, 36),
    pen('35,9 38,3 43,2', '#8fb98a', 1.8),
    thing([blob(35, 13, 6, 5.8)], '#ee8a86', FINE),
  );
}

/** 90 × 120. The cream keeps the shape of whoever sat in it last. */
function rightBackBig(): string {
  // 8.8 apart at the top but 7.4 at the bottom, so the pleats lean inwards with the narrowing
  // skirt.
  const pleats = range(8).map((i): Line => [14 + i * 8.8, 92, 19 + i * 7.4, 117]);
  // The order hides the joins: the skirt covers the foot of the cushions, and the cream lies over
  // the skirt's upper edge.
  return all(
    shadow(45, 118, 42),
    thing(
      [
        blob(13, 84, 11, 10),
        blob(77, 84, 11, 10),
        blob(17, 68, 12, 11),
        blob(73, 68, 12, 11),
        blob(27, 55, 13, 11),
        blob(63, 55, 13, 11),
        blob(45, 50, 14, 11),
        box(16, 56, 58, 40, 10),
      ],
      '#fde3e0',
      { shade: [80, 90, 3] },
    ),
    pen('20,62 27,57 34,60|56,60 63,57 71,63|39,51 45,48 52,51', '#f3b9bb', 2),
    fill('24,92! 22,76 30,66 45,63 60,66 68,76 66,92!', '#f6c9c8'),
    thing(['6,90! 17,94 28,91 39,95 51,91 62,95 73,91 84,90! 74,117! 16,117!'], '#a9d3bf', {
      shade: [72, 118, 3],
      inside: rules(pleats, '#dff0e6', 2.6),
    }),
    thing(
      ['11,93 18,86 32,88 45,86 58,88 72,86 79,93 73,100 60,98 45,101.6 30,98 17,100'],
      '#fff2ee',
      {
        line: 1.4,
      },
    ),
    pen('68,42 71,36 76,35', '#8fb98a', 1.8),
    thing([blob(67, 46, 5.6)], '#ee8a86', FINE),
  );
}

/** 120 × 160. */
function carpet(): string {
  // An open ring around x 60. With waves, odd points are pushed outwards, less in height than in
  // width, and the edge becomes scalloped.
  const around = (from: number, rx: number, ry: number, y: number, waves = 0): Point[] =>
    range(27).map((i) => {
      // 0.2094 is a thirtieth of a turn. The 27 points make 26 such steps, so about 48 degrees
      // stay open at the lower right. Angles grow clockwise here because y points down.
      const angle = from + i * 0.2094;
      return [
        60 + Math.cos(angle) * (rx + (i % 2) * waves),
        y + Math.sin(angle) * (ry + (i % 2) * waves * 0.6),
      ];
    });
  // Closes the ring with a bite from its last point to its first, which continues clockwise and so
  // cuts inwards. The ring must have two different ends.
  const open = (line: Point[], deep: number) => [
    ...line,
    ...bite(line.at(-1) ?? [0, 0], line[0] ?? [0, 0], deep),
  ];
  // The shares keep the sprinkles on the icing: 0.62 gives a ring 31 wide, clear of the middle
  // disc of 15, and 0.86 gives 43, inside the icing's 51.
  const sprinkles = range(22).map((i) => {
    const angle = i * 0.2856 + 0.2;
    const share = pick([0.86, 0.62, 0.74], i);
    const [x, y] = [60 + Math.cos(angle) * 50 * share, 133 + Math.sin(angle) * 17 * share];
    return ink(
      [
        [x - 2.6, y - (i % 2 ? 1 : -1)],
        [x + 2.6, y + (i % 2 ? 1 : -1)],
      ],
      2,
      pick(['#fffaf0', '#ffe09a', '#b9d3f0'], i),
      i,
    );
  });
  // The icing starts at 1.08 instead of 1.02, so its bite is turned slightly against that of the
  // dough.
  return all(
    thing([open(around(1.02, 59, 22.6, 135), 5)], '#eec28a'),
    thing([open(around(1.08, 51, 17, 133, 4), 5)], '#f5b3bc', { line: 1.2, slip: 0.8 }),
    sprinkles,
    thing([blob(60, 133, 15, 5)], '#d9a872', FINE),
  );
}

/** 50 × 50. So it was you. */
const special = (t = 0) =>
  shadow(25, 46, 20) +
  breathing(
    t,
    all(
      pen('40,42 47,39 46,32 42,33', '#e9a79f', 1.8),
      thing(
        [blob(13, 17, 7.4), blob(35.4, 17, 7.4), blob(24.4, 32, 17, 14.4, { pear: 0.08 })],
        '#cbbfbb',
        { line: 0.95, slip: 1.1 },
      ),
      fill(blob(13.4, 17.4, 4.2), '#f6c3bd') + fill(blob(35.4, 17.4, 4.2), '#f6c3bd'),
      fill(blob(24.6, 41, 9, 5), '#f6ede6'),
      face(24.4, 27.4, 0.29, NAP),
      fill(blob(24.4, 29, 1.7, 1.3), '#e08a86'),
      fill(blob(17.4, 33.4, 1.3), '#f3c98e') + fill(blob(30.6, 35, 1.5), '#f3c98e'),
      thing(['25,39! 33,36.6 36,41 33,46! 24.6,46!'], '#e3a86e', { line: 0.9, slip: 0.5 }),
      fill(blob(29.4, 41, 1), '#8a6650') + fill(blob(32, 43.4, 1), '#8a6650'),
    ),
  );

/** 60 × 80. */
function leftBackSmall(): string {
  // The radius grows with the angle, from the centre to 19.1 after a bit more than two turns.
  const swirl = range(30).map((i): Point => {
    const angle = i * 0.46;
    return [30 + Math.cos(angle) * i * 0.66, 24 + Math.sin(angle) * i * 0.66];
  });
  // The stick is drawn before the disc and the pot, which hide its two ends.
  return all(
    shadow(30, 77, 20),
    pen('30,40 30.4,62', INK, 5.4),
    pen('30,40 30.4,62', '#fffaf0', 3),
    thing([blob(30, 24, 21)], '#fff3dc', { inside: ink(swirl, 6, '#f59aa0', 2) }),
    thing(['30,47! 20,41 14,43 15,52 22,53', '30,47! 40,41 46,43 45,52 38,53'], '#a9d3bf', FINE),
    thing([blob(30, 47.4, 4)], '#d3eadd', FINE),
    thing(['14,59! 46,59! 43,76 39,79 21,79 17,76'], '#f6d9ac', { shade: [41, 79, 2.8] }),
    thing([box(12, 56, 36, 6.6, 2.8)], '#fffaf0', FINE),
  );
}

/** 60 × 80. One ball is always on its way. */
const rightBackSmall = (t = 0) =>
  all(
    shadow(30, 77, 20),
    thing([blob(30, 29, 22)], '#e3f0f3', {
      slip: 0,
      inside: at('15,42 24,45 34,45 44,42 19,34 29,36 39,34 12,33 47,33')
        .map(([x, y], i) =>
          fill(
            blob(x + (i > 3 ? wave(t + i / 4) : 0), y, 5.6),
            pick(['#f59aa0', '#ffd98a', '#a9d3bf', '#a9c3ea'], i),
          ),
        )
        .join(''),
    }),
    pen('14,24 18,16 25,12', '#fffdf8', 2.8),
    thing(['20,6 22,1.6! 38,1.6! 40,6 44,11! 16,11!'], '#ee8a86', FINE),
    thing(['15,49! 45,49! 49,73 50,78! 10,78! 11,73'], '#ee8a86', { shade: [45, 78, 2.8] }),
    thing([blob(30, 58, 5)], '#fff3dc', FINE),
    pen('27.4,60 32.6,56', '#c98f68', 1.8),
    thing([box(23, 67, 14, 8, 3)], '#b9645f', { ...FINE, slip: 0 }),
    fill(blob(30 + 2.4 * wave(t), 71.6, 3), '#ffd98a'),
  );

/** 50 × 67. */
const leftFrontSmall = () =>
  all(
    shadow(25, 64, 23),
    pen('22,40 26,14 33,11', '#f2907a', 3.2),
    thing(['6,27! 32,27! 30,60 27,63 11,63 8,60'], '#eef5f6', {
      slip: 0,
      inside: fill('4,35 12,33.6 22,35.4 34,34! 34,66! 4,66!', '#fffdf6'),
    }),
    pen('10,31 11,48', CREAM, 1.8),
    thing(
      [[...at('40,40 46,45 48,54 43,62 33,64 25,59'), ...bite([23, 52], [35, 39.4], 6)]],
      '#e3ae76',
      FINE,
    ),
    at('33,57 41,55 41,47 34.6,62').map(([x, y]) => fill(blob(x, y, 1.8, 1.6), '#94684d')),
  );

/** 50 × 67. He says it was worth it. */
const rightFrontSmall = (t = 0) =>
  all(
    shadow(25, 64, 18),
    thing(
      [
        [
          ...at(
            '25,5 36,10 38,20 33,28! 42,29 48,33 46,40 35,40! 35,46 40,58 36,63 29,62 25,52! 21,62 14,63 10,58 15,46 15,40!',
          ),
          ...bite([11, 39.4], [10, 29.4], 3),
          ...at('17,28! 12,20 14,10'),
        ],
      ],
      '#d39a68',
      { shade: [36, 60, 2.2] },
    ),
    face(25, 17, 0.27, { eyes: [wave(t) > 0.5 ? 'joy' : 'dot', 'dot'] }),
    pen('13,57 17,59 20,57|30,57 33,59 37,57|41,31.6 43,34.6 42,38', '#fffaf0', 1.7),
    fill(blob(25, 35, 1.9), '#f59aa0') + fill(blob(25, 42.4, 1.9), '#a9d3bf'),
  );

/**
 * The names in alive are keys of draw, and here they are exactly the three drawings that take a
 * time.
 */
export const cake: Theme = {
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
  alive: ['special', 'rightBackSmall', 'rightFrontSmall'],
  // The guest is drawn second, so it sits on the chair, and both have the scale 0.54. Their
  // middles meet: 7 + 45 × 0.54 is 31.3 and 17.8 + 24.4 × 0.54 is 31. Without a time, special uses
  // its default 0.
  thumbnail: () =>
    thumbnail('#fbdfe0', move(7, -7, 0.54, rightBackBig()) + move(17.8, 19.5, 0.54, special())),
};
