import { CLOTH, CORAL } from '../kit/colors.ts';
import { type Face, NAP } from '../kit/faces.ts';
import { fill, ink, move, solid } from '../kit/ink.ts';
import { all, at, blob, DEGREE, leaf, pick, range, TURN, wave } from '../kit/shapes.ts';
import { drop, heart, puff, SMALL, star } from '../kit/trinkets.ts';

/** `ends`: how far the two cloth ends turn, in degrees; `behind` and `around`: small things for one moment t. */
export type Mood = Face & {
  color: string;
  ends?: [left: number, right: number];
  horns?: string;
  tilt?: number;
  behind?: (t: number) => string;
  around?: (t: number) => string;
  /** What moves besides the breath. At t = 0 nothing differs: that is the still picture. */
  acting?: (t: number) => Partial<Mood> & { lift?: number };
};

function questionMark(t: number): string {
  return move(
    0,
    -5 * wave(t),
    1,
    ink('236,60 242,44 258,40 272,50 270,66 256,78 253,92', 9, CORAL, 3) +
      fill(blob(252, 107, 6), CORAL),
  );
}

function devilTail(t: number): string {
  const x = 260 + 5 * wave(t);
  return (
    ink(`224,262 254,262 270,236 ${262 + 5 * wave(t)},206`, 7) +
    solid([leaf(x, 212, -98, 30, 13)], '#d8685a', SMALL)
  );
}

function giggles(t: number): string {
  return all(
    ['248,102 260,86', '264,122 282,113', '268,144 285,146'].map((line, i) =>
      ink(at(line, 0, -3 * wave(t + i / 3)), 5.4),
    ),
  );
}

function sunRays(t: number): string {
  return all(
    [-164, -140, -90, -40, -16].map((angle, i) => {
      const r = pick([122, 134, 166, 134, 122], i) + (i % 2 ? 5 : -5) * wave(t);
      const cos = Math.cos(angle * DEGREE);
      const sin = Math.sin(angle * DEGREE);
      return ink(
        `${150 + cos * r},${204 + sin * r} ${150 + cos * (r + 18)},${204 + sin * (r + 18)}`,
        8,
        '#f7b04e',
        i,
      );
    }),
  );
}

function hotCheeks(t: number): string {
  const strokes = [64, 76, 88, 186, 198, 210].map((x, i) =>
    ink(at('0,13 6,0', x + 2 * wave(t), 211 - i * 1.6), 4, '#d94f5c', i),
  );
  return all(strokes, drop(222, 142 + 7 * wave(t), 10));
}

function badSmell(t: number): string {
  const smoke = (x: number) =>
    `${x},108 ${x - 6 + 4 * wave(t)},93 ${x + 3},78 ${x - 4 - 4 * wave(t)},62`;
  return all([52, 74].map((x) => ink(smoke(x), 5.4, '#8fb98c')));
}

function spiral(t: number): string {
  return ink(
    range(17).map((i) => [
      250 + Math.cos(i * 0.8 + t * TURN) * (3 + i * 1.5),
      80 + Math.sin(i * 0.8 + t * TURN) * (3 + i * 1.25),
    ]),
    5,
  );
}

export const CALM: Mood = { color: CLOTH };

export const MOODS = {
  kiss: {
    acting: (t) => ({ tilt: -4 - 6 * wave(t), ends: [-4 + 9 * wave(t), 4 - 9 * wave(t)] }),
    color: '#f1878b',
    tilt: -4,
    ends: [-4, 4],
    eyes: ['joy', 'joy'],
    mouth: 'kiss',
    cheek: '#d94f5c',
    around: (t) => heart(240 + 3 * wave(t), 104 - t * 14, 17) + heart(270, 66 - t * 12, 10),
  },
  wink: {
    acting: (t) => (t > 0.3 && t < 0.8 ? { eyes: ['dot', 'dot'], tilt: 0 } : {}),
    color: '#eca1ca',
    tilt: 5,
    ends: [-4, 6],
    eyes: ['dot', 'joy'],
    cheek: '#d95f92',
    around: (t) => star(250, 112, 17 + 3 * wave(t)) + star(274, 80, 10 - 2 * wave(t)),
  },
  question: {
    acting: (t) => ({ tilt: 8 * Math.cos(t * TURN), ends: [8 * Math.cos(t * TURN), -14] }),
    color: '#ffc6c7',
    tilt: 8,
    ends: [8, -14],
    mouth: 'o',
    cheek: '#ee8a8e',
    around: questionMark,
  },
  sad: {
    acting: (t) => ({ ends: [-44 - 5 * wave(t), 44 + 5 * wave(t)] }),
    color: '#dec8c9',
    tilt: -3,
    ends: [-44, 44],
    eyes: ['wet', 'wet'],
    mouth: 'frown',
    brow: -4,
    cheek: '#c98f92',
    around: (t) => drop(96, 228 + t * 14, 10) + drop(207, 222 + ((t + 0.5) % 1) * 14, 8),
  },
  sigh: {
    acting: (t) => ({
      ends: [-30 - 12 * wave(t), 34 + 12 * wave(t)],
      mouth: t > 0.7 ? 'smile' : 'o',
    }),
    color: '#c1b9ed',
    tilt: -5,
    ends: [-30, 34],
    ...NAP,
    mouth: 'o',
    cheek: '#a58fd6',
    around: (t) => puff(62 - t * 24, 238 + t * 4, 15 + t * 6),
  },
  devil: {
    acting: (t) => ({ tilt: 3 + 4 * wave(t), ends: [26 + 6 * wave(t), -26 + 6 * wave(t)] }),
    color: '#9b9b9b',
    tilt: 3,
    ends: [26, -26],
    horns: '#d8685a',
    eyes: ['half', 'half'],
    mouth: 'smirk',
    brow: 6,
    cheek: '#b85c5c',
    behind: devilTail,
  },
  joke: {
    acting: (t) => ({ tilt: -7 + 8 * wave(t), ends: [10 - 12 * wave(t), 12 - 12 * wave(t)] }),
    color: '#ffc566',
    tilt: -7,
    ends: [10, 12],
    eyes: ['tight', 'dot'],
    mouth: 'tongue',
    cheek: '#f08a4a',
    around: giggles,
  },
  fresh: {
    acting: (t) => ({
      lift: 16 * Math.max(0, wave(t)),
      ends: [-6 + 12 * wave(t), 6 - 12 * wave(t)],
    }),
    color: '#ffa652',
    tilt: 3,
    ends: [-6, 6],
    eyes: ['joy', 'joy'],
    mouth: 'grin',
    cheek: '#ef6f3c',
    behind: sunRays,
  },
  shame: {
    acting: (t) => ({ look: -9 + 2.5 * wave(t), tilt: -5 + 2 * wave(t) }),
    color: '#fedace',
    tilt: -5,
    ends: [-34, 34],
    ...NAP,
    mouth: 'wavy',
    look: -9,
    cheek: '#f0606c',
    around: hotCheeks,
  },
  disgust: {
    acting: (t) => ({ tilt: 6 + 2.5 * wave(3 * t), ends: [-30 - 8 * wave(3 * t), 16] }),
    color: '#a6dea8',
    tilt: 6,
    ends: [-30, 16],
    eyes: ['half', 'tight'],
    mouth: 'wavy',
    cheek: '#6fb98a',
    around: badSmell,
  },
  sulk: {
    acting: (t) => ({ look: -12 - 5 * wave(t), tilt: -6 - 4 * wave(t) }),
    color: '#87c2ff',
    tilt: -6,
    ends: [-16, 28],
    eyes: ['half', 'half'],
    mouth: 'frown',
    look: -12,
    cheek: '#e88f9e',
    around: spiral,
  },
  angry: {
    acting: (t) => ({
      tilt: 2.5 * wave(3 * t),
      ends: [20 + 5 * wave(3 * t), -20 + 5 * wave(3 * t)],
    }),
    color: '#c17dc3',
    ends: [20, -20],
    mouth: 'frown',
    brow: 7,
    cheek: '#d9486a',
    around: (t) =>
      puff(54 - 6 * wave(t), 98 - 6 * wave(t), 15) + puff(246 + 6 * wave(t), 94 - 6 * wave(t), 15),
  },
} satisfies Record<string, Mood>;
