// What grows on a pet's head tells the kinds apart, and every level brings something new.
import { CORAL, CREAM, GREEN, mix, OAK, SKY, SUN } from '../kit/colors.ts';
import { face, NAP } from '../kit/faces.ts';
import { fill, ink, solid, turn } from '../kit/ink.ts';
import {
  all,
  at,
  blob,
  DEGREE,
  leaf,
  lerp,
  limb,
  type Point,
  pick,
  range,
  TURN,
} from '../kit/shapes.ts';
import { flower, heart, SMALL } from '../kit/trinkets.ts';
import { bee, bird, butterfly } from './guests.ts';

/** Measures of a body: `grown` runs from 0 to 1 over the levels, `wide` and `high` are halves. */
export type Body = {
  level: number;
  grown: number;
  wide: number;
  high: number;
  middle: number;
  top: number;
  faceY: number;
  /** Moment of the breath. */
  t: number;
  sway: number;
  /** How far the arms are raised, in degrees. */
  raised: number;
  /** From 0 to 1 through the one thing that only this kind does. */
  quirk: number;
};

/** Behind and in front of the body. */
export type Growth = { back?: string; front?: string };

/** Middle of the round end of a limb. */
function tipOf(shape: Point[]): [x: number, y: number] {
  const [[ax, ay], [bx, by]] = [pick(shape, 6), pick(shape, 10)];
  return [(ax + bx) / 2, (ay + by) / 2];
}

/** Ears that reach further down each time; at last a butterfly rests on one. One of them listens. */
export function longEars(body: Body, color: string): Growth {
  const { level, grown, wide, high, top, t, sway, quirk } = body;
  const ear = (side: number) => {
    const raised = side < 0 ? body.raised : Math.max(body.raised, 62 * quirk);
    return limb(
      150 + side * wide * 0.5,
      top + high * 0.2,
      side < 0 ? 190 + raised : -14 - raised,
      lerp(18, 92, grown) - raised * 0.2 * grown,
      lerp(8, 11, grown),
      lerp(12, 24, grown),
      side * (94 + 5 * sway - raised * (0.6 - 0.7 * sway)),
    );
  };
  const ears = [-1, 1].map((side) => {
    const shape = ear(side);
    const [x, y] = tipOf(shape);
    const dipped = fill(
      blob(x, y + 6, lerp(12, 27, grown), lerp(12, 22, grown)),
      mix(color, CREAM, 0.62),
    );
    return solid([shape], color, { seed: 5 + side, inside: level > 3 ? dipped : '' });
  });
  const forelock = [
    limb(146, top + 8, -122 + 6 * sway, 21, 7, 4, 74),
    limb(157, top + 9, -96 + 6 * sway, 17, 6, 3.4, 70),
  ];
  const [x, y] = tipOf(ear(1));
  return {
    back: level > 1 ? solid(forelock, color, SMALL) : '',
    front: all(
      ears,
      level > 5 ? flower(150 - wide * 0.42, top + high * 0.17, 17, CREAM) : '',
      level > 6 ? butterfly(x - 14, Math.max(46, y - 42), t) : '',
    ),
  };
}

/** Higher each time, and on top it naps. */
function risingSun(x: number, y: number, level: number, sway: number): string {
  const r = 27;
  const rays = [-128, -98, -68, -38, -8].map((angle, i) => {
    const [cos, sin] = [Math.cos(angle * DEGREE), Math.sin(angle * DEGREE)];
    const [from, to] = [r + 8, r + 17 + (i % 2 ? 2 : -2) * sway];
    return ink(
      [
        [x + cos * from, y + sin * from],
        [x + cos * to, y + sin * to],
      ],
      5,
      '#f7b04e',
      i,
    );
  });
  return all(
    level > 5 ? rays : '',
    solid([blob(x, y, r)], SUN, SMALL),
    level > 6 ? face(x + 2, y - 8, 0.42, NAP) : '',
  );
}

/** What a curious pet has with it, put aside while it raises its arms: a lens, then a rocket, then a duck. */
function findings({ level, raised, sway }: Body): string {
  const lens = all(
    ink(at('228,218 239,200'), 6, OAK),
    solid([blob(246, 186, 15, 16)], mix(SKY, CREAM, 0.5), SMALL),
  );
  const rocket = all(
    solid([at('226,214! 218,230! 232,226!'), at('240,220! 250,234! 236,232!')], SUN, SMALL),
    solid([at('224,220 222,196 236,168! 249,197 245,221')], CORAL, SMALL),
    solid([blob(236, 199, 5.5)], CREAM, SMALL),
  );
  const duck = all(
    solid([blob(250, 270, 18, 12), blob(261, 253 + sway, 10, 10)], SUN, SMALL),
    fill(blob(273, 255 + sway, 5, 3), CORAL),
    fill(blob(263, 251 + sway, 1.6), '#5a4840'),
  );
  if (level === 4) return duck;
  if (raised) return '';
  return { 2: lens, 3: rocket }[level] ?? '';
}

/** A puff that becomes a whole head of cloud, until the sun looks out behind it. Sometimes it takes off. */
export function cloud(body: Body, color: string): Growth {
  const { level, grown, sway, quirk } = body;
  const top = body.top - lerp(14, 27, grown) * quirk;
  const size = lerp(0.5, 1, grown);
  const puffs: [x: number, y: number, rx: number, ry: number][] = [
    [0, 4, 38, 24],
    [-4, -22, 37, 30],
    [-46, 4, 33, 27],
    [44, 2, 36, 29],
    [-20, 18, 27, 17],
    [18, 18, 27, 18],
    [-64, 32, 20, 18],
    [66, 30, 20, 18],
  ];
  const shapes = puffs
    .slice(0, level < 4 ? 6 : 8)
    .map(([x, y, rx, ry], i) =>
      blob(150 + x * size + sway * (i % 2 ? 1.5 : -1.5), top + 6 + y * size, rx * size, ry * size),
    );
  const curl = ink(
    at('-20,6 -22,-6 -12,-16 2,-13 6,-2 -2,5 -9,0 -6,-6', 150, top - 8 * size, size),
    3.4,
    mix(color, '#8f9fd8', 0.5),
  );
  return {
    front: all(
      level > 4 ? risingSun(196, top - 13 * (level - 5), level, sway) : '',
      solid(shapes, color, { seed: 3 }),
      level > 1 ? curl : '',
      findings(body),
    ),
  };
}

/** From a tuft of three petals to a full ring that a bee comes to see. It likes to turn. */
export function petals(body: Body, color: string, skin: string): Growth {
  const { level, grown, faceY, t, sway, quirk } = body;
  const ring = lerp(60, 68, grown);
  const count = [3, 5, 7, 7, 9, 9, 11, 11][level] ?? 11;
  const places = range(count).map((i) => (i % 2 ? -1 : 1) * Math.ceil(i / 2));
  const shapes = places.map((place) => {
    const angle = ((place + 0.6 * quirk) / 11) * TURN - TURN / 4 + 0.03 * sway;
    return blob(
      150 + Math.cos(angle) * ring * 1.06,
      faceY + 2 + Math.sin(angle) * ring * lerp(1.06, 0.94, grown),
      lerp(17, 25, grown),
    );
  });
  const tips = ink(
    blob(152, faceY + 4, ring * 1.4, ring * 1.27),
    20,
    mix(color, CREAM, 0.55),
    2,
    true,
  );
  const blossom = solid(shapes, color, { seed: 4, inside: level > 5 ? tips : '' });
  if (level < 3) return { back: blossom };
  const pollen = [-15, 0, 15].map((x, i) =>
    fill(blob(151 + x, faceY - 30 - (i % 2) * 5, 3.4), color),
  );
  const pennant = all(
    ink(at('237,240 247,176'), 5, OAK),
    solid([at('246,178! 282,190! 243,204!')], CORAL, SMALL),
  );
  return {
    front: all(
      level === 4 && !body.raised ? pennant : '',
      level === 5 ? heart(236, faceY - 62 + 3 * sway, 15) : '',
      blossom,
      solid([blob(150, faceY + 3, ring, ring * 0.85)], skin, { seed: 9 }),
      level > 4 ? pollen : '',
      level > 6 ? bee(240 - 6 * quirk, faceY - 78 - 10 * quirk, t) : '',
    ),
  };
}

/** Leaves, then buds, then blossoms, and a bird that has chosen this tree. The twigs wag. */
export function twigs(body: Body, color: string): Growth {
  const { level, grown, wide, top, t, sway, quirk } = body;
  const length = lerp(18, 66, grown);
  const twig = (side: number) => {
    const x = 150 + side * wide * 0.4;
    const y = top + 12;
    const tipX = x + side * length * 0.28;
    const tipY = y - length * 0.95;
    const sprig = (px: number, py: number, angle: number, size: number) =>
      solid([leaf(px, py, -90 + side * angle, size, size * 0.36)], GREEN, { ...SMALL, seed: 3 });
    const wood = [
      limb(x, y, -90 + side * 30, length, lerp(6, 8, grown), lerp(4, 5, grown), -side * 36),
    ];
    const fork = limb(
      x + side * length * 0.3,
      y - length * 0.42,
      -90 + side * 66,
      length * 0.34,
      5,
      4,
      -side * 30,
    );
    if (level > 2) wood.push(fork);
    const [forkX, forkY] = [x + side * length * 0.62, y - length * 0.64];
    const leaves = () => [
      sprig(tipX, tipY + 3, 50 + 6 * sway, lerp(17, 38, grown)),
      level ? sprig(tipX, tipY + 3, -40 + 6 * sway, lerp(13, 31, grown)) : '',
      level > 3 ? solid([blob(forkX, forkY - 2, 8, 9)], '#fbc4bb', SMALL) : '',
    ];
    const blossoms = () => [
      sprig(x + side * length * 0.66, y - length * 0.6, 96, 24),
      flower(tipX, tipY, 17),
      flower(forkX, forkY, 11),
      level > 5 ? sprig(tipX - side * 8, tipY + 12, -58 + 6 * sway, 22) : '',
    ];
    const grownTwig = all(
      solid(wood, color, { seed: 5 + side }),
      level > 4 ? blossoms() : leaves(),
    );
    return turn(11 * quirk * (side < 0 ? 1 : -0.7), x, y, grownTwig);
  };
  return { back: twig(-1) + twig(1), front: level > 6 ? bird(152, top + 3 - 9 * quirk, t) : '' };
}
