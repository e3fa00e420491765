// A starry night, seen from the big chair.
import { CORAL, CREAM, INK, OAK, ROSE, SAGE, SUN, WOOD } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, shadow, thing, turn } from '../kit/ink.ts';
import { all, at, blob, box, DEGREE, leaf, limb, range, wave } from '../kit/shapes.ts';
import { heart, STAR } from '../kit/trinkets.ts';
import { floor, NIGHT_FLOOR, NIGHT_WALL, wallpaper } from '../room/house.ts';
import { floorLamp, painting, rug, windowOnto } from './home.ts';
import { breathing, FINE, starTips, type Theme, thumbnail } from './theme.ts';

/** The stars twinkle. */
function leftWall(t = 0): string {
  const hills = fill(blob(30, 104, 34, 20), '#4d5a85') + fill(blob(66, 104, 26, 16), '#55638f');
  const moon = fill(at('0,-10! 7,-7 10,0 7,7 0,10! 4,4 5,0 4,-4', 53, 67, 0.92), '#ffe9b0');
  const stars = at('39,34 51,40 34,66 52,28 26,80 39,49').map(([x, y], i) =>
    fill(blob(x, y, (i % 2 ? 1 : 1.5) + 0.5 * wave(t + i / 3)), '#ffe9b0'),
  );
  return windowOnto({
    view: all(hills, moon, stars),
    sky: '#5f6a9c',
    curtains: '#a9a4d6',
    flowers: '#c9c4ee',
    frame: '#f4ecdf',
  });
}

/** 90 × 120. Two eyepieces, so that nobody has to wait. */
function leftBackBig(): string {
  const brass = '#f3cd86';
  const tube = all(
    thing([box(71, 48, 15, 7, 2.4), box(71, 62, 15, 7, 2.4)], brass, FINE),
    thing([box(61, 46, 13, 25, 3)], '#7f89c2'),
    thing(['14,43! 62,47.6! 62,69.4! 14,74!'], '#98a2d6', {
      shade: [54, 74, 3],
      inside: all(
        at('25,54 38,64 49,53.6').map(([x, y], i) =>
          fill(at(STAR, x, y, i === 1 ? 3 : 4.4), '#fff0c4'),
        ),
        ink('25,54 38,64 49,53.6', 0.9, '#d4d8f4'),
      ),
    }),
    thing([box(57, 45, 6, 27, 2)], brass, FINE),
    thing([box(5, 39.6, 12, 38, 3.4)], brass, { line: 1.4 }),
    thing([blob(5.6, 58.6, 3.6, 16)], '#dfeaf8', FINE),
  );
  return all(
    shadow(45, 118, 42),
    thing([limb(45, 74, 90, 41, 3, 2.4)], OAK),
    thing([limb(42, 74, 118, 48, 3.2, 2.6), limb(49, 74, 63, 48, 3.2, 2.6)], WOOD),
    ink('31,97 45,99 60,97', 1.6, OAK),
    turn(36, 45, 59, tube),
    thing([blob(46, 69, 6.4, 6)], brass, FINE),
  );
}

/** 90 × 120. Armchair with a high back. */
const rightBackBig = () =>
  all(
    shadow(45, 119, 44),
    thing([box(13, 106, 8, 13, 2), box(69, 106, 8, 13, 2)], OAK),
    thing(['10,96 8,48 14,20 30,10 60,10 76,20 82,48 80,96'], ROSE),
    pen('45,14 44,34 45,62', '#e5a493'),
    thing([box(14, 72, 62, 24, 8)], '#f9cfc2'),
    thing([box(4, 58, 18, 52, 8), box(68, 58, 18, 52, 8), box(12, 92, 66, 18, 5)], ROSE, {
      shade: [70, 112, 4],
    }),
  );

/** 60 × 80. A cloud on a lead. It follows whoever has the biscuits. */
function leftBackSmall(t = 0): string {
  const up = 2 * wave(t);
  return all(
    shadow(32, 77, 17),
    ink(`30,${36 + up} ${34 - wave(t)},48 ${28 + wave(t)},57 32,67`, 1.5, '#f58f78', 2),
    thing([blob(32, 70.6, 13.6, 7.6, { flat: 0.1 })], '#d8cfc4', { shade: [40, 77, 2.4] }),
    heart(32, 69.6, 3, CREAM, { line: 0.01, slip: 0 }),
    move(
      0,
      up,
      1,
      all(
        thing(
          [
            blob(15, 29, 12, 10),
            blob(45, 29, 12.6, 10.4),
            blob(24, 19, 13, 12),
            blob(38, 21, 11, 11),
            blob(30, 31, 20, 9),
          ],
          '#f1f0fc',
          { shade: [50, 38, 3] },
        ),
        face(29, 26, 0.3, { eyes: ['joy', 'joy'] }),
      ),
    ),
  );
}

/** 60 × 80. The same lamp, lit. */
const rightBackSmall = () =>
  fill('9,35! 51,35! 59,77! 1,77!', '#ffe9ae', 0.62) + floorLamp('#ffe08f');

/** 50 × 67. Its bells wear woolly hats. It was the only way. */
function leftFrontSmall(t = 0): string {
  const hat = (x: number, tilt: number) =>
    move(
      x,
      18,
      1,
      all(
        thing([blob(0, 2, 7.6, 5)], '#f3cd86', FINE),
        thing(['-8,1! -6.6,-7 0,-11 6.6,-7 8,1!'], SAGE, FINE),
        thing([box(-8.8, -2, 17.6, 4.8, 2.2)], CREAM, { line: 1.1, slip: 0.4 }),
        thing([blob(0, -11.4, 3.3)], ROSE, { line: 1.1, slip: 0.3 }),
      ),
      tilt,
    );
  const ticks = range(12).map((i) => {
    const [x, y] = [Math.sin(i * 30 * DEGREE), Math.cos(i * 30 * DEGREE)];
    return fill(blob(25 + x * 12.6, 39 + y * 12, i % 3 ? 0.7 : 1.2), '#a9b0dc');
  });
  return all(
    shadow(25, 64, 22),
    pen('15,52 11,61|35,52 39,61', INK, 3),
    hat(11.6, -34 + 2 * wave(t)),
    hat(38.4, 34 - 2 * wave(t)),
    thing([blob(25, 39, 20, 19.4)], '#98a2d6', { shade: [39, 55, 2.8] }),
    thing([blob(25, 39, 15.4, 14.8)], CREAM, { line: 1.1, slip: 0 }),
    ticks,
    face(25, 37.4, 0.25, NAP),
  );
}

/** 50 × 67. Sheep number four. Nobody has ever counted further. */
const rightFrontSmall = () =>
  all(
    shadow(26, 64, 22),
    pen('18,52 17.6,62|25,54 25,63|34,54 34,63|40,51 40.4,62', '#8a7468', 3.6),
    thing(
      [
        blob(19, 37, 9),
        blob(28, 32, 9.6),
        blob(38, 36, 9),
        blob(42, 45, 7.4),
        blob(34, 51, 9),
        blob(23, 51, 9),
        blob(16, 46, 7.4),
        blob(29, 43, 14),
      ],
      '#fffaf0',
      { shade: [43, 55, 2.8] },
    ),
    thing([leaf(8, 30, 160, 8, 3), leaf(22, 29, 12, 8, 3)], '#cfae98', FINE),
    thing([blob(15, 34, 9.4, 10.4)], '#ecd3c0', FINE),
    thing([blob(10, 25.6, 4.4), blob(15.6, 23.4, 5), blob(20.6, 26, 4.2)], '#fffaf0', FINE),
    face(14, 33.6, 0.2, NAP),
    ink('12,44 20,46.6 27,43', 1.6, CORAL),
    thing([box(12, 45, 15, 11, 2)], SUN, FINE),
    pen('15.6,47.8 15.4,53.4|18.4,47.8 18.2,53.4|21.2,47.8 21,53.4|24,47.8 23.8,53.4', INK, 1.1),
  );

/** 50 × 50. It heard a wish, and came to ask for details. */
function special(t = 0): string {
  const tail = (shape: string, color: string) => thing([shape], color, { line: 0.9, slip: 0.6 });
  return (
    shadow(21, 46.4, 16) +
    breathing(
      t,
      all(
        tail('14,20! 26,10 38,5 48.6,2.6! 41,13 33,24!', '#c6b5ea'),
        tail('20,26! 32,16 41,12.4 49,12! 42,20 36,30!', '#fff0c4'),
        tail('24,32! 34,25 42,22.4 48,23.4! 42,28 34,38!', '#b9c6f0'),
        thing([starTips(20, 29.4, 18.4, 11.6)], SUN, { line: 0.95, slip: 1.2 }),
        face(19.6, 28.2, 0.235, { mouth: 'o' }),
      ),
    )
  );
}

export const night: Theme = {
  draw: {
    wallPaper: () => wallpaper(NIGHT_WALL),
    floor: () => floor(NIGHT_FLOOR),
    leftWall,
    rightWall: () => painting('#e4e3f4', '#fff0c0'),
    leftBackBig,
    rightBackBig,
    carpet: () => rug(),
    leftBackSmall,
    rightBackSmall,
    leftFrontSmall,
    rightFrontSmall,
    special,
  },
  alive: ['leftWall', 'leftBackSmall', 'leftFrontSmall', 'special'],
  long: ['leftWall'],
  thumbnail: () => thumbnail('#d3d4ee', move(9.5, 2, 0.49, leftBackBig())),
};
