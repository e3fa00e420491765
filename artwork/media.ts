// What the server sends: pictures with their size, motion and version in an index.
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { CONTENT, EAGER, type Pose } from './figures/pet.ts';
import { NAP } from './kit/faces.ts';
import { move } from './kit/ink.ts';
import { range } from './kit/shapes.ts';
import { DENSITY, type Frame, frames, type Picture, root } from './picture.ts';

const FOLDER = 'server/media/';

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
export const PET_PIXELS = 510;

type DrawPet = (t: number, pose: Pose) => string;

const columnsOf = ({ others }: Mood) => MOMENTS + others.length;

const frameOf = ({ pose, others, othersAt }: Mood, i: number, draw: DrawPet) => {
  const moment = (at: number) => at / (MOMENTS - 1) / 2 - 0.25;
  return i < MOMENTS ? draw(moment(i), pose) : draw(moment(othersAt), others[i - MOMENTS] ?? {});
};

/** All frames of one of the moods, each to be drawn by itself. */
export const petFrames = (status: string, draw: DrawPet) => {
  const mood = MOODS[status];
  return mood ? range(columnsOf(mood)).map((i) => () => frameOf(mood, i, draw)) : [];
};

/** A pet in its three moods, a sheet for each: `name-status1` and so on. */
export const petSheets = (name: string, draw: DrawPet): Picture[] =>
  Object.entries(MOODS).map(([status, mood]) => {
    const columns = columnsOf(mood);
    return {
      file: `${FOLDER}${name}-${status}.png`,
      w: columns * 300,
      h: 300,
      draw: () => frames({ columns, draw: (_, i) => frameOf(mood, i, draw) }),
      pixels: columns * PET_PIXELS,
      palette: true,
      motion: { columns, fps: mood.fps, frames: mood.frames },
    };
  });

export type Thing = {
  frame: Frame;
  draw: (t: number) => string;
  /** Moves a little all the time. */
  isAlive?: boolean;
  /** Widest on screen, where that isn't the frame's width. */
  width?: number;
};

/** A picture in three frames if it is alive, otherwise in one. */
export function thing(name: string, { frame, draw, isAlive, width = frame[0] }: Thing): Picture {
  const [w, h] = frame;
  const columns = isAlive ? 3 : 1;
  return {
    file: `${FOLDER}${name}.png`,
    w: columns * w,
    h,
    draw: () => (isAlive ? frames({ columns, frame, backAndForth: true, draw }) : draw(0)),
    pixels: columns * width * DENSITY,
    palette: true,
    motion: isAlive ? { columns, fps: 2, frames: [0, 1, 2, 1] } : undefined,
  };
}

export const WHOLE: Frame = [375, 500];
export const BIG: Frame = [90, 120];
export const SMALL: Frame = [60, 80];
export const FRONT: Frame = [50, 67];
export const RUG: Frame = [120, 160];
/** The only square one: 50 wide among the others, 170 when it is unpacked. */
export const SPECIAL: Frame = [50, 50];
const SPECIAL_WIDTH = 170;

/** Furniture of the room. */
export function objet(name: string, { draw, ...settings }: Thing): Picture {
  const [w, h] = settings.frame;
  // A little smaller than drawn, or shadows on the ground are cut off.
  const drawn = w === WHOLE[0] ? draw : (t: number) => move(w * 0.02, 0, 0.96, draw(t));
  const width = w === h ? SPECIAL_WIDTH : w;
  return thing(`room/${name}`, { ...settings, draw: drawn, width });
}

/** The version lets phones keep a picture until it changes. */
export function writeMediaIndex(pictures: Picture[]) {
  const rows = pictures
    .filter(({ file }) => file.startsWith(FOLDER))
    .map(({ file: path, w, h, pixels, motion }) => {
      const version = createHash('sha1')
        .update(readFileSync(join(root, path)))
        .digest('hex')
        .slice(0, 8);
      const file = path.slice(FOLDER.length);
      const size = { width: pixels, height: Math.round((pixels * h) / w) };
      const { columns = 1, fps = 0, frames = [0] } = motion ?? {};
      const entry = { file, version, ...size, columns, rows: 1, fps, frames };
      return `  ${JSON.stringify(file.replace('.png', ''))}: ${JSON.stringify(entry)}`;
    });
  writeFileSync(join(root, FOLDER, 'index.json'), `{\n${rows.join(',\n')}\n}\n`);
}
