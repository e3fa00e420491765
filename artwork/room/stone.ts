// A pet that has waited too long sleeps as a stone, until both have answered again. Frames of 300 × 300.
import { mossCap, pet, STONE } from '../figures/pet.ts';
import { CREAM, INK, SUN } from '../kit/colors.ts';
import { fill, ink, move, pen, solid, turn } from '../kit/ink.ts';
import { write } from '../kit/lettering.ts';
import { all, blob, DEGREE, pick, range, wave } from '../kit/shapes.ts';
import { heart, puff, star } from '../kit/trinkets.ts';

const stone = () => pet('CA', 2, 0, STONE);
const GLOW = '#f7b04e';

export const sleepingStone = (t: number) =>
  all(
    stone(),
    write('z', 222, 126 - 6 * wave(t), 26, { color: INK }),
    write('z', 246, 84 - 6 * wave(t + 0.3), 38, { color: INK }),
  );

/** Lies over the sleeping stone when it is touched: only dust flies up. */
export const dustyStone = (t: number) =>
  all(
    puff(52 - 10 * t, 196 - 16 * t, 12 + 6 * t),
    puff(250 + 10 * t, 190 - 16 * t, 12 + 6 * t),
    pen('96,116 84,96|150,102 150,78|204,116 216,96', GLOW, 6),
  );

const glint = (r: number) =>
  all(
    [-160, -125, -90, -55, -20].map((angle, i) => {
      const [x, y] = [Math.cos(angle * DEGREE), Math.sin(angle * DEGREE)];
      return ink(
        [
          [150 + x * r, 206 + y * r],
          [150 + x * (r + 22), 206 + y * (r + 22)],
        ],
        7,
        GLOW,
        i,
      );
    }),
  );

/** It can be woken: something inside knocks. */
export const knockingStone = (t: number) =>
  glint(112 + 8 * wave(t)) + turn(3 * wave(t), 150, 284, stone());

const CRACKS =
  '150,124 142,148! 158,164! 144,186! 156,206!|98,196 118,206! 112,224! 132,238!|206,188 188,202! 196,218! 178,236!';
const SHARDS = [
  '-30,-8 -12,-27! 20,-20! 31,6 8,25! -4,10! -22,16!',
  '-20,-24! 14,-19! 27,9 -5,25! -25,5!',
  '-22,-6! 0,-21 24,-8! 12,4! 10,20! -15,13!',
];
/** Six moments from the sleeping stone to its last dust. */
export function breakingStone(_: number, i: number): string {
  const shards = (ring: number, size: number) =>
    range(8).map((n) => {
      const angle = (n * 45 - 80) * DEGREE;
      const [x, y] = [150 + Math.cos(angle) * ring, 196 + Math.sin(angle) * ring * 0.72];
      const shard = solid([pick(SHARDS, n)], '#cfc7bd', {
        line: 3.4,
        slip: 3,
        seed: n,
        shade: n % 2 ? [12, 14, 4] : undefined,
      });
      const moss = n === 0 ? mossCap(-4, -20, 0.8) : '';
      return move(x, y, size * (n % 3 ? 1 : 0.78), shard + moss, n * 47 + ring * 0.6 - 60);
    });
  const dust = (ring: number, r: number) =>
    range(6).map((n) => {
      const angle = (n * 60 - 60) * DEGREE;
      return puff(150 + Math.cos(angle) * ring, 196 + Math.sin(angle) * ring * 0.7, r);
    });
  const sparks = star(70, 92, 15) + heart(232, 84, 13) + star(246, 150, 11) + heart(52, 158, 10);
  const moments = [
    () => stone(),
    () => move(3, 0, 1, stone()) + pen(CRACKS, INK, 3.6),
    () => all(glint(110), move(-3, 0, 1, stone()), pen(CRACKS, SUN, 9), pen(CRACKS, CREAM, 4)),
    () => all(fill(blob(150, 200, 92, 70), '#fdeac6'), shards(84, 1.1)),
    () => all(dust(78, 18), shards(116, 0.66), sparks),
    () => all(dust(118, 11), sparks),
  ];
  return moments[i]?.() ?? '';
}
