/*
 * Draws every outfit on the two extreme poses and expects none of the pictures to be cut off. Each
 * frame's SVG is rendered small, and its outermost pixels are searched for paint. The names of the
 * failing combinations are collected, so one run reports them all.
 */
import { deepEqual } from 'node:assert/strict';
import { test } from 'node:test';
import { Resvg } from '@resvg/resvg-js';
import type { Kind } from '../artwork/figures/pet.ts';
import { startPicture } from '../artwork/kit/ink.ts';
import { petFrames } from '../artwork/media.ts';
import { dressed } from '../artwork/outfits/fitting.ts';
import { outfits } from '../artwork/outfits/wardrobes.ts';

/** Here an egg tilts the furthest, and a pet reaches out the furthest. */
const EXTREMES: [kind: Kind, level: number, mood: string, column: number][] = [
  ['CE', 4, 'status1', 7],
  ['CO', 7, 'status4', 4],
];

const PIXELS = 100;

const isCut = (drawing = '') => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 300">${drawing}</svg>`;
  const fitTo = { mode: 'width', value: PIXELS } as const;
  const { pixels } = new Resvg(svg, { fitTo, font: { loadSystemFonts: false } }).render();
  // The pixels are RGBA bytes, row by row, so only each fourth byte, the alpha, counts. Byte 403
  // is the alpha of pixel 100: x is 0 and y is 1. Faint edges up to 128 pass.
  return pixels.some((value, at) => {
    const [x, y] = [((at - 3) / 4) % PIXELS, Math.floor(at / 4 / PIXELS)];
    const isEdge = x === 0 || y === 0 || x === PIXELS - 1 || y === PIXELS - 1;
    return at % 4 === 3 && isEdge && value > 128;
  });
};

test('no outfit juts out of its picture', () => {
  const cut = Object.entries(outfits).flatMap(([name, outfit]) =>
    EXTREMES.filter(([kind, level, mood, column]) => {
      startPicture();
      const frames = petFrames(mood, (t, pose) => dressed(outfit, t, pose, kind, level));
      return isCut(frames[column]?.());
    }).map(([kind, level]) => `${name} on ${kind}${level}`),
  );
  deepEqual(cut, []);
});
