// How to furnish the room: everything has its own place.
import { CORAL, CREAM, DARK } from '../kit/colors.ts';
import { type Language, writeIn } from '../kit/handwriting.ts';
import { cut, fill, ink, move, pen, thing } from '../kit/ink.ts';
import { all, box, curve, pick, range, type Shape } from '../kit/shapes.ts';
import { pointingHand } from '../screens/hands.ts';
import { home } from '../themes/home.ts';
import { floor, wallpaper } from './house.ts';

/** Names of four places, as the room's editor calls them. */
const NAMES: Record<Language, [wall: string, big: string, sofa: string, rug: string]> = {
  en: ['Wall', 'Furniture', 'Sofa', 'Rug'],
  es: ['Pared', 'Mueble', 'Sofá', 'Alfombra'],
  de: ['Wand', 'Möbel', 'Sofa', 'Teppich'],
  fr: ['Mur', 'Meuble', 'Canapé', 'Tapis'],
  ko: ['벽', '큰 가구', '소파', '러그'],
  ja: ['壁', '大きな家具', 'ソファ', 'ラグ'],
  tw: ['牆面', '大家具', '沙發', '地毯'],
};

function dashed(shape: Shape, color: string): string {
  const line = curve(shape);
  const dashes = Math.round(line.length / 8);
  const step = line.length / dashes;
  return all(
    range(dashes).map((i) => {
      const start = Math.round(i * step);
      const dash = range(Math.round(step * 0.62) + 1).map((n) => pick(line, start + n));
      return ink(dash, 2.2, color, i);
    }),
  );
}

const SCRIPTS: Language[] = ['ko', 'ja', 'tw'];

function nameTag(language: Language, text: string, x: number, y: number, color = DARK): string {
  const w = 16 + [...text].length * (SCRIPTS.includes(language) ? 13 : 7.8);
  return (
    thing([box(x - w / 2, y, w, 24, 9, 0.6)], CREAM, { line: 1.6, slip: 0 }) +
    writeIn(language, text, x, y + 3.8, 13.5, { color })
  );
}

/** 340 × 296. An armchair is on its way to the place that is meant for it. */
export function roomPlaces(language: Language): string {
  const [wall, big, sofa, rug] = NAMES[language];
  const place = (x: number, y: number, color: string) =>
    fill(box(x, y, 90, 112, 12), CREAM, 0.5) + dashed(box(x, y, 90, 112, 12), color);
  const room = all(
    wallpaper(),
    floor(),
    move(24, 74, 1, home.draw.leftWall()),
    place(261, 78, '#dcab96'),
    move(55, 210, 1, home.draw.leftBackBig()),
    place(230, 222, CORAL),
    move(128, 212, 1, home.draw.carpet()),
  );
  return all(
    cut(
      '<path d="M28 7H312Q333 7 333 28V268Q333 289 312 289H28Q7 289 7 268V28Q7 7 28 7Z"/>',
      move(1, -49, 0.9, room),
    ),
    ink(box(5, 5, 330, 286, 24, 1), 2, undefined, 3, true),
    move(222, 121, 0.9, home.draw.rightBackBig(), -6),
    pen('216,159 209,156|214,177 206,178|217,195 210,199', CORAL, 2.2),
    move(288, 195, 0.56, pointingHand()),
    nameTag(language, wall, 277, 61),
    nameTag(language, big, 90, 235),
    nameTag(language, rug, 170, 262),
    nameTag(language, sofa, 246, 235, '#c4523d'),
  );
}
