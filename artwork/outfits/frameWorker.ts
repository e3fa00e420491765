// Draws frames in a thread of its own.
import { type MessagePort, parentPort } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';
import type { Kind } from '../figures/pet.ts';
import { startPicture } from '../kit/ink.ts';
import { PET_PIXELS, petFrames } from '../media.ts';
import { SQUARE } from '../picture.ts';
import { dressed } from './fitting.ts';
import { outfits } from './wardrobes.ts';

export type Sheet = { outfit: string; kind: Kind; level: number; mood: string };

const drawFrame = ({ outfit, kind, level, mood }: Sheet, column: number) => {
  const worn = outfits[outfit];
  if (!worn) throw new Error(`There is no outfit ${outfit}.`);
  startPicture();
  const drawing = petFrames(mood, (t, pose) => dressed(worn, t, pose, kind, level))[column]?.();
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SQUARE.join(' ')}">${drawing}</svg>`;
  const fitTo = { mode: 'width', value: PET_PIXELS } as const;
  return new Resvg(svg, { fitTo, font: { loadSystemFonts: false } }).render().pixels;
};

type Task = { sheet: Sheet; column: number; answer: MessagePort };

parentPort?.on('message', ({ sheet, column, answer }: Task) => {
  try {
    answer.postMessage({ pixels: drawFrame(sheet, column) });
  } catch (error) {
    answer.postMessage({ error });
  }
});
