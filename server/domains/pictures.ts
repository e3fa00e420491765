import { existsSync, readFileSync } from 'node:fs';
import { firstFurniture } from '../content/room.ts';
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
const pictures: Record<string, Picture> = existsSync(indexFile)
  ? JSON.parse(readFileSync(indexFile, 'utf8'))
  : {};

const addressOf = ({ origin }: Context, { file, version }: Picture) =>
  `${origin}/media/${file}?v=${version}`;

const spriteOf = (context: Context, name: string) => {
  const picture = pictures[name];
  if (!picture) return null;
  const source = addressOf(context, picture);
  return { ...picture, source, animations: { basic: picture.frames } };
};

export const petSprites = (
  context: Context,
  pet: { petNumber: string; evolutionStatus: number },
) => {
  const name = `pets/${pet.petNumber}${pet.evolutionStatus}`;
  return {
    status1: spriteOf(context, `${name}-status1`),
    status2: spriteOf(context, `${name}-status2`),
    status4: spriteOf(context, `${name}-status4`),
  };
};

/** The room as every couple has it until it can buy furniture: one objet for each position. */
export const furnishedRoom = (context: Context) => {
  const objets = Object.entries(firstFurniture).map(([position, name]) => {
    const picture = pictures[name];
    if (!picture) return [position, null];
    const image =
      picture.frames.length > 1
        ? { __typename: 'ObjetItemCommonSpriteSubset', spriteDetail: spriteOf(context, name) }
        : { __typename: 'ObjetItemCommonImageSubset', url: addressOf(context, picture) };
    return [position, { id: name, image }];
  });
  return Object.fromEntries(objets);
};
