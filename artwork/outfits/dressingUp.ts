import { CREAM, INK, SUN } from '../kit/colors.ts';
import { fill, ink, move, pen, solid, turn } from '../kit/ink.ts';
import { all, at, blob, box, type Point, range, wave } from '../kit/shapes.ts';
import { SMALL, STAR } from '../kit/trinkets.ts';
import { arm, bareArms, cloth, collar, handOf, type Outfit, shoes, sideAt } from './fitting.ts';
import { lineUp, thumbnailWith, type Wardrobe } from './lineUp.ts';

/** Tier B. Cardboard, a pot lid, and no fear at all. */
const knight: Outfit = {
  back: (wear) => {
    const [x, y] = handOf(wear, 1);
    const spoon = solid([box(-4.6, -46, 9.2, 62, 4), blob(0, -60, 13, 17)], '#e6c08c', SMALL);
    return move(x, y, 1, spoon + ink('-5,-62 -4,-68 0,-71', 2.8, '#f7e3bf'), 14 + 5 * wear.sway);
  },
  front: (wear) => {
    const { build, sway, neck } = wear;
    const y = 213 + neck * 0.9;
    const half = sideAt(build, y) + 5;
    const [handX, lidY] = handOf(wear, -1);
    // An arm that is raised far would hold it out of the picture.
    const x = Math.max(handX, 45);
    const edges = [-1, 1].map((side) =>
      ink(
        [
          [150 + side * half * 0.62, y],
          [150 + side * half * 0.66, 262],
        ],
        2.8,
        '#b98d60',
        side + 2,
      ),
    );
    return all(
      solid(
        [
          [
            [150 - half, y - 9, true],
            [150 - half * 0.5, y + 6],
            [150, y + 9],
            [150 + half * 0.5, y + 6],
            [150 + half, y - 9, true],
            [150 + half + 5, 256, true],
            [150 + half * 0.66, 263, true],
            [150 - half * 0.66, 263, true],
            [150 - half - 5, 256, true],
          ],
        ],
        '#d6ab7c',
        {
          shade: [150 + half * 0.5, 258, 8],
          inside: all(
            fill(
              [
                [150 - half * 0.62, y - 10, true],
                [150 + half * 0.62, y - 10, true],
                [150 + half * 0.66, 270, true],
                [150 - half * 0.66, 270, true],
              ],
              '#e9c79b',
            ),
            edges,
            fill(at('-24,-7! 22,-10! 23,1! -23,4!', 126, 254), '#f8ebcd', 0.9),
          ),
        },
      ),
      solid([at('134,0! 166,0! 167,15 150,27 133,15', 0, y + 14)], '#f58f78', SMALL),
      fill(at(STAR, 150, y + 25, 7.4), '#ffe9b0'),
      bareArms(wear),
      turn(
        -5 * sway,
        x,
        lidY,
        all(
          solid([blob(x - 4, lidY, 33, 32)], '#c6d1e4', { shade: [x + 12, lidY + 24, 7] }),
          ink(blob(x - 4, lidY, 23, 22), 2.8, '#9aabc9', 2, true),
          pen(`${x - 24},${lidY - 10} ${x - 18},${lidY - 18} ${x - 9},${lidY - 22}`, CREAM, 3.4),
          solid([blob(x - 4, lidY, 8.6)], '#f58f78', SMALL),
        ),
      ),
    );
  },
};

/** Tier B. Saves the day, then dries the dishes. */
const hero: Outfit = {
  back: ({ sway, neck }) => {
    const wind = 5 * sway;
    const top = 190 + neck;
    return solid(
      [
        [
          [104, top],
          [196, top],
          [236, top + 18],
          [260 + wind * 0.3, top + 48],
          [280 + wind, 264 + wind * 0.4, true],
          [256 + wind * 0.5, 272],
          [228, 264 - wind * 0.4],
          [190, 270],
          [110, 270],
          [72, 264 + wind * 0.4],
          [44 + wind * 0.5, 272],
          [20 + wind, 264 - wind * 0.4, true],
          [40 + wind * 0.3, top + 48],
          [64, top + 18],
        ],
      ],
      '#f58f78',
      {
        shade: [258, 262, 7],
        inside: pen(
          `${10 + wind},250 ${46 + wind * 0.5},258 74,250 110,255 190,255 228,250 ${256 + wind * 0.5},258 ${290 + wind},250|${24 + wind},234 52,242 78,235|222,235 ${250 + wind * 0.5},242 ${282 + wind},234`,
          '#fff3e4',
          6,
        ),
      },
    );
  },
  front: (wear) => {
    const { build, sway, neck } = wear;
    const y = 213 + neck;
    return all(
      solid([cloth(build, 250, 266, 1, 5)], '#8fa9de', SMALL),
      bareArms(wear),
      solid([collar(build, y)], '#f58f78', SMALL),
      solid(
        [
          at('150,14! 130,7 120,20 127,33 144,24', 0, y),
          at('150,14! 170,7 181,19 174,32 156,24', 0, y),
        ],
        '#f58f78',
        SMALL,
      ),
      move(
        150,
        y + 16,
        1,
        solid([box(-6.5, -12, 13, 27, 3)], '#e6c08c', SMALL) + pen('-5,-1 5,-1', '#b98f62', 2.4),
        5 * sway,
      ),
    );
  },
};

/** Tier A. Late for every flower. */
const bumblebee: Outfit = {
  back: ({ sway, neck }) =>
    all(
      [-1, 1].map((side) => {
        const y = 214 + neck * 0.6;
        return solid(
          [
            at('0,0 26,-34 58,-40 66,-20 44,4').map(
              ([x, py]): Point => [150 + side * (58 + x), y + py - 6 * sway],
            ),
            at('0,4 32,0 54,10 48,26 20,22').map(
              ([x, py]): Point => [150 + side * (60 + x), y + py + 4 * sway],
            ),
          ],
          '#eaf0fb',
          { ...SMALL, seed: side + 3 },
        );
      }),
    ),
  front: ({ build, sway, raised, neck }) => {
    const y = 207 + neck;
    const stripes = [0, 1].map((i) => {
      const top = y + 20 + i * (21 - neck * 0.3);
      return fill(
        at('50,-8! 100,2 150,5 200,2 250,-8! 250,3! 200,13 150,16 100,13 50,3!', 0, top),
        '#8a6a58',
      );
    });
    return all(
      solid(
        [
          cloth(build, y, 260, 4),
          arm(build, -1, sway, raised, 3.6, 0.62),
          arm(build, 1, sway, raised, 3.6, 0.62),
        ],
        '#ffd26a',
        { shade: [202, 264, 9], inside: all(stripes) },
      ),
      solid(
        range(9).map((i) => blob(82 + i * 17, y + 5 + Math.sin((i / 8) * Math.PI) * 13, 11.4, 9.4)),
        '#fff3dc',
        SMALL,
      ),
    );
  },
};

/** Tier S. Wings from an umbrella, claws from the kitchen. */
const dragon: Outfit = {
  back: ({ sway, raised, neck }) => {
    const wing = (side: number) => {
      const place = (shape: string) =>
        at(shape).map(([x, y, corner]): Point => [x * side, y, corner]);
      const ribs = [
        '0,0 38,-54 76,-88',
        '0,0 56,-30 104,-44',
        '0,0 60,-2 108,2',
        '0,0 44,22 82,36',
      ];
      return move(
        150 + side * 48,
        228 + neck * 0.5,
        0.8,
        all(
          solid(
            [place('0,0! 34,-62 76,-90! 84,-62 104,-45! 98,-20 109,2! 90,14 83,37! 50,30 0,14!')],
            '#a99ad6',
            { shade: side > 0 ? [92, 22, 8] : undefined },
          ),
          ribs.map((rib, i) => ink(place(rib), 3, '#7d6cb0', i)),
          at('76,-90 104,-45 109,2 83,37').map(([x, y]) =>
            solid([blob(x * side, y, 4.6)], SUN, SMALL),
          ),
        ),
        side * (5 * sway - raised * 0.25),
      );
    };
    return all(
      solid(
        ['196,260 226,271 250,263 261,246 259,230! 270,244 268,265 249,280 222,282 190,277'],
        '#a6cf9c',
        SMALL,
      ),
      solid(['259,232! 249,220! 265,210! 275,226!'], '#f58f78', SMALL),
      wing(-1),
      wing(1),
    );
  },
  front: ({ build, sway, raised, neck }) => {
    const y = 211 + neck;
    const plates = range(neck > 8 ? 2 : 3).map((i) => {
      const top = y + 15 + i * 13;
      const w = [29, 31, 27][i] ?? 28;
      return solid(
        [
          [
            [150 - w, top, true],
            [150, top + 5],
            [150 + w, top, true],
            [150 + w - 3, top + 12],
            [150, top + 17],
            [150 - w + 3, top + 12],
          ],
        ],
        '#fff0c6',
        SMALL,
      );
    });
    const glove = (side: -1 | 1) =>
      solid([arm(build, side, sway, raised, raised ? 3 : 4.6)], '#f58f78', {
        ...SMALL,
        seed: side + 4,
      });
    return all(
      solid([cloth(build, y - 2, 260, 4)], '#9ccb9f', { shade: [202, 264, 9] }),
      plates.reverse(),
      [-54, -40, 40, 54].map((x) =>
        solid([at('-8,0! 8,0! 0,13!', 150 + x, y + 15 - Math.abs(x) * 0.12)], SUN, SMALL),
      ),
      solid([collar(build, y + 1, 11)], '#c3e0bd', SMALL),
      glove(-1),
      glove(1),
      shoes(build, '#f58f78'),
    );
  },
};

/** 350 × 185, 3 columns. Everything came out of one box. */
const dressUpBundle = (t = 0) =>
  all(
    fill(blob(175, 100, 170, 82), '#e8e3f6'),
    solid(['116,50! 234,50! 250,74! 100,74!'], '#b98d60', { line: 2.6, slip: 0 }),
    turn(
      4 * wave(t),
      150,
      74,
      solid(['126,74! 128,40 150,28 172,40 174,74!'], '#a9c3ea', SMALL) +
        solid([blob(150, 27, 8)], CREAM, SMALL) +
        pen('130,56 150,60 171,56', CREAM, 4),
    ),
    turn(
      -4 * wave(t),
      208,
      74,
      ink('207,74 208,30 214,17 226,18 228,30', 8.4, INK) +
        ink('207,74 208,30 214,17 226,18 228,30', 4, '#f58f78'),
    ),
    solid(['100,74! 116,50! 84,36! 62,60!', '250,74! 234,50! 266,36! 288,60!'], '#f0d2a8', {
      line: 2.6,
      slip: 2,
    }),
    solid([box(100, 74, 150, 84, 2)], '#e3bd8e', { line: 2.6, slip: 2.4 }),
    lineUp([knight, hero, bumblebee, dragon], t),
  );

export const dressingUp = {
  outfits: { knight, hero, bumblebee, dragon },
  bundle: dressUpBundle,
  thumbnail: () => thumbnailWith('#e8e3f6', [knight, bumblebee, dragon]),
} satisfies Wardrobe;
