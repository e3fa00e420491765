// The last tram has gone, and snow has come.
import { CORAL, CREAM, DARK, INK, OAK, SAGE, SKY, SUN } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, move, pen, printed, shadow, thing, turn } from '../kit/ink.ts';
import { all, at, blob, box, type Point, pick, range, type Shape, wave } from '../kit/shapes.ts';
import { HEART, heart, STAR } from '../kit/trinkets.ts';
import { roofY } from '../room/house.ts';
import {
  alongRoof,
  breathing,
  FINE,
  fir,
  GABLE,
  hung,
  rules,
  steam,
  type Theme,
  textSheet,
  thumbnail,
} from './theme.ts';

/** 375 × 500. A shelter deep in snow; across the valley somebody is still awake. */
function wallPaper(): string {
  // Scatters the flakes by arithmetic, so the picture is the same each time it is drawn. Steps of
  // 97 across and 61 down, wrapped at 375 and 196, give (14, 56), (111, 117), (208, 178) and so
  // on. No two of the 46 share an x, and y stays between 56 and 251, above the snow of the floor.
  // Every third flake is the larger one.
  const flakes = range(46).map((i) => {
    const [x, y] = [(i * 97 + 14) % 375, 56 + ((i * 61) % 196)];
    return fill(blob(x, y, i % 3 ? 1.5 : 2.3), '#fbfcff', 0.9);
  });
  // The point x, y is the upper left corner of the wall, and the sizes follow from w except the
  // eaves, which stick out 2 on either side. With x 122, y 181 and w 13, the wall ends at 191.4
  // and the roof peaks at about 172.9.
  const house = (x: number, y: number, w: number) =>
    all(
      fill(box(x, y, w, w * 0.8, 0, 0), '#b3b9dc'),
      fill(`${x - 2},${y + 1}! ${x + w / 2},${y - w * 0.62}! ${x + w + 2},${y + 1}!`, '#f7f9fe'),
      fill(box(x + w * 0.32, y + w * 0.2, w * 0.34, w * 0.36, 0.4, 0), '#ffe3a0'),
    );
  // Painted from far to near: each hill is filled down to 500, so only its upper edge shows above
  // the next one. The houses come after the hill they stand on, and the nearest hill follows them.
  // Of the firs, the first and third are 15 high with their foot at 199, the others 21 high with
  // their foot at 196. The flakes are last, to fall in front of it all.
  const view = all(
    fill('-6,124! 50,116 120,126 190,118 262,126 330,117 381,123! 381,500! -6,500!', '#c6cbe9'),
    fill('-6,160! 60,168 130,158 200,167 270,158 340,167 381,160! 381,500! -6,500!', '#d4d8ef'),
    fill(blob(236, 88, 12.5), '#fff1c9'),
    fill('-6,206! 60,184 122,192 187,204 250,190 318,180 381,204! 381,500! -6,500!', '#dce1f3'),
    house(122, 181, 13),
    house(139, 187, 10),
    house(238, 183, 11),
    [113, 157, 228, 256].map((x, i) => fir(x, 199 - (i % 2) * 3, 15 + (i % 2) * 6, '#bcc4e3')),
    fill(box(195, 196, 24, 9.4, 2.4, 0), '#98a3d2'),
    [198, 204.4, 210.8].map((x) => fill(box(x, 198, 4.6, 3.8, 0.6, 0), '#ffe3a0')),
    pen('190,206.4 224,206', '#c9cfea', 1.2),
    fill('-6,226! 70,214 150,222 240,216 320,222 381,212! 381,500! -6,500!', '#e6eaf7'),
    flakes,
  );
  // Eighteen points, 22.8 apart, from -6 to 381.6, so the snow runs past both edges of the room.
  // Each lies above the roof by one of four heights taken in turn, which makes the drift uneven.
  const top = range(18).map((i): Point => {
    const x = -6 + i * 22.8;
    return [x, roofY(x) - pick([8, 10.4, 9, 7.6], i)];
  });
  // The upper edge goes from left to right and the lower one back from right to left; in any other
  // order the outline would cross itself. At the peak the lower edge is at 16, while the board
  // along the roof begins at 14, so the snow overlaps it by 2.
  const snow: Shape = [...top, ...at('381,55! 187.5,16! -6,55!')];
  // Each icicle is drawn one unit long, then stretched to 9, 15, 7 or 12. The roof's height is
  // looked up for each point by itself, so the root follows the slope. Roots start 9 below the
  // roof's line, but the board drawn later reaches down to 11 and hides them: of an icicle of 15,
  // 13 units show.
  const icicles = range(25).map((i) => {
    const x = 7 + i * 15;
    return fill(
      at('-3,0! 3,0! .6,1 0,1! -.6,1', x, 0).map(([px, py, c]) => [
        px,
        roofY(px) + 9 + py * pick([9, 15, 7, 12], i),
        c,
      ]),
      '#f6f9ff',
    );
  });
  // The legs come first, so that the body covers their upper ends. The feet end at y 26, where x
  // is 90 and the roof's line is at about 31 (49 - 38 × 90 / 187.5), so the bird stands in the
  // snow on top. These are fixed numbers: if the roof's slope changes, the bird and its tracks
  // must be moved by hand.
  const robin = all(
    pen('90,22 90,26|93.4,22 93.4,26', INK, 1),
    thing(['82,15 86,8 93,7 97,12 96,20 90,23.5 84,21'], '#c3a58e', FINE),
    fill('84,15 88,13 92,17 90,22 85,20', '#f3876c'),
    fill(blob(87.4, 11.4, 0.95, 1.2), DARK),
    pen('82,13.4 78.8,14.2 82,15.2', '#e9a24c', 1.6),
    pen('96,16 102,14.5', INK, 1.6),
  );
  // The order hides the joints: the board goes over the posts and icicles, the snow over the
  // board, and the tracks and the bird over the snow. The posts end at 294, but the floor is
  // placed after the wallpaper and its snow begins at about 283, so their feet are buried.
  return all(
    printed(GABLE, '#b5bce0', view),
    [3, 365].map((x) => thing([box(x, 44, 7, 250, 3)], '#8ea0cf', FINE)),
    icicles,
    thing([alongRoof(-3, 11)], '#8ea0cf', { slip: 1.2 }),
    thing([snow], '#f7f9ff', { slip: 0 }),
    pen('112,26 115,27.4|121,23.6 124,25|130,22 133,23.4|139,19.6 142,21', '#c9d2ee', 1.8),
    robin,
  );
}

/** 375 × 500. */
function floor(): string {
  // Stamps a pair of prints at each point of the list, the second one beside the first and a
  // little lower. Size scales the gap along with the prints: at 1.25 they are 6.5 apart across and
  // 4.5 down, before the tilt.
  const steps = (places: string, size: number, tilt: number) =>
    at(places).map(([x, y]) =>
      move(
        x,
        y,
        size,
        fill(blob(-2.6, 0, 3.1, 1.8), '#c9d1ea') + fill(blob(2.6, 3.6, 3.1, 1.8), '#c9d1ea'),
        tilt,
      ),
    );
  // Both layers of snow reach down to 500, so nothing of the wallpaper shows below them. The text
  // sheet comes last and lies over snow and tracks. Only its rim colour is chosen here, since its
  // outline is shared by the floors of the themes.
  return all(
    fill('0,283! 60,276 130,284 200,278 270,284 330,277 375,282! 375,500! 0,500!', '#f4f6fd'),
    fill('0,300! 70,295 150,302 230,296 310,302 375,297! 375,500! 0,500!', '#e7ebf8'),
    pen('14,336 40,333 62,336|318,340 342,337 366,340|150,374 182,371 214,374', '#dbe1f3', 2),
    steps('10,374 24,366 40,372 56,364', 1.25, -8),
    steps('366,372 354,365 342,371 330,364 318,370', 0.95, 8),
    textSheet('#b3bcdf'),
  );
}

/** 90 × 120. It is five minutes late, too. */
function leftWall(t = 0): string {
  // A step of 0.5236 is a twelfth of a full turn in radians. Sine for x and minus cosine for y
  // start at the top and go clockwise, as y grows downwards. Ticks run inwards from radius 24 to
  // 21.6, and at the quarters to 19: the one for three o'clock goes from (72, 70) to (67, 70).
  const ticks = range(12).map((i) => {
    const [x, y] = [Math.sin(i * 0.5236), -Math.cos(i * 0.5236)];
    return ink(
      [
        [48 + x * 24, 70 + y * 24],
        [48 + x * (i % 3 ? 21.6 : 19), 70 + y * (i % 3 ? 21.6 : 19)],
      ],
      i % 3 ? 1.3 : 2.2,
      '#a897a0',
      i,
    );
  });
  // The face, the ticks, the hands and the turning point all use the middle (48, 70), so they have
  // to move together. Only the longer hand depends on t; the dot comes last and covers the place
  // where the hands meet. The rim ends at 105, which hanging shrinks to about 97.7. On the wall
  // that is 171.7 in the room, just above 177.2, where the shop's look begins; at full size it
  // would be 179.
  return hung(
    thing([box(4, 10, 7, 34, 3)], '#8ea0cf', FINE),
    pen('9,17 30,16 48,17', '#7385b8', 3.4),
    pen('10,38 20,35 27,27 24,21 18,23 20,28', '#7385b8', 2),
    pen('48,18 48,36', '#7385b8', 3),
    thing([blob(48, 70, 35)], '#8ea0cf', { shade: [71, 98, 3] }),
    thing([blob(48, 70, 27.5)], '#fff6dc', { slip: 0, line: 1.3 }),
    ticks,
    heart(48, 58, 3.6, CORAL, { line: 0.01, slip: 0 }),
    ink('48,70 41,75 36.6,78.4', 3, DARK),
    turn(4 * wave(t), 48, 70, ink('48,70 56,60 60,54.6', 2.2, DARK)),
    fill(blob(48, 70, 2.6), CORAL),
  );
}

/** 90 × 120. A beach that has hung here since August. */
function rightWall(): string {
  // The sea goes down to 80 although the sand begins at about 70, so no gap opens between them.
  // The fills also run from x 8 to 84, wider than the panel they are put into, which spans 14 to
  // 76.
  const view = all(
    fill(blob(27, 34, 8), '#ffdf94'),
    fill('8,54! 45,52 84,55! 84,80! 8,80!', '#9fd0da'),
    pen('18,62 28,61 36,62|60,60 68,59 76,60', '#e9f7f6', 1.6),
    fill('8,74! 34,68 60,72 84,68! 84,100! 8,100!', '#f8e3b6'),
  );
  // The pole comes before the parasol, which covers its upper end. The ball's two coloured wedges
  // lie opposite each other and meet at its middle (29, 86); whoever moves the ball has to move
  // them, too.
  const shade = all(
    pen('53,47 46,88', OAK, 2.4),
    thing(['29,59! 36,43 52,37 66,45 71,65! 63,60 56,63! 49,55 42,59! 36,54'], '#f59a82', {
      line: 1.3,
      inside: fill('52,37! 46,43 42,59! 49,55 56,63! 58,47', CREAM),
    }),
    thing([blob(29, 86, 6.4)], CREAM, {
      ...FINE,
      inside:
        fill('29,79! 35,83 36,90! 29,86!', '#9cc0e6') +
        fill('29,93! 23,90 22,82! 29,86!', '#ffd98a'),
    }),
  );
  // The cord ends at y 20 while the frame begins at 19, so the frame, drawn after it, hides both
  // ends. The beach is handed over as the inside of the inner panel, with the parasol and the ball
  // after the view to stand in front of it.
  return hung(
    fill(blob(45, 10, 2.2), OAK),
    pen('30,20 45,10 60,20', INK, 1.4),
    thing([box(8, 19, 74, 84, 4)], '#f3c58c', { shade: [78, 102, 3] }),
    thing([box(14, 25, 62, 72, 2)], '#d8eff0', { slip: 0, inside: view + shade }),
  );
}

/** 90 × 120. It always makes two. */
function leftBackBig(t = 0): string {
  // The point x, y is the middle of the cup's bottom, so a cup stands on whatever has its upper
  // edge at y. Both cups get 94, which is where the tray begins.
  const cup = (x: number, y: number) =>
    thing([at('-6,-10! 6,-10! 4.6,0! -4.6,0!', x, y)], CREAM, FINE) +
    heart(x, y - 5, 2, CORAL, { line: 0.01, slip: 0 });
  // The steam is all that depends on t here. The second plume is 0.4 ahead of the first, so the
  // two don't sway in step. The cups follow the dark opening and the tray, or these would cover
  // them.
  return all(
    shadow(45, 118, 41),
    thing([box(16, 110, 10, 8, 2), box(64, 110, 10, 8, 2)], '#a8716a', FINE),
    thing(['10,20 14,9 30,5 60,5 76,9 80,20 80,112! 10,112!'], '#ee9a88', { shade: [76, 112, 4] }),
    thing([box(17, 14, 56, 40, 6)], '#fff0bd', { slip: 0 }),
    thing(['31,30! 55,30! 52,46 47,49 39,49 34,46'], CREAM, { line: 1.4 }),
    pen('55,33 61,33 60,40 53.4,41', INK, 1.5),
    fill('33,31.6! 53,31.6! 52,36 44,34.6 34,36.4', '#b98566'),
    steam(39, 27, t, '#dcb98c'),
    steam(47, 27, t + 0.4, '#dcb98c'),
    thing([box(18, 66, 37, 34, 4)], '#b97468', { slip: 0 }),
    thing([box(18, 94, 37, 6, 2)], '#f6c3b3', FINE),
    cup(28.6, 94),
    cup(44.6, 94),
    [SUN, SAGE, SKY].map((color, i) => thing([blob(67, 70 + i * 12, 4)], color, FINE)),
    pen('14,28 14.4,52', '#fbd3c8', 2),
  );
}

/** 90 × 120. An open trunk, low enough for the memo above it. Somebody has made up a bed. */
const rightBackBig = () =>
  all(
    shadow(45, 118, 43),
    thing([box(5, 42, 80, 58, 8)], '#d6a07c'),
    thing([box(11, 48, 68, 50, 5)], '#fbe9cc', { slip: 0 }),
    rules(
      [
        [28, 49, 28, 90],
        [62, 49, 62, 90],
      ],
      '#e7c79c',
      3,
    ),
    at('20,60 45,56 70,60 45,72').map(([x, y]) => fill(blob(x, y, 1.7), '#e7c79c')),
    thing(['9,90 14,82 30,79 45,81 62,79 77,82 82,90 80,104! 10,104!'], '#b5c6ea', { line: 1.4 }),
    pen('20,83 21,98|33,80.6 34,98|56,80.6 56,98|70,83 69,98', '#dbe4f7', 2),
    thing([box(3, 98, 84, 19, 5)], '#d6a07c', { shade: [80, 117, 3] }),
    [19, 64].map((x) => thing([box(x, 97, 7, 21, 1.5)], '#b57f62', FINE)),
    thing([box(39.5, 101, 11, 9, 2)], SUN, FINE),
    heart(32.6, 109, 3.4, CORAL, { line: 1, slip: 0.4 }),
    fill(at(STAR, 57, 108.6, 4), '#fff0c4'),
  );

/** 120 × 160. A ticket for two, already punched. */
const carpet = () =>
  thing(
    [
      '15,113! 60,111.6 105,113! 108,124 103,131 112,137! 119,156! 60,159 1,156! 8,137! 17,131 12,124',
    ],
    '#f9dcae',
    {
      inside: all(
        fill('19,117! 101,117! 110,152! 10,152!', '#f5b59f'),
        fill('23,120! 97,120! 104.6,148.6! 15.4,148.6!', '#f9dcae'),
        fill(
          at(HEART).map(([x, y, c]) => [60 + x * 21, 135 + y * 11, c]),
          '#f39a86',
        ),
        range(6).map(
          (i) =>
            fill(blob(28.5 - i * 1.1, 123 + i * 4.8, 1.5, 1.1), '#f39a86') +
            fill(blob(91.5 + i * 1.1, 123 + i * 4.8, 1.5, 1.1), '#f39a86'),
        ),
      ),
    },
  );

/** 50 × 50. The driver. That explains it. */
const special = (t = 0) =>
  shadow(25, 46, 17) +
  breathing(
    t,
    all(
      thing(
        ['6.4,9.6! 14,14 25,15 36,14 43.6,9.6! 44,24 42.6,35 36,44 25,46.4 14,44 7.4,35 6,24'],
        '#b9a3c9',
        { line: 0.95, slip: 1.2 },
      ),
      fill(blob(25, 38, 9.4, 8), '#efe4f0'),
      fill(blob(17.4, 28.6, 8.4, 8), '#f7eff4') + fill(blob(32.6, 28.6, 8.4, 8), '#f7eff4'),
      face(25, 27.6, 0.3, NAP),
      thing(['22.8,29.4! 27.2,29.4! 25,34.4!'], '#f5ad5f', { line: 0.7, slip: 0.3 }),
      thing(['13,15.4 16,7.6 25,5 34,7.6 37,15.4 25,13.4'], '#7f95cd', { line: 0.9, slip: 0.8 }),
      thing(['12,14.8 25,12.4 38,14.8 37,19 25,16.8 13,19'], '#5f74ad', {
        line: 0.8,
        slip: 0.4,
      }),
      fill(at(STAR, 25, 9.4, 2.9), '#ffd98a'),
    ),
  );

/** 60 × 80. Snow falls everywhere, but one sees it only here. */
const leftBackSmall = (t = 0) =>
  all(
    fill(blob(34, 76, 25, 3.8), '#ffedaa', 0.8),
    fill(blob(35, 32, 24.4, 29), '#ffedaa', 0.8),
    at('18,22 53,20 22,48 51,46 37,57 15,36').map(([x, y], i) =>
      fill(blob(x + wave(t + i / 6), y + 3 * wave(t + i / 5), 1.7), '#fffdf6'),
    ),
    pen('12,72 11.6,40 12,15 18,6 28,4.6 35,10', INK, 5.4),
    pen('12,72 11.6,40 12,15 18,6 28,4.6 35,10', '#8ea0cf', 3),
    thing(['23,22! 47,22! 43,45! 27,45!'], '#ffdc7a', { line: 1.4, slip: 0.6 }),
    fill(at('0,-7! 4,1 0,6 -4,1', 35, 34, 1 + 0.08 * wave(t)), '#fffbe6'),
    thing(['19,23! 27,14 35,10 43,14 51,23!'], '#8ea0cf', FINE),
    thing([box(25.6, 43.6, 19, 4.6, 1.6)], '#8ea0cf', FINE),
    thing(['9,63! 15,63! 16,72 21,78! 3,78! 8,72'], '#8ea0cf', FINE),
  );

/** 60 × 80. On its way north, with everything it needs. */
const rightBackSmall = () =>
  all(
    shadow(29, 77, 23),
    pen('40,50 48,46 52,49', OAK, 2.2),
    pen('16,50 8,44 5,38|8,44 3,44', OAK, 2),
    thing([blob(28, 60, 17.5, 17, { flat: 0.1 }), blob(28, 32, 13.4, 12.6)], '#fbfcff', {
      shade: [40, 74, 2.8],
    }),
    face(27.4, 30, 0.29),
    thing(['25.6,32.6! 35,35.2 25.8,36.4!'], '#f6a35c', { line: 1, slip: 0.3 }),
    thing(['15,40 28,44.6 41,40 42,46 28,51 14,46'], '#f2907a', FINE),
    thing(['33,47! 40,45.6! 42,59! 35,60!'], '#f2907a', FINE),
    thing(['17,21 19,9 28,6 37,9 39,21 28,18'], '#8ea0cf', FINE),
    thing([box(14.6, 18, 27, 4.4, 2)], '#7385b8', FINE),
    pen('48,53 48.4,48.4 54,48.4 54.4,53', INK, 1.4),
    thing([box(43, 53, 16, 12, 2.4)], '#d6a07c', FINE),
  );

/** 50 × 67. It wanted to see the town first. */
const leftFrontSmall = () =>
  all(
    shadow(25, 64, 23),
    thing([box(20, 44, 7, 10, 1.4)], OAK, FINE),
    thing(
      [
        '23.5,6! 30,17 33,20! 29.6,20! 35,30 39,33! 34,33! 38,42 43,47! 24,49 4,47! 9,42 13,33! 8,33! 12,30 17.4,20! 14,20! 17,17',
      ],
      '#a9cbae',
      { shade: [37, 48, 2.2] },
    ),
    pen('15.4,25 24,28 33,24.6|9,40 24,44 39.4,39.6', '#f2907a', 2),
    fill(at(STAR, 23.5, 6.4, 5.4), '#f7c45e'),
    thing([box(3, 52, 40, 5, 2)], '#e7a58f', FINE),
    pen('11,57 11,62|34,57 34,62', OAK, 2.4),
    ink('2,62.6 22,63 41,62.4 47.6,57 46.4,50 42.6,51', 2.6, '#b9805f'),
  );

/** 50 × 67. */
const rightFrontSmall = (t = 0) =>
  all(
    shadow(25, 64, 22),
    steam(34, 43, t),
    thing([box(9, 17, 17, 46, 4)], '#f2907a', { shade: [24, 62, 2.4] }),
    pen('10,30 25.4,30.4|10,44 25.4,44.4', '#fbd3c8', 2.2),
    pen('14.6,18 14.6,62', '#fbd3c8', 1.8),
    thing([box(8, 10, 19, 10, 3)], '#fbe3c4', FINE),
    thing(['28,47! 42,47! 40.4,60 37,63 33,63 29.6,60'], '#fbe3c4', FINE),
    pen('42,50 46.6,50 46,56 41,57', INK, 1.3),
    heart(35, 55, 2.6, CORAL, { line: 0.01, slip: 0 }),
  );

/**
 * The type asks for a drawing for every place, but their order here doesn't matter: the room is
 * put together in the order of the places. The list of what is alive names exactly the pieces that
 * take a time; a new moving piece needs both the parameter and an entry. As nothing is listed as
 * too long, the shop's picture leaves out only the special gift.
 */
export const tram: Theme = {
  draw: {
    wallPaper,
    floor,
    leftWall,
    rightWall,
    leftBackBig,
    rightBackBig,
    carpet,
    leftBackSmall,
    rightBackSmall,
    leftFrontSmall,
    rightFrontSmall,
    special,
  },
  alive: ['leftWall', 'leftBackBig', 'special', 'leftBackSmall', 'rightFrontSmall'],
  // The lamp's frame of 60 × 80 shrinks to 44.4 × 59.2 and, moved by 9 and 3, ends at 53.4 and
  // 62.2, within the 63 × 63. Without a time it is drawn as at 0, so it stands still.
  thumbnail: () => thumbnail('#dfe1f4', move(9, 3, 0.74, leftBackSmall())),
};
