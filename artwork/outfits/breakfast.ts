import { CREAM, INK } from '../kit/colors.ts';
import { fill, ink, move, pen, solid } from '../kit/ink.ts';
import { all, at, blob, box, leaf, type Point, range, type Shape, wave } from '../kit/shapes.ts';
import { heart, SMALL, star } from '../kit/trinkets.ts';
import { bareArms, cloth, type Outfit, sideAt } from './fitting.ts';
import { lineUp, thumbnailWith, type Wardrobe } from './lineUp.ts';

/** Tier B. Somebody has to be the filling. */
const sandwich: Outfit = {
  back: ({ build }) => {
    const top = build.middle - build.high * 0.35;
    return solid(
      [
        [
          [60, top + 12],
          [76, top - 6],
          [112, top - 8],
          [188, top - 8],
          [224, top - 6],
          [240, top + 12],
          [232, top + 34],
          [236, 262],
          [226, 271],
          [74, 271],
          [64, 262],
          [68, top + 34],
        ],
      ],
      '#f9e2b8',
      {
        inside: ink(
          [
            [60, top + 12],
            [76, top - 6],
            [112, top - 8],
            [188, top - 8],
            [224, top - 6],
            [240, top + 12],
            [232, top + 34],
            [236, 262],
            [226, 271],
            [74, 271],
            [64, 262],
            [68, top + 34],
          ],
          15,
          '#e2ae77',
          2,
          true,
        ),
      },
    );
  },
  front: (wear) => {
    const { build, neck } = wear;
    const y = 217 + neck * 0.9;
    const half = sideAt(build, y) + 12;
    const frill = range(15).map(
      (i): Point => [
        150 + half - (i * half) / 7,
        y + 9 + (i % 2 ? 9 : 1) + Math.sin((i / 14) * Math.PI) * 9,
      ],
    );
    return all(
      solid([cloth(build, y + 1, 265, 9, 14)], '#f9e2b8', {
        shade: [206, 262, 9],
        inside: ink(cloth(build, y + 1, 265, 9, 14), 15, '#e2ae77', 2, true),
      }),
      solid([at('104,0! 138,2! 122,20!', 0, y + 8)], '#ffd574', SMALL),
      solid([at('164,3! 198,0! 184,19!', 0, y + 8)], '#ffd574', SMALL),
      solid(
        [[[150 - half, y - 7, true], [150, y + 8], [150 + half, y - 7, true], ...frill]],
        '#b3d79b',
        SMALL,
      ),
      bareArms(wear),
    );
  },
};

/** Tier B. Warm feet until noon. */
const cocoa: Outfit = {
  back: () =>
    all(
      ink('238,226 270,222 276,246 254,262 230,260', 15, INK),
      ink('238,226 270,222 276,246 254,262 230,260', 9, '#a9c3ea'),
      solid([blob(150, 224, 96, 19)], '#b98566', { slip: 0 }),
    ),
  front: (wear) =>
    all(
      solid(
        [
          '54,224 78,236 112,242 150,244 188,242 222,236 246,224! 242,252 226,274 202,282 98,282 74,274 58,252',
        ],
        '#a9c3ea',
        {
          shade: [222, 272, 9],
          inside: pen('52,238 80,250 114,256 150,258 188,256 222,250 250,237', CREAM, 6),
        },
      ),
      heart(150, 268, 8, '#f58f78', { ...SMALL, slip: 1 }),
      [
        [104, 233, -14],
        [196, 234, 12],
        [172, 238, -6],
      ].map(([x = 0, y = 0, tilt = 0], i) =>
        move(
          x,
          y + 1.6 * wear.sway * (i % 2 ? 1 : -1),
          1,
          solid([box(-9, -8, 18, 15, 4)], i === 1 ? '#fbd3cc' : CREAM, SMALL),
          tilt,
        ),
      ),
      bareArms(wear),
    ),
};

/** Tier A. The first one of the year. */
const strawberry: Outfit = {
  front: (wear) => {
    const { build, sway, neck } = wear;
    const y = 206 + neck;
    const half = sideAt(build, y + 12) + 6;
    const side = (way: number) =>
      [
        [0.9, -9],
        [1.03, 8],
        [0.93, 32 - neck * 0.5],
        [0.56, 60 - neck],
      ].map(([x = 0, down = 0], i): Point => [150 + way * half * x, y + down, i === 0]);
    const seeds = at('-52,22 -20,31 14,32 46,24 -36,40 -3,46 30,42 -18,56 14,57').map(([x, down]) =>
      fill(at('0,-4! 2.6,1 0,4 -2.6,1', 150 + x, y + down - neck * (down / 60)), '#ffe6a6'),
    );
    const sepals = [-2, -1, 0, 1, 2].map((i) =>
      leaf(
        150 + i * half * 0.36,
        y + 12 - i * i * 3.8,
        90 - i * 16 + 3 * sway * (i % 2 ? 1 : -1),
        i % 2 ? 17 : 22,
        8,
      ),
    );
    return all(
      bareArms(wear),
      solid([[...side(1), [150, 279], ...side(-1).reverse(), [150, y + 13]]], '#ef7570', {
        shade: [186, 258, 8],
        inside: all(seeds),
      }),
      solid(sepals, '#8fc283', SMALL),
    );
  },
};

/** Tier S. Sunday, all week long. */
const pancakes: Outfit = {
  back: ({ sway }) => {
    const fork = all(
      solid(
        [
          box(-5, 10, 10, 104, 5),
          '-17,-34! -17,-4 -10,10 0,14 10,10 17,-4 17,-34! 10,-34! 10,-8! 4,-8! 4,-34! -4,-34! -4,-8! -10,-8! -10,-34!',
        ],
        '#f3c866',
        SMALL,
      ),
    );
    const spoon =
      solid([box(-5, 4, 10, 110, 5), blob(0, -14, 17, 22)], '#f3c866', SMALL) +
      ink('-7,-16 -5,-25 0,-29', 3, '#fff0c4');
    return all(
      move(46, 158, 1, fork, -17 + 1.5 * sway),
      move(254, 158, 1, spoon, 17 - 1.5 * sway),
      solid([blob(150, 268, 122, 17)], '#c9d6f3', { slip: 2 }),
      [252, 236, 221].map((y, i) => solid([blob(150, y, 104 - i * 5, 20)], '#e9b476', { slip: 0 })),
    );
  },
  front: (wear) => {
    const { sway, t } = wear;
    const layer = (y: number, w: number, i: number) => {
      const shape: Shape = [
        [150 - w, y, true],
        [150 - w * 0.72, y + 12],
        [150, y + 18],
        [150 + w * 0.72, y + 12],
        [150 + w, y, true],
        [150 + w + 3, y + 9],
        [150 + w * 0.74, y + 25],
        [150, y + 32],
        [150 - w * 0.74, y + 25],
        [150 - w - 3, y + 9],
      ];
      return solid([shape], '#f7d598', {
        seed: i + 2,
        slip: 0,
        shade: i ? undefined : [222, y + 24, 8],
        inside: ink(
          [
            [150 - w - 2, y + 9],
            [150 - w * 0.73, y + 25],
            [150, y + 32],
            [150 + w * 0.73, y + 25],
            [150 + w + 2, y + 9],
          ],
          9,
          '#e0a468',
          i,
        ),
      });
    };
    const syrup: Shape =
      '62,222! 92,233 150,238 208,233 238,222! 240,232 232,246 224,243 216,238 206,242 203,258 194,259 190,246 176,245 150,247 130,246 124,250 122,268 112,269 108,250 98,243 84,240 78,250 69,248 62,234';
    return all(
      layer(250, 105, 0),
      layer(235, 100, 1),
      layer(220, 95, 2),
      solid([syrup], '#d98d52', {
        ...SMALL,
        inside: pen('84,234 112,241 140,243', '#f4bf8b', 3.4),
      }),
      move(
        150,
        246 + 1.2 * sway,
        1,
        solid(['-17,-6! 0,-13! 18,-7! 17,4! 0,11! -16,5!'], '#fff0a8', SMALL) +
          pen('-15,-5 0,1 17,-6|0,1 0,10', '#e9c766', 2.4),
        0,
      ),
      [
        [94, 238, '#8fa3da'],
        [205, 238, '#ee7f80'],
        [219, 232, '#8fa3da'],
      ].map(([x, y, color]) => solid([blob(Number(x), Number(y), 7.4)], String(color), SMALL)),
      bareArms(wear),
      star(30, 112 - 5 * wave(t), 10),
      star(259, 106 + 5 * wave(t), 12),
    );
  },
};

/** 350 × 185, 3 columns. The sun is already up. */
const breakfastBundle = (t = 0) =>
  all(
    fill(blob(175, 100, 170, 80), '#fdeec4'),
    solid([box(112, 8, 126, 92, 4)], CREAM, { line: 2.4, slip: 0 }),
    solid([box(120, 16, 110, 76, 2)], '#d9ecf2', {
      line: 2,
      slip: 0,
      inside:
        fill(blob(175, 68 - 3 * wave(t), 27), '#ffd98a') +
        fill('110,76! 150,66 200,72 240,64! 240,110! 110,110!', '#b9d6b2'),
    }),
    ink('175,16 175.4,92', 3.4, CREAM),
    solid(
      ['106,6! 146,6! 141,36 126,62 107,80!', '244,6! 204,6! 209,36 224,62 243,80!'],
      '#f9b9a6',
      { line: 2.4, slip: 2 },
    ),
    solid([box(98, 2, 154, 8, 3)], '#e0be93', { line: 2.4, slip: 1.6 }),
    lineUp([sandwich, cocoa, strawberry, pancakes], t),
  );

export const breakfast = {
  outfits: { sandwich, cocoa, strawberry, pancakes },
  bundle: breakfastBundle,
  thumbnail: () => thumbnailWith('#fdeac6', [sandwich, strawberry, pancakes]),
} satisfies Wardrobe;
