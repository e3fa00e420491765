import { CREAM, INK, SUN } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, solid } from '../kit/ink.ts';
import { all, at, blob, box, DEGREE, type Point, range, type Shape, wave } from '../kit/shapes.ts';
import { heart, puff, SMALL, STAR, star } from '../kit/trinkets.ts';
import { arm, bareArms, cloth, collar, type Outfit, shoes, sideAt } from './fitting.ts';
import { lineUp, thumbnailWith, type Wardrobe } from './lineUp.ts';

/** Tier B. All of it, somehow. */
const blanket: Outfit = {
  back: ({ build, sway, neck }) => {
    const top = 196 + neck;
    const half = sideAt(build, top + 20) + 16;
    return solid(
      [
        [
          [150 - half + 8, top + 6],
          [150, top - 8],
          [150 + half - 8, top + 6],
          [150 + half + 12, 240],
          [272 + 3 * sway, 268, true],
          [236, 277],
          [64, 276],
          [150 - half - 10, 244],
        ],
      ],
      '#a9b8e8',
      { inside: pen('222,262 250,262 280,258', CREAM, 4) },
    );
  },
  front: ({ build, sway, raised, neck }) => {
    const y = 209 + neck;
    const patches = range(21).map((i) => {
      const [column, row] = [i % 7, Math.floor(i / 7)];
      const colors = ['#fbd3c4', '#ffe6a6', '#cfe3c8', '#a9b8e8'];
      const x = 52 + column * 28 + row * 3;
      return fill(
        [
          [x, y + 12 + row * 18, true],
          [x + 26, y + 12 + row * 18, true],
          [x + 26, y + 28 + row * 18, true],
          [x, y + 28 + row * 18, true],
        ],
        colors[(column + row * 2) % 4] ?? CREAM,
      );
    });
    return all(
      solid(
        [
          cloth(build, y, 264, 12, 16),
          arm(build, -1, sway, raised, 6),
          arm(build, 1, sway, raised, 6),
        ],
        '#c2cdf1',
        { shade: [212, 264, 9], inside: all(patches) },
      ),
      solid([collar(build, y + 3, 15)], '#fff3e0', SMALL),
      heart(172, y + 17, 6.4),
    );
  },
};

/** Tier B. One button is left over. */
const pyjamas: Outfit = {
  front: ({ build, sway, raised, neck }) => {
    const y = 208 + neck;
    const stripes = range(12).map((i) =>
      ink(
        [
          [61 + i * 16, y - 14],
          [59 + i * 16.4, 274],
        ],
        5,
        '#a9c0ea',
        i,
      ),
    );
    const rabbit = (side: -1 | 1) => {
      const x = 150 + side * build.wide * 0.44;
      return all(
        solid(
          [
            blob(x - 6, 262, 4.4, 10),
            blob(x + 7, 262, 4.4, 10),
            blob(x, 275, build.hasArms ? 20 : 17, 11.5),
          ],
          '#fbd0c6',
          SMALL,
        ),
        [-5, 6].map((dx) => fill(blob(x + dx, 273, 1.7), INK)),
        fill(blob(x + 0.6, 276.6, 2, 1.5), '#ef8f86'),
      );
    };
    return all(
      solid(
        [
          cloth(build, y, 257, 5, 19),
          arm(build, -1, sway, raised, 3.6, 0.8),
          arm(build, 1, sway, raised, 3.6, 0.8),
        ],
        '#fff6e6',
        { shade: [204, 262, 9], inside: all(stripes) },
      ),
      ink(
        [
          [152, y + 22],
          [147, 262],
        ],
        2.8,
        '#7f97cf',
      ),
      range(neck > 8 ? 2 : 3).map((i) => solid([blob(157 - i, y + 30 + i * 10, 3.6)], SUN, SMALL)),
      solid(
        [
          at('148,19! 128,15 104,5 98,15 122,31!', 0, y),
          at('152,19! 172,16 197,6 203,17 178,32!', 0, y),
        ],
        '#c9d7f3',
        SMALL,
      ),
      rabbit(-1),
      rabbit(1),
    );
  },
};

/** Tier A. Knows who is still awake. */
const owl: Outfit = {
  back: ({ sway, raised, neck }) =>
    all(
      [-1, 1].map((side) => {
        const tip = 8 * sway + raised * 0.7;
        const wing = at('0,0! 30,-16 60,-10 78,10! 64,14! 68,30! 52,28! 52,44! 36,38! 20,48 0,34!');
        return solid(
          [
            wing.map(
              ([x, y, c]): Point => [
                150 + side * (56 + x),
                216 + neck * 0.5 + y - (x * tip) / 60,
                c,
              ],
            ),
          ],
          '#b98f72',
          { ...SMALL, seed: side + 4 },
        );
      }),
    ),
  front: ({ build, sway, raised, neck }) => {
    const y = 208 + neck;
    const feathers = range(3).flatMap((row) =>
      range(8).map((i) =>
        ink(
          at('-8,0 -5,7 0,9 5,7 8,0', 62 + i * 25 + (row % 2) * 12, y + 18 + row * 13),
          2.8,
          '#a67c60',
          i,
        ),
      ),
    );
    const bib = range(2).flatMap((row) =>
      range(3 - row).map((i) =>
        pen(
          `${134 + i * 16 + row * 8},${y + 32 + row * 10} ${138 + i * 16 + row * 8},${y + 37 + row * 10} ${142 + i * 16 + row * 8},${y + 32 + row * 10}`,
          '#d3aa7e',
          2.8,
        ),
      ),
    );
    const ruff = range(11).map((i) => {
      const share = (i - 5) / 5;
      const half = sideAt(build, y + 6) + 2;
      return blob(150 + share * half, y + 17 - share * share * 15, 11, 10);
    });
    return all(
      shoes(build, '#f6bd62'),
      solid(
        [
          cloth(build, y, 260, 6, 18),
          arm(build, -1, sway, raised, 4, 0.7),
          arm(build, 1, sway, raised, 4, 0.7),
        ],
        '#cfa686',
        { shade: [206, 264, 9], inside: all(feathers) },
      ),
      fill(blob(150, y + 36, 32, 20), '#fbe9cf'),
      bib,
      solid(ruff, '#fff1dc', SMALL),
    );
  },
};

/** A crescent that lies on its back, with one horn higher than the other. */
const crescent = (() => {
  const arc = (inner: number): Point[] =>
    range(17).map((i) => {
      const angle = (216 - i * 13.4) * DEGREE;
      const r = 114 - inner * 50 * Math.sin((i / 16) * Math.PI) ** 0.8;
      return [150 + Math.cos(angle) * r * 1.08, 170 + Math.sin(angle) * r, i % 16 === 0];
    });
  return [...arc(0), ...arc(1).reverse().slice(1, -1)];
})();

/** Tier S. Somebody has to sit up there. */
const moon: Outfit = {
  back: ({ t, sway }) =>
    all(
      solid([crescent], '#ffdb84', { slip: 2 }),
      move(
        273,
        174,
        1,
        ink('0,0 .4,10 0,20', 2.2) + solid([at(STAR, 0, 29, 11)], '#b9c8f2', SMALL),
        8 * wave(t + 0.25),
      ),
      star(246, 96 + 4 * sway, 11),
      star(60, 72 - 4 * sway, 9),
    ),
  front: (wear) => {
    const rim: Shape = [
      [36, 214, true],
      [70, 232],
      [110, 240],
      [150, 242],
      [190, 240],
      [230, 231],
      [264, 212, true],
      ...range(9).map((i): Point => {
        const angle = (27 + i * 15.7) * DEGREE;
        return [150 + Math.cos(angle) * 123, 170 + Math.sin(angle) * 114];
      }),
    ];
    return all(
      solid([rim], '#ffdb84', {
        slip: 2,
        shade: [226, 258, 8],
        inside: all(
          fill(blob(84, 250, 9, 6), '#f7c765'),
          fill(blob(196, 266, 7, 4.6), '#f7c765'),
          fill(blob(222, 244, 5, 3.6), '#f7c765'),
        ),
      }),
      face(146, 259, 0.5, NAP),
      puff(44, 266 + 2 * wear.sway, 17),
      puff(262, 262 - 2 * wear.sway, 14),
      bareArms(wear),
    );
  },
};

const stars = (t: number) =>
  [
    [104, 40],
    [140, 49],
    [212, 49],
    [248, 40],
  ].map(([x = 0, y = 0], i) =>
    solid([at(STAR, x, y + 2 * wave(t + i / 4), 10)], i % 2 ? '#f9b9a6' : SUN, SMALL),
  );

/** 350 × 185, 3 columns. One bed is enough. */
const goodNightBundle = (t = 0) =>
  all(
    fill(blob(175, 100, 170, 82), '#dfe2f7'),
    solid(['78,150! 78,66 112,48 175,40 238,48 272,66 272,150!'], '#dcb48a', {
      line: 2.6,
      slip: 2.2,
    }),
    solid(['92,150! 92,76 122,62 175,56 228,62 258,76 258,150!'], '#f0d2a8', {
      line: 2.2,
      slip: 0,
    }),
    solid([box(98, 84, 70, 42, 12, 3)], CREAM, { line: 2.4, slip: 0 }),
    solid([box(182, 84, 70, 42, 12, 3)], '#eef1fd', { line: 2.4, slip: 0 }),
    pen('74,20 104,32 140,40 175,42 212,40 248,32 278,20', INK, 1.6),
    stars(t),
    lineUp([blanket, pyjamas, owl, moon], t),
  );

export const goodNight = {
  outfits: { blanket, pyjamas, owl, moon },
  bundle: goodNightBundle,
  thumbnail: () => thumbnailWith('#dfe2f7', [blanket, owl, moon]),
} satisfies Wardrobe;
