import { join } from 'node:path';
import { all, range } from './kit/shapes.ts';

export type Picture = {
  /** Path below the project, with its ending. */
  file: string;
  /** Frame of the drawing. */
  w: number;
  h: number;
  draw: () => string;
  /** Width of the file in pixels. */
  pixels: number;
  /** Fewer colours, less than half the bytes. Not for tinted masks: their transparency is all that counts. */
  palette: boolean;
  /** Frames side by side that become one moving picture, with the time for each in ms. */
  film?: { frames: number; delay: number };
  /** For the phones, where the server sends it: frames side by side and the order in which they run. */
  motion?: { columns: number; fps: number; frames: number[] };
};

export const root = join(import.meta.dirname, '..');

/** Phones show up to three pixels for each unit of the layout. */
export const DENSITY = 3;

export type Frame = [w: number, h: number];
export const SQUARE: Frame = [300, 300];

type Options = { palette?: boolean; density?: number };
/** One picture of the app, shown `width` wide at most. */
export function still(
  file: string,
  [w, h]: Frame,
  width: number,
  draw: () => string,
  { palette = true, density = DENSITY }: Options = {},
): Picture {
  const pixels = Math.round(width * density);
  return { file: `src/assets/${file}.png`, w, h, draw, pixels, palette };
}

/** A tile: it is repeated at its own size, so phones need to know its density. The bundler wants a plain file, too. */
export const tile = (file: string, frame: Frame, width: number, draw: () => string) => [
  still(file, frame, width, draw, { density: 1 }),
  still(`${file}@${DENSITY}x`, frame, width, draw),
];

/** Tinted by the app: one colour, only its transparency counts. */
export const mask = (file: string, frame: Frame, width: number, draw: () => string) =>
  still(file, frame, width, draw, { palette: false });

type Motion = {
  columns: number;
  frame?: Frame;
  /** The app plays the frames back and forth, so they cover half a cycle. */
  backAndForth?: boolean;
  /** How many of the frames the app plays, where it leaves the last ones out. */
  played?: number;
  /** t runs from 0 to 1 through one cycle, i counts the frames. */
  draw: (t: number, i: number) => string;
};
/** Equal frames side by side; what juts out of one is cut off. */
export function frames(motion: Motion): string {
  const { columns, frame: [w, h] = SQUARE, backAndForth, played = columns, draw } = motion;
  const moment = (i: number) => (backAndForth ? i / (columns - 1) / 2 - 0.25 : i / played);
  return all(
    range(columns).map(
      (i) => `<svg x="${i * w}" width="${w}" height="${h}">${draw(moment(i), i)}</svg>`,
    ),
  );
}

/** A moving picture of its own, for places that play no sheets. */
export function film(file: string, width: number, motion: Motion, delay: number): Picture {
  const moving = { frames: motion.columns, delay };
  const pixels = motion.columns * width * 2;
  return {
    ...sheet(file, width, motion),
    file: `src/assets/images/gifs/${file}.gif`,
    pixels,
    film: moving,
  };
}

/** Older phones may refuse wider pictures. */
const WIDEST = 4096;

/** For long ones that fill the screen, or they look blurred. */
export const TWICE_AS_WIDE = 2 * WIDEST;

/** A sheet of the app whose frames are shown `width` wide at most. */
export function sheet(file: string, width: number, motion: Motion, widest = WIDEST): Picture {
  const { columns, frame: [w, h] = SQUARE } = motion;
  const column = Math.min(width * DENSITY, Math.floor(widest / columns));
  return {
    file: `src/assets/images/sprites/${file}.png`,
    w: columns * w,
    h,
    draw: () => frames(motion),
    pixels: columns * column,
    palette: true,
  };
}
