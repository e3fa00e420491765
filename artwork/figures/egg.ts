import { CORAL, INK, SHELL } from '../kit/colors.ts';
import { type Face, face, NAP } from '../kit/faces.ts';
import { fill, move, pen, solid, stand } from '../kit/ink.ts';
import { all, at, blob, pick, wave } from '../kit/shapes.ts';
import { SMALL } from '../kit/trinkets.ts';

function spots(places: string): string {
  const colors = ['#ffd2c7', '#ffe0a8', '#cfe3c8'];
  return all(
    at(places).map(([x, y], i) =>
      fill(blob(x, y, 7 + (i % 3) * 2, 6 + (i % 2) * 2), pick(colors, i)),
    ),
  );
}

/** More of them each time. */
const SPOTS = ['136,142', '192,170', '118,254', '104,178', '214,236', '166,268'];

/** Knitted by two people whose answers keep it warm. */
const scarf = () =>
  all(
    solid([at('196,250 214,246 220,272 202,276')], CORAL, { ...SMALL, seed: 6 }),
    solid(
      [at('80,238 112,250 150,254 188,250 221,236 222,252 190,267 150,271 110,267 79,254')],
      CORAL,
      {
        ...SMALL,
        seed: 5,
      },
    ),
  );

function closedEgg(level: number, looks: Face, hasScarf: boolean): string {
  const shell = solid([blob(150, 202, 74, 82, { pear: 0.13, flat: 0.05 })], SHELL, {
    seed: level + 1,
    shade: [198, 254, 12],
    inside: spots(SPOTS.slice(0, 3 + level).join(' ')),
  });
  const crack =
    level === 3
      ? pen(
          '112,139 122,150! 116,161! 133,170! 128,183|122,150 135,146! 144,155! 155,146! 163,153',
          INK,
          3.4,
        )
      : '';
  return (
    shell +
    crack +
    (level && hasScarf ? scarf() : '') +
    face(150, 212, 1.05, level ? looks : { ...NAP, ...looks })
  );
}

function hatchingEgg(t: number, feet: string, looks: Face, quirk: number): string {
  const lid = solid(
    [
      '86,150! 100,164! 118,151! 138,166! 158,152! 180,165! 198,151! 214,160! 196,112 150,84 104,110',
    ],
    SHELL,
    {
      seed: 3,
      inside: spots('116,134 176,118 150,104'),
    },
  );
  const rim = '76,216! 96,203! 116,218! 138,204! 160,219! 182,204! 204,217! 223,206!';
  const cup = solid([`${rim} 214,251 186,273 150,278 112,273 84,249`], SHELL, {
    seed: 2,
    shade: [194, 257, 11],
    inside: spots('100,236 170,260 196,234 130,257'),
  });
  const yolk =
    solid([blob(150, 192, 62, 58)], '#ffe3a6', { seed: 8 }) +
    face(150, looks.mouth ? 178 : 186, 0.95, looks);
  return all(yolk, stand(-7, 0, move(0, -12 - 4 * wave(t) - 16 * quirk, 1, lid)), feet, cup);
}

/** `quirk`: from 0 to 1 through a wobble, at which the lid jumps. */
export function egg(level: number, t: number, looks: Face, quirk = 0, hasScarf = true): string {
  const feet =
    level > 1 ? solid([blob(122, 277, 17, 10), blob(180, 278, 17, 10)], SHELL, { seed: 4 }) : '';
  return level < 4 ? feet + closedEgg(level, looks, hasScarf) : hatchingEgg(t, feet, looks, quirk);
}
