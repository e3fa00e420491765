// What the themes of furniture have in common.
import { CORAL, CREAM, INK, mix } from '../kit/colors.ts';
import { cut, fill, ink, move } from '../kit/ink.ts';
import { all, at, blob, box, DEGREE, type Point, range, wave } from '../kit/shapes.ts';
import { speechSheet, textSheetMark } from '../room/house.ts';

/** Where things stand in a room of 375 × 500, from the back to the front. */
const PLACES = {
  wallPaper: [0, 0],
  floor: [0, 0],
  leftWall: [24, 74],
  rightWall: [261, 74],
  leftBackBig: [55, 210],
  rightBackBig: [230, 210],
  carpet: [128, 212],
  special: [250, 259],
  leftBackSmall: [0, 250],
  rightBackSmall: [315, 250],
  leftFrontSmall: [75, 310],
  rightFrontSmall: [250, 310],
} as const;
export type Place = keyof typeof PLACES;
type Pieces = Record<Place, (t?: number) => string>;

export type Theme = {
  /** In the room's frames: 90 × 120 on the walls and for large things, 60 × 80 beside and 50 × 67 before them. */
  draw: Pieces;
  /** These move a little all the time. */
  alive: Place[];
  /** Too long for the shop's look into the room, which begins below the pictures. */
  long?: Place[];
  /** 63 × 63. One thing says what the theme is about. */
  thumbnail: () => string;
};

/** A five-pointed star, soft like a cushion. */
export const starTips = (x: number, y: number, outer: number, inner: number) =>
  range(10).map((i): Point => {
    const r = i % 2 ? inner : outer;
    return [x + Math.sin(i * 36 * DEGREE) * r, y - Math.cos(i * 36 * DEGREE) * r];
  });

export const FINE = { line: 1.2, slip: 0.9 };

/** What lies below the roof. */
export const GABLE = '0,49! 187.5,11! 375,49! 375,500! 0,500!';

/** A straight strip along the roof, from some units above its line to some below. */
export const alongRoof = (above: number, below: number): Point[] => [
  ...at('-6,50 187.5,11 381,50').map(([x, y]): Point => [x, y - above, true]),
  ...at('381,50 187.5,11 -6,50').map(([x, y]): Point => [x, y + below, true]),
];

/** The sheet that carries the home page's text: on every floor with the same outline. */
export const textSheet = (rim: string) =>
  move(2, 382, 1, textSheetMark().replaceAll(CORAL, mix(rim, CREAM, 0.3))) +
  move(0, 375, 1, speechSheet().replaceAll('#fff3ea', CREAM).replaceAll(CORAL, rim));

/** On the wall, and short enough not to jut into the shop's look into the room. */
export const hung = (...drawings: (string | string[])[]) => move(3, 0, 0.93, all(...drawings));

export type Line = [fromX: number, fromY: number, toX: number, toY: number];
/** Seams, ticks and bars: many straight lines of one colour. */
export const rules = (lines: Line[], color: string, width: number) =>
  all(
    lines.map(([a, b, c, d], i) =>
      ink(
        [
          [a, b],
          [c, d],
        ],
        width,
        color,
        i,
      ),
    ),
  );

/** A special gift sleeps and breathes. */
export const breathing = (t: number, sleeper: string) => {
  const breath = 0.03 * wave(t);
  return `<g transform="translate(25 46) scale(${1 + breath} ${1 - breath}) translate(-25 -46)">${sleeper}</g>`;
};

export const steam = (x: number, y: number, t: number, color = '#cdb8a4') =>
  ink(
    `${x},${y} ${x - 1.6 + wave(t)},${y - 4} ${x + 1 - wave(t)},${y - 8} ${x - 0.6 + wave(t)},${y - 12}`,
    1.5,
    color,
    2,
  );

export const fir = (x: number, y: number, h: number, color: string) =>
  fill(
    at(
      `0,-1! .2,-.68 .13,-.66! .3,-.36 .2,-.35! .4,0 -.4,0 -.2,-.35! -.3,-.36 -.13,-.66! -.2,-.68`,
      x,
      y,
      h,
    ),
    color,
  );

/** 375 × 500. Everything at its place. */
const furnished = ({ draw }: Theme, without: Place[] = []) =>
  all(
    Object.entries(PLACES).map(([place, [x, y]]) =>
      without.includes(place as Place) ? '' : move(x, y, 1, draw[place as Place](0)),
    ),
  );

/** 226 × 124. A look into the furnished room, without its special gift. */
export const themePicture = (theme: Theme) =>
  all(
    fill(box(3, 5, 220, 116, 12, 0.6), '#8a6a50', 0.14),
    cut(
      '<rect x="3" y="3" width="220" height="116" rx="12"/>',
      move(3, -101, 0.587, furnished(theme, ['special', ...(theme.long ?? [])])),
    ),
    ink(box(3, 3, 220, 116, 12, 0.6), 2, INK, 3, true),
  );

export const thumbnail = (patch: string, thing: string) =>
  fill(blob(31.5, 33, 30, 28), patch) + thing;
