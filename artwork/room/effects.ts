// What happens around the pet: nothing here covers its face.
import { CORAL, CREAM, SUN } from '../kit/colors.ts';
import { fill, ink, move, solid } from '../kit/ink.ts';
import { all, at, blob, DEGREE, type Point, pick, range, wave } from '../kit/shapes.ts';
import { heart, puff, star } from '../kit/trinkets.ts';

const GLOW = '#f7b04e';

type Place = [x: number, y: number];
/** A place on an ellipse around x, y. */
const around = (x: number, y: number, angle: number, rx: number, ry: number): Place => [
  x + Math.cos(angle * DEGREE) * rx,
  y + Math.sin(angle * DEGREE) * ry,
];
/** Short strokes that lead away from x, y. */
const rays = (x: number, y: number, angles: number[], from: number, length: number, width = 5) =>
  all(
    angles.map((angle, i) => {
      const [x1, y1] = around(x, y, angle, from, from * 0.94);
      const [x2, y2] = around(x, y, angle, from + length, (from + length) * 0.94);
      return ink(
        [
          [x1, y1],
          [x2, y2],
        ],
        width,
        GLOW,
        i,
      );
    }),
  );

/** 375 × 300. The pet in the lower middle is about to grow: light gathers around it. The status bubble hangs in the upper middle. */
export function evolutionGlow(t: number): string {
  const sides = [-196, -172, -152, -28, -8, 16];
  const [even, odd] = [0, 1].map((rest) => sides.filter((_, i) => i % 2 === rest)) as [
    number[],
    number[],
  ];
  const pulse = (shift: number) => (t + shift) % 1;
  const sparks = [-184, -138, -116, -64, -42, 4].map((angle, i) => {
    const moment = pulse(i / 3);
    const [x, y] = around(187, 186, angle, 150 + 10 * moment, 134 + 10 * moment);
    const r = 5 + 13 * Math.sin(moment * Math.PI);
    return i % 3 === 2 ? heart(x, y, r * 0.8) : star(x, y, r);
  });
  return all(
    rays(187, 186, even, 116 + 14 * pulse(0), 20, 7),
    rays(187, 186, odd, 116 + 14 * pulse(0.5), 14, 6),
    sparks,
  );
}

/** 375 × 300. The pet has grown: hearts, stars and confetti rain around it. */
export function levelUp(t: number): string {
  const chance = (i: number, n: number) => Math.abs((Math.sin(i * 91.7 + n * 37.3) * 9999) % 1);
  const confetti = range(26).map((i) => {
    const side = i % 2 ? 1 : -1;
    const x = 187 + side * (88 + 88 * chance(i, 1)) + 5 * wave(t + chance(i, 2));
    const y = 12 + ((chance(i, 3) + t) % 1) * 270;
    const turn = 360 * (chance(i, 4) + t);
    const piece = i % 3 ? at('-6,-3! 6,-3! 6,3! -6,3!') : blob(0, 0, 4);
    return move(x, y, 1, fill(piece, pick([CORAL, '#a9c8f3', '#a6cf9c', '#ffc566'], i)), turn);
  });
  const crown = [-150, -125, -100, -75, -50, -27].map((angle, i) => {
    const [x, y] = around(187, 176, angle, 146, 138);
    const r = 13 + 3 * wave(t + i / 2);
    return i % 2 ? heart(x, y, r * 0.9) : star(x, y, r * 1.15);
  });
  return all(confetti, crown);
}

/** A round star with as many points as wanted. */
const burst = (x: number, y: number, points: number, outer: number, inner: number): Point[] =>
  range(points * 2).map((i) => {
    const [px, py] = around(
      x,
      y,
      (i * 180) / points - 90,
      i % 2 ? inner : outer,
      i % 2 ? inner : outer,
    );
    return [px, py, i % 2 === 0];
  });

/** 300 × 300. From a spark to a cloud that hides everything, and to what is left of it. */
export function explosion(_: number, i: number): string {
  const circle = range(12).map((n) => n * 30);
  const cloud = (ring: number, r: number, count: number) =>
    range(count).map((n) => {
      const [x, y] = around(150, 152, (n * 360) / count + i * 11, ring, ring * 0.92);
      return blob(x, y, r, r * 0.86);
    });
  const flying = (ring: number, size: number) =>
    all(
      range(7).map((n) => {
        const [x, y] = around(150, 150, n * 51 - 70, ring, ring * 0.94);
        return n % 2 ? heart(x, y, size * 0.8) : star(x, y, size);
      }),
    );
  const puffs = (ring: number, r: number, turn: number) =>
    all(
      range(7).map((n) => {
        const [x, y] = around(150, 152, n * 51 - 96 + turn / 2, ring, ring * 0.92);
        return puff(x, y, r);
      }),
    );
  const moments = [
    () => solid([burst(150, 152, 8, 44, 22)], SUN) + rays(150, 152, circle, 54, 10),
    () =>
      all(
        solid([burst(150, 152, 10, 96, 58)], SUN),
        fill(burst(150, 152, 10, 60, 36), CREAM),
        rays(150, 152, circle, 104, 16, 6),
      ),
    () =>
      all(
        solid([...cloud(74, 44, 8), blob(150, 152, 76, 70)], CREAM, { slip: 0 }),
        fill(burst(150, 152, 10, 78, 48), '#ffe9b8'),
        flying(124, 16),
      ),
    () => all(puffs(100, 27, 0), flying(132, 13)),
    () => all(puffs(124, 11, 26), flying(136, 7)),
  ];
  return moments[i]?.() ?? '';
}

/** 300 × 300. The pet was stroked: hearts rise from it. */
export function stroked(t: number): string {
  const paths: [x: number, start: number, size: number][] = [
    [58, 0, 15],
    [96, 0.45, 12],
    [150, 0.2, 17],
    [205, 0.7, 13],
    [243, 0.3, 15],
    [128, 0.85, 9],
    [186, 0.55, 9],
  ];
  return all(
    paths.map(([x, start, size], i) => {
      const moment = (t + start) % 1;
      const y = 150 - Math.abs(x - 150) * -0.35 - moment * 118;
      const r =
        size *
        Math.sin(Math.min(1, moment * 1.3 + 0.12) * Math.PI * 0.5) *
        (moment > 0.8 ? 0.6 : 1);
      return heart(x + 5 * wave(moment + i / 7), y, r);
    }),
  );
}
