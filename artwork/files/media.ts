// What the server sends: the pets' sheets and the room's furniture, with an index that it reads.
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { CONTENT, EAGER, type Kind, type Pose, pet } from '../figures/pet.ts';
import { NAP } from '../kit/faces.ts';
import { move } from '../kit/ink.ts';
import { range } from '../kit/shapes.ts';
import { type Picture, root } from '../render.ts';
import * as furniture from '../room/furniture.ts';
import * as house from '../room/house.ts';
import { DENSITY, type Frame, frames } from './picture.ts';

const FOLDER = 'server/media';

type Motion = { columns: number; fps: number; frames: number[] };
type Served = Picture & { name: string; motion?: Motion };

/** Five moments from breathing in to breathing out. */
const MOMENTS = 5;
const BREATH = [0, 1, 2, 3, 4, 3, 2, 1];
/** The middle one once more, with other eyes. */
const BLINK = [0, 1, 5, 3, 4, 3, 2, 1];
/** And what only this kind does, in two more. */
const QUIRK = [0, 1, 2, 6, 7, 7, 6, 7, 7, 6, 2, 3, 4, 3, 2, 1];
/** From the ground to the top (0) and back. */
const HOP = [4, 3, 2, 1, 0, 1, 2, 3];
const HAPPY_HOP = [4, 3, 2, 1, 5, 1, 2, 3];

type Mood = { pose: Pose; others: Pose[]; othersAt: number; fps: number; frames: number[] };
const quirkOf = (pose: Pose): Pose[] => [
  { ...pose, quirk: 0.5, look: 2 },
  { ...pose, quirk: 1, look: 4 },
];
const MOODS: Record<string, Mood> = {
  status1: {
    pose: {},
    others: [NAP, ...quirkOf({})],
    othersAt: 2,
    fps: 5,
    frames: [...BREATH, ...BLINK, ...BREATH, ...QUIRK],
  },
  status2: {
    pose: CONTENT,
    others: [{}, ...quirkOf(CONTENT)],
    othersAt: 2,
    fps: 5,
    frames: [...BREATH, ...BREATH, ...BLINK, ...QUIRK],
  },
  status4: {
    pose: EAGER,
    others: [{ ...EAGER, ...CONTENT }],
    othersAt: 0,
    fps: 9,
    frames: [...HOP, ...HAPPY_HOP, 4, 4, 4, 4],
  },
};

/** Shown 170 wide in the room. */
const PET_PIXELS = 510;

function petSheet(kind: Kind, level: number, status: string): Served[] {
  const mood = MOODS[status];
  if (!mood) return [];
  const moment = (i: number) => i / (MOMENTS - 1) / 2 - 0.25;
  const draw = (_: number, i: number) =>
    i < MOMENTS
      ? pet(kind, level, moment(i), mood.pose)
      : pet(kind, level, moment(mood.othersAt), mood.others[i - MOMENTS]);
  const columns = MOMENTS + mood.others.length;
  const name = `pets/${kind}${level}-${status}`;
  return [
    {
      name,
      file: `${FOLDER}/${name}.png`,
      w: columns * 300,
      h: 300,
      draw: () => frames({ columns, draw }),
      pixels: columns * PET_PIXELS,
      palette: true,
      motion: { columns, fps: mood.fps, frames: mood.frames },
    },
  ];
}

const LEVELS: Record<Kind, number> = { CE: 5, CA: 8, CB: 8, CO: 8, CAB: 8 };
const pets = Object.entries(LEVELS).flatMap(([kind, levels]) =>
  range(levels).flatMap((level) =>
    Object.keys(MOODS).flatMap((status) => petSheet(kind as Kind, level, status)),
  ),
);

type Objet = {
  frame: Frame;
  draw: (t: number) => string;
  /** Moves a little all the time. */
  isAlive?: boolean;
};
const WALL: Frame = [90, 120];
const BIG: Frame = [90, 120];
const SMALL: Frame = [60, 80];
const FRONT: Frame = [50, 67];
const WHOLE: Frame = [375, 500];
const OBJETS: Record<string, Objet> = {
  wallPaper: { frame: WHOLE, draw: () => house.wallpaper() },
  nightWallPaper: { frame: WHOLE, draw: () => house.wallpaper(house.NIGHT_WALL) },
  floor: { frame: WHOLE, draw: () => house.floor() },
  nightFloor: { frame: WHOLE, draw: () => house.floor(house.NIGHT_FLOOR) },
  window: { frame: WALL, draw: furniture.dayWindow, isAlive: true },
  nightWindow: { frame: WALL, draw: furniture.nightWindow, isAlive: true },
  painting: { frame: WALL, draw: () => furniture.painting() },
  nightPainting: { frame: WALL, draw: () => furniture.painting('#e4e3f4', '#fff0c0') },
  photos: { frame: WALL, draw: furniture.wallPictures },
  shelf: { frame: BIG, draw: furniture.shelf },
  armchair: { frame: BIG, draw: () => furniture.armchair() },
  wingChair: { frame: BIG, draw: furniture.wingChair },
  carpet: { frame: [120, 160], draw: () => furniture.rug('#c9d6f0') },
  roseCarpet: { frame: [120, 160], draw: () => furniture.rug() },
  starCushion: { frame: [50, 50], draw: furniture.starCushion, isAlive: true },
  plant: { frame: SMALL, draw: furniture.pottedPlant, isAlive: true },
  lamp: { frame: SMALL, draw: () => furniture.floorLamp() },
  nightLamp: { frame: SMALL, draw: furniture.litLamp },
  teaTable: { frame: FRONT, draw: furniture.teaTable, isAlive: true },
  woolBasket: { frame: FRONT, draw: furniture.woolBasket },
};

const room = Object.entries(OBJETS).map(([objet, { frame, draw, isAlive }]): Served => {
  const [w, h] = frame;
  const columns = isAlive ? 3 : 1;
  const name = `room/${objet}`;
  // A little smaller than drawn, or shadows on the ground are cut off.
  const drawn = frame === WHOLE ? draw : (t: number) => move(w * 0.02, 0, 0.96, draw(t));
  return {
    name,
    file: `${FOLDER}/${name}.png`,
    w: columns * w,
    h,
    draw: () => (isAlive ? frames({ columns, frame, backAndForth: true, draw: drawn }) : drawn(0)),
    pixels: columns * w * DENSITY,
    palette: true,
    motion: isAlive ? { columns, fps: 2, frames: [0, 1, 2, 1] } : undefined,
  };
});

export const mediaFiles: Served[] = [...pets, ...room];

/** Size, motion and version of every file; the version lets phones keep a picture until it changes. */
export function writeMediaIndex() {
  const index = mediaFiles.map(({ name, file, w, h, pixels, motion }) => {
    const version = createHash('sha1')
      .update(readFileSync(join(root, file)))
      .digest('hex')
      .slice(0, 8);
    const size = { width: pixels, height: Math.round((pixels * h) / w) };
    const { columns = 1, fps = 0, frames = [0] } = motion ?? {};
    return [name, { file: `${name}.png`, version, ...size, columns, rows: 1, fps, frames }];
  });
  const entries = index.map(
    ([name, entry]) => `  ${JSON.stringify(name)}: ${JSON.stringify(entry)}`,
  );
  writeFileSync(join(root, FOLDER, 'index.json'), `{\n${entries.join(',\n')}\n}\n`);
}
