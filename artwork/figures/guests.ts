// A grown pet gets company. Each guest stands or hovers at x, y; its wings beat with t.
import { CORAL, CREAM, DARK, INK, SUN } from '../kit/colors.ts';
import { fill, ink, move, pen, solid } from '../kit/ink.ts';
import { all, blob, leaf, wave } from '../kit/shapes.ts';

const FINE = { line: 2.6, slip: 1.6 };

export function bird(x: number, y: number, t: number): string {
  const nod = 4 * wave(t);
  return move(
    x,
    y,
    1,
    all(
      pen('-3,-2 -3,5|4,-2 4,5', INK, 2.4),
      solid([leaf(10, -12, 14, 24, 5)], '#9fb4e6', FINE),
      solid([blob(0, -13, 15, 12.5), blob(-8, -22, 9.6)], '#b9c9f2', FINE),
      solid([leaf(-2, -16, 22 + nod, 18, 6)], '#9fb4e6', FINE),
      fill('-17,-24! -24,-20! -16,-18!', '#f2a13c'),
      fill(blob(-11, -23.5, 1.9, 2.3), DARK),
      fill(blob(-7, -18.5, 3, 2), CORAL, 0.5),
    ),
    nod,
  );
}

export function bee(x: number, y: number, t: number): string {
  const beat = 14 * wave(2 * t);
  return move(
    x,
    y - 5 * wave(t),
    1,
    all(
      solid([leaf(2, -7, -112 - beat, 20, 7), leaf(5, -7, -62 + beat, 17, 6)], CREAM, FINE),
      solid([blob(0, 0, 15, 11)], SUN, {
        ...FINE,
        inside: ink('2,-14 4,0 2,14', 5, DARK) + ink('11,-14 13,0 11,14', 4.4, DARK),
      }),
      fill(blob(-7, -2, 1.8, 2.3), DARK),
      pen('-11,-9 -15,-15', INK, 2.2),
    ),
    -8,
  );
}

export function butterfly(x: number, y: number, t: number): string {
  const open = 1 - 0.24 * wave(2 * t);
  const wing = (angle: number, length: number, color: string) =>
    solid([leaf(0, 0, angle, length * open, length * 0.42)], color, FINE);
  return move(
    x,
    y,
    1,
    all(
      wing(-140, 27, '#b9c9f2'),
      wing(-40, 28, '#b9c9f2'),
      wing(150, 17, SUN),
      wing(30, 18, SUN),
      ink('0,-8 1,0 0,9', 4.4, INK),
      pen('-1,-8 -6,-17|1,-8 7,-16', INK, 2.2),
    ),
    14,
  );
}
