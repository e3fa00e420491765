// What the app shows while it waits, and when it can't go on.
import { CALM, type Mood } from '../figures/moods.ts';
import { pobby } from '../figures/pobby.ts';
import { CORAL, THREAD } from '../kit/colors.ts';
import { fill, ink, move, pen, shadow } from '../kit/ink.ts';
import { all, blob, range, wave } from '../kit/shapes.ts';

/** 300 × 300. Pobby rocks from side to side while three dots fill up; half a cycle. */
export function loading(t: number, i: number): string {
  const dots = range(3).map((place) => {
    const full = place < i;
    return fill(blob(108 + place * 42, 274, full ? 9 : 7), full ? CORAL : '#e6d3c0');
  });
  const sway = wave(t);
  const figure = pobby(
    {
      ...CALM,
      tilt: 6 * sway,
      ends: [-10 * sway, -10 * sway],
      eyes: i === 3 ? ['joy', 'joy'] : undefined,
    },
    0,
  );
  return all(shadow(150, 239, 74), move(33, 10 - 4 * i, 0.78, figure), dots);
}

/** 300 × 300. No connection: the thread that leads to the other one is torn. */
export function tornThread(): string {
  const worried: Mood = {
    ...CALM,
    ends: [-38, 30],
    eyes: ['wet', 'wet'],
    mouth: 'frown',
    brow: -4,
    look: 4,
  };
  const thread = (line: string, seed: number) => ink(line, 5, THREAD, seed);
  return all(
    shadow(134, 285, 92),
    move(-16, 10, 0.96, pobby(worried)),
    thread('146,112 168,86 190,66 212,72 216,92 202,98 200,80 216,62 232,58', 4),
    thread('232,58 240,51', 5),
    thread('232,58 242,61', 6),
    thread('292,30 282,27 269,36 262,50', 7),
    thread('262,50 254,53', 8),
    thread('262,50 259,59', 9),
    pen('243,38 238,27|254,36 256,24|249,74 252,85', '#f7b04e', 5),
  );
}
