import { existsSync, readFileSync } from 'node:fs';
import type { Context } from '../frame/world.ts';

type Picture = {
  file: string;
  /** Changes with the picture, so that phones may keep each version for good. */
  version: string;
  width: number;
  height: number;
  columns: number;
  rows: number;
  fps: number;
  frames: number[];
};

const indexFile = new URL('../media/index.json', import.meta.url);

/** Drawn by `npm run artwork`. What is missing there is answered with null. */
export const pictures: Record<string, Picture> = existsSync(indexFile)
  ? JSON.parse(readFileSync(indexFile, 'utf8'))
  : {};

const addressOf = ({ origin }: Context, { file, version }: Picture) =>
  `${origin}/media/${file}?v=${version}`;

export const stillPicture = (context: Context, name: string) => {
  const picture = pictures[name];
  return picture && addressOf(context, picture);
};

export const spriteOf = (context: Context, name: string) => {
  const picture = pictures[name];
  if (!picture) return null;
  const source = addressOf(context, picture);
  return { ...picture, source, animations: { basic: picture.frames } };
};
